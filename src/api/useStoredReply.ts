import { useCallback, useRef, useState } from 'react';
import { retrieveData, storeData, useParsedStorage } from '@/state/keyValue';
import { useInterval } from '@/general/timers';
import { api } from './api';
import { bodyOrNull } from './httpClient';
import { useLatest } from './latest';

/** Milliseconds between two looks at whether a missing reply has to be asked for again. */
const retryMs = 3000;

type Options = {
  /** Where the copy stands: under the address unless given. */
  key?: string;
  /** Where it stands when the copy was fetched: milliseconds as hexadecimal text. */
  timeKey?: string;
  /** Tells an answer from something else, such as the half of one: a list unless given. Steady. */
  isSound?: (body: unknown) => boolean;
};

/**
 * A reply of which the device keeps a copy, so that it shows at once at the next start. While there is none at all, it is
 * asked for again and again.
 */
export function useStoredReply<Body>(path: string, { key = path, timeKey, isSound = Array.isArray }: Options = {}) {
  const [kept, setStored] = useParsedStorage<Body>(key);
  const stored = kept && !isSound(kept) ? null : kept;
  const [fresh, setFresh] = useState<Body | null>(null); // for a device that is full, or was cleared by a sign-out
  const requests = useLatest();
  const underWay = useRef(0);

  /** Asks anew; it never fails. */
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
