import { useRef, useState } from 'react';
import { useAppState } from '@/general/activity';

/** Films stand still once the phone has put the app aside: back in front, all of them load anew. */
export function useReloadedVideos(amount: number, onAllLoaded?: () => void) {
  const [reload, setReload] = useState(0);
  const loaded = useRef(new Set<string>());

  useAppState((state) => {
    if (state !== 'active') return;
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
