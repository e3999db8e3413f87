import { type ComponentType, useEffect, useState } from 'react';
import { persistently } from '@/general/retries';

/**
 * A screen whose code loads when it first opens, or before that with `preload`. Without Suspense: React holds back what
 * follows a fallback for 300 ms. Code that can't be fetched even the third time throws, so that the error page offers to
 * start anew.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => (loaded ??= (await persistently(load)).default);

  function LazyScreen(props: Props) {
    const [Screen, show] = useState(() => loaded);
    const [failure, fail] = useState<unknown>();
    useEffect(() => {
      if (!Screen) preload().then((component) => show(() => component), fail);
    }, [Screen]);
    if (failure) throw failure;
    return Screen ? <Screen {...props} /> : null;
  }
  return Object.assign(LazyScreen, { preload });
}
