import { useCallback, useEffect, useRef } from 'react';
import { useAppState } from '@/general/activity';
import type { Gender } from '@/state/enums';
import { isHandbooks } from './handbooks';
import { useStoredReply } from './useStoredReply';

const hour = 3_600_000;
/** Milliseconds in which further requests join the last one. */
const joinMs = 500;

/**
 * The reference data: fetched at every start, and when the user comes back to a copy that is older than an hour. `gender`
 * is the user's: for another one the backend has other pictures and garments.
 */
export function useHandbooksReply(gender: Gender) {
  const { body, reload, reloadIfOlder } = useStoredReply<Record<string, unknown>>('/v2/handbooks', {
    key: 'handbooksStored',
    timeKey: 'lastTimeHandbooksFetched',
    isSound: isHandbooks,
  });
  const last = useRef({ time: 0, reload: Promise.resolve() });

  const refreshHandbooks = useCallback(
    (then?: () => void) => {
      const isJoining = Date.now() - last.current.time < joinMs;
      last.current = { time: Date.now(), reload: isJoining ? last.current.reload : reload() };
      void last.current.reload.then(then);
    },
    [reload],
  );

  useEffect(() => void reload(), [gender, reload]);
  useAppState((state) => {
    if (state === 'active') void reloadIfOlder(hour);
  });

  return { body, refreshHandbooks };
}
