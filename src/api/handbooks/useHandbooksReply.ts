import { useCallback, useEffect, useRef } from 'react';
import { useAppState } from '@/general/activity';
import type { Gender } from '@/state/enums';
import { isHandbooks } from '../handbooks';
import { useStoredReply } from './useStoredReply';

const hour = 3_600_000;
/** Milliseconds in which further requests share the last one. */
const joinMs = 500;

/**
 * Returns the reference data. It is fetched at every start, and when the user comes back and the copy is older than an
 * hour. It depends on the user's gender, as the backend has other pictures and garments for women than for men.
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
