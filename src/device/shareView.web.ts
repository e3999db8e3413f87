import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Shares a picture of the view. A browser that can't share downloads it instead. */
export async function shareView(view: RefObject<View | null>, name: string): Promise<boolean> {
  // a large package, needed only when a picture is shared
  const { captureRef } = await import('react-native-view-shot');
  const address = await captureRef(view, { format: 'png', result: 'data-uri' });
  const files = [new File([await (await fetch(address)).blob()], `${name}.png`, { type: 'image/png' })];
  if (navigator.canShare?.({ files })) {
    const isClosed = (error: unknown) => Object(error).name === 'AbortError';
    return navigator.share({ files }).then(
      () => true,
      (error) => (isClosed(error) ? false : Promise.reject(error)),
    );
  }
  const link = Object.assign(document.createElement('a'), { href: address, download: `${name}.png` });
  link.click();
  return true;
}
