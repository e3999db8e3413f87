import { useCallback, useRef, useState } from 'react';
import { useInterval } from '@/general/timers';
import { retrieveData, storeData, useParsedStorage } from '@/state/keyValue';
import { api } from '../api';
import { bodyOrNull } from '../httpClient';
import { useLatest } from '../latest';

/** Milliseconds between two checks whether a missing reply must be requested again. */
const retryMs = 3000;

type Options = {
  /** The storage key of the copy; the address unless given. */
  key?: string;
  /** The storage key of the time at which the copy was fetched: milliseconds as hexadecimal text. */
  timeKey?: string;
  /**
   * Whether an answer is what was expected, and complete. By default it must be a list. Keep it the same function at
   * every render.
   */
  isSound?: (body: unknown) => boolean;
};

/**
 * Returns a reply that is also stored on the device, so that it shows at once at the next start. As long as there is
 * none at all, it is requested again and again.
 */
export function useStoredReply<Body>(path: string, { key = path, timeKey, isSound = Array.isArray }: Options = {}) {
  const [kept, setStored] = useParsedStorage<Body>(key);
  const stored = kept && !isSound(kept) ? null : kept;
  // also shows if the device is full, or if a sign-out has cleared its store
  const [fresh, setFresh] = useState<Body | null>(null);
  const requests = useLatest();
  const underWay = useRef(0);

  /** Requests the reply again. Never rejects. */
  const reload = useCallback((): Promise<void> => {
    const turn = requests.start();
    underWay.current++;
    return bodyOrNull(api.get<Body>(path, { signal: turn.signal })).then((body) => {
      underWay.current--;
      if (!body || !isSound(body) || !turn.isCurrent()) return;
      setFresh(body);
      void setStored(body);
      if (timeKey) void storeData(timeKey, Date.now().toString(16));
    });
  }, [path, timeKey, isSound, requests, setStored]);

  const reloadIfOlder = useCallback(
    async (ms: number) => {
      const time = timeKey && (await retrieveData(timeKey));
      if (!time || Date.now() - parseInt(time, 16) > ms) await reload();
    },
    [timeKey, reload],
  );

  const body = stored ?? fresh;
  const isMissing = stored === null && !fresh;
  useInterval(() => underWay.current === 0 && void reload(), isMissing ? retryMs : null);

  return { body, reload, reloadIfOlder };
}
