import { useCallback } from 'react';
import { useCustomAsyncStorage } from './keyValue';
import { sharedState, useShared } from './sharedState';

/** The hints closed in this run: they stay away even if the phone had no room to keep that. */
const closed = sharedState<readonly string[]>([]);

/** What shows until the user has closed it, once and for all: a hint, an introduction, an invitation. */
export function useHint(key: string) {
  const [kept, keep] = useCustomAsyncStorage(key);
  const isClosedNow = useShared(closed, (keys) => keys.includes(key));
  const close = useCallback(() => {
    closed.set((keys) => (keys.includes(key) ? keys : [...keys, key]));
    void keep('true');
  }, [key, keep]);
  /** Neither is true while the phone is still being asked. */
  return { isDue: kept === null && !isClosedNow, isClosed: isClosedNow || Boolean(kept), close };
}
