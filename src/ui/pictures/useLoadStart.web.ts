import { useLayoutEffect, useRef } from 'react';

/** Browsers don't tell when a picture starts to load: it does as soon as it is drawn or gets another address. */
export function useLoadStart(onLoadStart: (() => void) | undefined, uri: string | undefined, attempt: number) {
  const latest = useRef(onLoadStart);
  useLayoutEffect(() => {
    latest.current = onLoadStart;
  });
  useLayoutEffect(() => latest.current?.(), [uri, attempt]);
}
