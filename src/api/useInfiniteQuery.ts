import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { whenUserChanges } from '@/state/sharedState';
import { api } from './api';
import { type Turn, useLatest } from './latest';

/** One page of a list, as the backend sends it. */
export type ItemsPage<Item> = { items: Item[]; total_count: number; offset: number; limit: number };

/** Whether a page is the last one of its list. */
export const isEndOfList = ({ total_count, offset, limit }: ItemsPage<unknown>) => total_count < offset + limit;

type State<Page> = { data: Page[]; error?: unknown; state: 'loading' | 'ready' | 'failed' };

/**
 * The pages of a list under addresses that its screen builds. Nothing is asked until the screen does, and an address
 * that lacks a value asks for nothing.
 *
 *     const { data, state, loadMore, refresh } = useInfiniteQuery((page) => `shots?offset=${page * 20}`, isEndOfList<Shot>);
 *     useEffect(refresh, [refresh]);
 *
 * For lists that come from a function, and load by themselves, see `usePagedList`.
 */
export function useInfiniteQuery<Page = ItemsPage<unknown>>(
  urlForPage: (page: number) => string | null | undefined,
  isEnd: (page: Page) => boolean,
) {
  const [{ data, error, state }, setState] = useState<State<Page>>({ data: [], state: 'ready' });
  const requests = useLatest();
  const underWay = useRef<Turn>(undefined);
  const held = useRef<Page[]>([]);
  const latest = useRef({ urlForPage, isEnd });
  useEffect(() => {
    latest.current = { urlForPage, isEnd };
  });

  /** Asks for the page after those that are held, one at a time, until the last one is there. It never fails. */
  const loadMore = useCallback(async () => {
    const last = held.current.at(-1);
    const url = latest.current.urlForPage(held.current.length);
    if (underWay.current?.isCurrent() || (last && latest.current.isEnd(last)) || !isWhole(url)) return;
    const turn = (underWay.current = requests.start());
    setState((now) => ({ ...now, state: 'loading' }));
    try {
      const reply = await api.get<Page>(url, { signal: turn.signal });
      if (!turn.isCurrent()) return;
      held.current = [...held.current, reply.data];
      setState((now) => ({ ...now, data: held.current, state: 'ready' }));
    } catch (failure) {
      const news = { error: failure, state: 'failed' as const };
      if (turn.isCurrent()) setState((now) => ({ ...now, ...news }));
    }
    if (underWay.current === turn) underWay.current = undefined;
  }, [requests]);

  /** Drops all pages, also one that is on its way, and asks for the first one. */
  const refreshAsync = useCallback(() => {
    requests.drop();
    held.current = [];
    setState((now) => ({ ...now, data: held.current, state: 'ready' }));
    return loadMore();
  }, [requests, loadMore]);
  const refresh = useCallback(() => void refreshAsync(), [refreshAsync]);
  useEffect(() => whenUserChanges(refresh), [refresh]);

  const isFetching = state === 'loading';
  const page = data.length - 1;
  return useMemo(
    () => ({
      data,
      error,
      /** For `PagedList`. */
      state,
      isFetching,
      isFirstPageFetching: isFetching && page < 0,
      /** The number of the last page held, -1 before the first. */
      page,
      loadMore,
      refresh,
      refreshAsync,
    }),
    [data, error, state, isFetching, page, loadMore, refresh, refreshAsync],
  );
}

const isWhole = (url: string | null | undefined): url is string => !!url && !/[=/](undefined|null|NaN)\b/.test(url);
