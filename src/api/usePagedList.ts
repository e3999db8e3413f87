import { useCallback, useEffect, useRef, useState } from 'react';
import { whenUserChanges } from '@/state/sharedState';
import { type Turn, useLatest } from './latest';

/** null means that the request has failed. */
export type Page<Item> = { items: Item[]; totalCount?: number } | null;
/** Requests the items that follow the first `offset` ones. */
export type LoadPage<Item> = (offset: number, signal: AbortSignal) => Promise<Page<Item>>;

type List<Item> = {
  items: Item[];
  totalCount?: number;
  state: 'loading' | 'ready' | 'failed';
  isReloading: boolean;
  isComplete: boolean;
};

const nothing = { items: [], state: 'loading', isReloading: false, isComplete: false } satisfies List<never>;

/**
 * Loads a list page by page, for `<PagedList {...list} />`. Keep `load` the same function as long as it requests the
 * same items: another function starts the list anew, and null loads nothing.
 *
 *     const load = useCallback((offset: number, signal: AbortSignal) => getItems({ color, offset, signal }), [color]);
 *     const list = usePagedList(load);
 *
 * `reload` shows the old items until the new ones have arrived. After a failure the items stay, and `loadMore` tries
 * again: it requests the missing page or, if none is missing, the whole list.
 */
export function usePagedList<Item>(load: LoadPage<Item> | null) {
  const [list, setList] = useState<List<Item>>(nothing);
  const [asked, setAsked] = useState(() => load);
  const requests = useLatest();
  const underWay = useRef<Turn>(undefined);
  if (asked !== load) {
    setAsked(() => load);
    setList(nothing);
  }

  const ask = useCallback(
    (known: Item[]): Promise<void> => {
      const turn = requests.start();
      underWay.current = turn;
      const failure = () => null;
      return Promise.resolve(load?.(known.length, turn.signal).catch(failure)).then((page) => {
        if (!turn.isCurrent() || page === undefined) return;
        underWay.current = undefined;
        if (!page) return setList((now) => ({ ...now, state: 'failed', isReloading: false }));
        const items = page.items.length ? [...known, ...page.items] : known;
        const isComplete = page.items.length === 0 || items.length >= (page.totalCount ?? Infinity);
        setList({ items, totalCount: page.totalCount, state: 'ready', isReloading: false, isComplete });
      });
    },
    [load, requests],
  );
  useEffect(() => void ask([]), [ask]);
  useEffect(
    () =>
      whenUserChanges(() => {
        setList(nothing);
        void ask([]);
      }),
    [ask],
  );

  function loadMore() {
    if (underWay.current?.isCurrent() || (list.isComplete && list.state !== 'failed')) return;
    setList((now) => ({ ...now, state: 'loading' }));
    void ask(list.isComplete ? [] : list.items);
  }
  function reload() {
    setList((now) => ({ ...now, state: 'loading', isReloading: true }));
    return ask([]);
  }
  return { ...list, loadMore, reload };
}
