import { useCallback } from 'react';
import { useCustomAsyncStorage } from './keyValue';
import { sharedState, useShared } from './sharedState';

/** The hints closed in this run: they stay away even if the phone had no room to keep that. */
const closed = sharedState<readonly string[]>([]);

/**
 * What shows until the user has closed it, once and for all: a hint, an introduction, an invitation. Any text under its key
 * means closed; `mark` is the one that the phone keeps.
 */
export function useHint(key: string, mark = 'true') {
  const [kept, keep] = useCustomAsyncStorage(key);
  const isClosedNow = useShared(closed, (keys) => keys.includes(key));
  const close = useCallback(() => {
    closed.set((keys) => (keys.includes(key) ? keys : [...keys, key]));
    void keep(mark);
  }, [key, mark, keep]);
  /** Neither is true while the phone is still being asked. */
  return { isDue: kept === null && !isClosedNow, isClosed: isClosedNow || Boolean(kept), close };
}
