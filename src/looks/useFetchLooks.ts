import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { currentUser } from '@/api/credentials';
import { type Turn, useLatest } from '@/api/latest';
import { getLooksV3, type LooksPage, type LooksQuery } from '@/api/looksAPI';
import { useShared } from '@/state/sharedState';
import { dislikedLooks, liked, notKnown } from './favorites';
import { useKeptList } from './parts/keptLooks';
import {
  addPage,
  beginList,
  followsTypes,
  isBeingMade,
  type LooksList,
  nextOffset,
  renewTop,
  shownOf,
} from './parts/looksPages';
import { untilMade } from './untilMade';

export type LooksOptions = Omit<LooksQuery, 'offset'> & {
  /** Shows the outfits that the phone has stored for this filter until new ones have loaded. */
  withStorage?: boolean;
};
export type GetLooks = (query: LooksQuery & { signal?: AbortSignal }) => Promise<LooksPage>;

/**
 * A list of outfits, page by page. `looks` are the finished ones that the user hasn't removed. While the backend makes
 * more, `isProcessing` is true, and new ones appear by themselves. The list loads when it is first rendered and
 * whenever its options change, unless `preventFetchingOnRender` is set. Outfits that depend on the user's types wait
 * until both are known.
 */
export function useFetchLooks(
  { withStorage = false, limit = 10, ...query }: LooksOptions,
  preventFetchingOnRender = false,
  getLooks: GetLooks = getLooksV3,
) {
  const { archetype_id, color_type_id } = useAccountContext();
  const isWanted = !preventFetchingOnRender && Boolean(!followsTypes(query) || (archetype_id && color_type_id));
  const question = JSON.stringify([useShared(currentUser), limit, query]);
  const { list, begin, change } = useKeptList(question, query, withStorage);
  const disliked = useShared(dislikedLooks);
  const likedIds = useShared(liked, (all) => (query.is_liked && all.looks !== notKnown ? all.looks : undefined));
  const looks = useMemo(() => shownOf(list, disliked, likedIds), [list, disliked, likedIds]);

  const [isLoading, setIsLoading] = useState(false);
  const [answer, setAnswer] = useState<{ to?: string; status: LooksPage['status']; isMaking?: boolean }>({
    status: 'ok',
  });
  const firstPage = useLatest();
  const nextPage = useLatest();
  /** Which requests are running, and where the next page begins. */
  const asked = useRef({ first: false, next: false, offset: 0 });
  const ask = (offset: number, { signal }: Turn) => getLooks({ ...query, limit, offset, signal });

  /** Loads the list anew, and polls its first page while outfits are being made. */
  async function load() {
    const turn = firstPage.start();
    let hasBegun = false;
    let isMaking = false;
    async function askForFirst() {
      if (!hasBegun) {
        nextPage.drop();
        Object.assign(asked.current, { first: true, next: false });
      }
      const first = await ask(0, turn);
      const page = first.status === 'fail' && query.successful_only ? await ask(0, turn) : first;
      if (!turn.isCurrent()) return false;
      if (!hasBegun) Object.assign(asked.current, { first: false, offset: limit });
      if (page.status === 'fail' && isMaking) return true; // the connection will come back
      isMaking = isBeingMade(page);
      setAnswer({ to: question, status: page.status, isMaking });
      setIsLoading(false);
      const begun = beginList(page);
      if (!begun) return isMaking;
      if (hasBegun) change((before) => renewTop(before, begun));
      else begin(begun);
      hasBegun = true;
      return isMaking;
    }
    await untilMade(askForFirst, { isWanted: turn.isCurrent, pause: 2500, patience: 49 });
    if (turn.isCurrent()) setAnswer((now) => (now.isMaking ? { ...now, isMaking: false } : now));
  }

  /** With `isSilent`, the list doesn't show that it is loading. */
  function fetchLooks({ isSilent = false } = {}) {
    if (!isSilent) setIsLoading(true);
    void load();
  }

  /**
   * Loads the next page; after a failure, the same one again. If all pages are there, only a reload can have failed.
   */
  async function fetchAdditionalLooks() {
    const now = asked.current;
    if (now.first || now.next) return;
    if (!now.offset || !list.data.length) return fetchLooks();
    const offset = nextOffset(now.offset, list, looks);
    if (offset >= list.totalCount) return answer.status === 'fail' ? fetchLooks() : undefined;
    now.next = true;
    const turn = nextPage.start();
    const page = await ask(offset, turn);
    if (!turn.isCurrent()) return;
    now.next = false;
    setAnswer((before) => ({ ...before, to: question, status: page.status }));
    if (page.status === 'fail') return;
    now.offset += limit;
    change((before) => addPage(before, page));
  }

  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => {
    if (isWanted) loadFirst();
  }, [isWanted, question]);
  useFillUp(list, looks, { reload: () => fetchLooks(), more: () => void fetchAdditionalLooks() });

  const isAnswered = answer.to === question;
  const isProcessing = isAnswered && Boolean(answer.isMaking);
  const isWaiting = isLoading || isProcessing || (isWanted && !isAnswered && list.data.length === 0);
  return {
    looks,
    fetchLooks,
    fetchAdditionalLooks,
    isLoading,
    setIsLoading,
    isProcessing,
    /** For `PagedList`. */
    state: isWaiting ? ('loading' as const) : answer.status === 'fail' ? ('failed' as const) : ('ready' as const),
  };
}

type Ways = { reload: () => void; more: () => void };

/** When the user has taken out all loaded outfits, reloads the list. If the same ones come back, loads the next page. */
function useFillUp(list: LooksList, { data }: LooksList, { reload, more }: Ways) {
  const isReloaded = useRef(false);
  const areAllHidden = list.data.length > 0 && data.length === 0;
  const fill = useEffectEvent(() => {
    if (!areAllHidden) isReloaded.current = false;
    else if (isReloaded.current) more();
    else {
      isReloaded.current = true;
      reload();
    }
  });
  useEffect(() => fill(), [list, areAllHidden]);
}
