import { useCallback, useEffect, useRef, useState } from 'react';
import { whenUserChanges } from '@/state/sharedState';
import { api } from './api';
import type { RequestOptions } from './httpClient';
import { useLatest } from './latest';

type Options<Body> = Omit<RequestOptions, 'signal'> & {
  /** Under which the answer is held, for all who ask for the same; the address unless given. */
  cacheKey?: string;
  /** Checks the answer as it comes in: the outcome is what is held. */
  read?: (body: unknown) => Body;
};

/** The last answer for each key, until the app ends or another user comes. */
const answers = new Map<string, unknown>();
whenUserChanges(() => answers.clear());

/**
 * What the backend has at an address. It is asked when the component opens and when the address changes; until then the
 * last answer shows, also one that another screen got.
 */
export function useGetQuery<Body>(url: string, { cacheKey = url, ...request }: Options<Body> = {}) {
  const [data, setData] = useState(() => answers.get(cacheKey) as Body | undefined);
  const [error, setError] = useState<unknown>();
  const [isFetching, setIsFetching] = useState(true);
  const [asked, setAsked] = useState(url);
  const requests = useLatest();
  const newest = useRef<Promise<Body | null>>(undefined);
  const options = useRef(request);
  useEffect(() => {
    options.current = request;
  });
  if (asked !== url) {
    setAsked(url);
    setIsFetching(true);
  }

  /** The answer, or null after a failure. Who asked before gets the newer answer. */
  const ask = useCallback((): Promise<Body | null> => {
    const turn = requests.start();
    const { read, ...asked } = options.current;
    const answer: Promise<Body | null> = api
      .get<Body>(url, { ...asked, signal: turn.signal })
      .then(
        ({ data: body }) => ({ body: read ? read(body) : body, failure: undefined }),
        (failure: unknown) => ({ body: null, failure }),
      )
      .then(({ body, failure }) => {
        if (!turn.isCurrent()) return newest.current === answer ? null : (newest.current ?? null);
        setIsFetching(false);
        setError(failure);
        if (body === null) return null;
        answers.set(cacheKey, body);
        setData(body);
        return body;
      });
    return (newest.current = answer);
  }, [url, cacheKey, requests]);
  const refresh = useCallback(() => {
    setIsFetching(true);
    return ask();
  }, [ask]);

  useEffect(() => void ask(), [ask]);
  useEffect(
    () =>
      whenUserChanges(() => {
        setData(undefined);
        void refresh();
      }),
    [refresh],
  );
  return { data, error, isFetching, refresh };
}
