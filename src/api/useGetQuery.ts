import { useCallback, useEffect, useRef, useState } from 'react';
import { whenUserChanges } from '@/state/sharedState';
import { api } from './api';
import type { RequestOptions } from './httpClient';
import { useLatest } from './latest';

type Options<Body> = Omit<RequestOptions, 'signal'> & {
  /** The key under which the answer is kept, for all components that request the same. The address unless given. */
  cacheKey?: string;
  /** Checks an answer when it arrives. What this returns is kept. */
  read?: (body: unknown) => Body;
};

/** The last answer for each key, until the app ends or the user changes. */
const answers = new Map<string, unknown>();
whenUserChanges(() => answers.clear());

/**
 * Returns the backend's answer for an address. It is requested when the component mounts and when the address changes.
 * Until it arrives, the last answer shows, even if another screen requested that one.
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

  /**
   * Resolves to the answer, or to null after a failure. If a newer request has begun meanwhile, resolves to that one's
   * answer.
   */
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
      whenUserChanges(({ hasSignedOut }) => {
        setData(undefined);
        setIsFetching(true);
        if (!hasSignedOut) void ask(); // without a user it would be refused, and the screen is about to close
      }),
    [ask],
  );
  return { data, error, isFetching, refresh };
}
