import { useCallback } from 'react';
import { useCustomAsyncStorage } from './keyValue';
import { sharedState, useShared } from './sharedState';

/** The hints that were closed in this run. They stay closed even if the phone had no room to store that. */
const closed = sharedState<readonly string[]>([]);

/**
 * For what shows until the user closes it, once and for all: a hint, an introduction, an invitation. It is closed if
 * any text is stored under its key; `mark` is the text that `close` stores.
 */
export function useHint(key: string, mark = 'true') {
  const [kept, keep] = useCustomAsyncStorage(key);
  const isClosedNow = useShared(closed, (keys) => keys.includes(key));
  const close = useCallback(() => {
    closed.set((keys) => (keys.includes(key) ? keys : [...keys, key]));
    void keep(mark);
  }, [key, mark, keep]);
  /** Both are false until the phone's storage has been read. */
  return { isDue: kept === null && !isClosedNow, isClosed: isClosedNow || Boolean(kept), close };
}
