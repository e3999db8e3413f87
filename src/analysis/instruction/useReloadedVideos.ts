import { useRef, useState } from 'react';
import { useAppState } from '@/general/activity';

/** Reloads all films when the user comes back to the app, if their page is in front. */
export function useReloadedVideos(amount: number, isOnTop: boolean, onAllLoaded?: () => void) {
  const [reload, setReload] = useState(0);
  const loaded = useRef(new Set<string>());

  useAppState((state) => {
    if (state !== 'active' || !isOnTop) return;
    loaded.current = new Set();
    setReload(reload + 1);
  });

  function countLoaded(key: string) {
    if (loaded.current.has(key)) return;
    loaded.current.add(key);
    if (loaded.current.size === amount) onAllLoaded?.();
  }
  return { reload, countLoaded };
}
