import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { currentUser } from '@/api/credentials';
import { type Turn, useLatest } from '@/api/latest';
import { getLooksV3, type LooksPage, type LooksQuery } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { useInterval } from '@/general/timers';
import { LooksFilters } from '@/state/enums';
import { useShared } from '@/state/sharedState';
import { dislikedLooks, liked, notKnown } from './favorites';
import { keptLooks, setLooks } from './keptLooks';
import { keptListOf, RequestStatuses } from './lookRecords';

export type LooksOptions = Omit<LooksQuery, 'offset'> & {
  /** Shows the outfits that the phone kept of this filter until there are new ones. */
  withStorage?: boolean;
};
export type GetLooks = (query: LooksQuery & { signal?: AbortSignal }) => Promise<LooksPage>;
export type LooksList = { data: Look[]; totalCount: number };

const nothing: LooksList = { data: [], totalCount: 0 };
/** What follows the user's types. Outfits around a garment and those of the closet are there without them. */
const ofTypes: LooksFilters[] = [
  LooksFilters.ALL,
  LooksFilters.COLOR_TYPE,
  LooksFilters.STYLE,
  LooksFilters.STYLE_COLOR_TYPE,
  LooksFilters.OCCASION,
];
const repollMs = 2500;
/** Outfits that are still being made after so many further questions count as failed. */
const patience = 48;

/**
 * A list of outfits, page by page: `looks` are the finished ones that the user hasn't taken out by a dislike or, of their
 * favorites, by their heart. While the backend makes more, `isProcessing` is set and they come by themselves. Unless
 * `preventFetchingOnRender` is set, the list loads when it is first drawn and whenever its options change; outfits that
 * follow the user's types wait until there are both.
 */
export function useFetchLooks(
  { withStorage = false, limit = 10, ...query }: LooksOptions,
  preventFetchingOnRender = false,
  getLooks: GetLooks = getLooksV3,
) {
  const { archetype_id, color_type_id } = useAccountContext();
  const needsTypes = !query.image_id && !query.is_liked && ofTypes.includes(query.look_filter ?? LooksFilters.ALL);
  const isWanted = !preventFetchingOnRender && Boolean(!needsTypes || (archetype_id && color_type_id));
  const user = useShared(currentUser);
  const keptKey = keptListOf(query);
  const isKept = withStorage && keptKey !== undefined;
  const kept = useShared(keptLooks, (all) => (isKept ? all?.[keptKey] : undefined));
  const looksReady = useShared(keptLooks, (all) => all !== undefined);
  const question = JSON.stringify([user, limit, query]);
  const [own, setOwn] = useState({ question, list: nothing });
  const list = (isKept ? kept : own.question === question && own.list) || nothing;
  const disliked = useShared(dislikedLooks);
  const likedIds = useShared(liked, (all) => (query.is_liked && all.looks !== notKnown ? all.looks : undefined));
  const looks = useMemo(() => without(list, disliked, likedIds), [list, disliked, likedIds]);

  const [isLoading, setIsLoading] = useState(false);
  const [isProcessing, setIsProcessing] = useState(false);
  const [answer, setAnswer] = useState<{ to?: string; status: LooksPage['status'] }>({ status: 'ok' });
  const firstPage = useLatest();
  const nextPage = useLatest();
  /** What is under way, where the next page begins, and how often the list was asked for since outfits are being made. */
  const asked = useRef({ first: false, next: false, offset: 0, polls: 0 });

  const ask = (offset: number, { signal }: Turn) => getLooks({ ...query, limit, offset, signal });

  function load({ isPoll = false } = {}) {
    const now = asked.current;
    const turn = firstPage.start();
    nextPage.drop();
    Object.assign(now, { first: true, next: false, polls: isPoll ? now.polls + 1 : 0 });
    const askAgain = (page: LooksPage) => (page.status === 'fail' && query.successful_only ? ask(0, turn) : page);
    return ask(0, turn)
      .then(askAgain)
      .then((page) => {
        if (!turn.isCurrent()) return;
        Object.assign(now, { first: false, offset: limit });
        const finished = finishedOf(page);
        const isMaking = now.polls < patience && isBeingMade(page);
        setAnswer({ to: question, status: page.status });
        setIsProcessing(isMaking);
        setIsLoading(false);
        // while the first of the new ones are made, those of before stay
        if (page.status === 'fail' || (isMaking && !finished.length)) return;
        const next = { data: finished, totalCount: page.totalCount };
        if (!isKept) setOwn({ question, list: next });
        if (keptKey) void setLooks(keptKey, () => next);
      });
  }

  /** Begins the list anew. A silent call leaves what is there as it is until the answer. */
  function fetchLooks({ isSilent = false } = {}) {
    if (!isSilent) setIsLoading(true);
    return load();
  }

  /** The next page, or after a failure the same one again. When all are there, only a reload can have failed. */
  async function fetchAdditionalLooks() {
    const now = asked.current;
    if (now.first || now.next) return;
    if (!now.offset || !list.data.length) return fetchLooks();
    // what the user has taken out since, the backend's list lacks, too: all others have moved up
    const offset = now.offset - (list.data.length - looks.data.length);
    if (offset >= list.totalCount) return answer.status === 'fail' ? fetchLooks() : undefined;
    now.next = true;
    const turn = nextPage.start();
    const page = await ask(offset, turn);
    if (!turn.isCurrent()) return;
    now.next = false;
    setAnswer({ to: question, status: page.status });
    if (page.status === 'fail') return;
    now.offset += limit;
    const append = (before = nothing) => ({
      data: withoutRepeats([...before.data, ...finishedOf(page)]),
      totalCount: page.data.length ? page.totalCount : before.data.length, // an empty page is the end, whatever was said
    });
    if (isKept) void setLooks(keptKey, append);
    else setOwn((before) => ({ question, list: append(before.list) }));
  }

  const begin = useEffectEvent(() => void load());
  useEffect(() => {
    if (isWanted) begin();
  }, [isWanted, question]);

  const poll = () => void (asked.current.first || load({ isPoll: true }));
  useInterval(poll, isProcessing ? repollMs : null);

  useFillUp(list, looks, { reload: () => void fetchLooks(), more: () => void fetchAdditionalLooks() });

  const isFirstAwaited = isWanted && answer.to !== question && list.data.length === 0;
  const isWaiting = isLoading || isProcessing || isFirstAwaited;
  return {
    looks,
    fetchLooks,
    fetchAdditionalLooks,
    isLoading,
    setIsLoading,
    isProcessing,
    /** As a `PagedList` takes it. */
    state: isWaiting ? ('loading' as const) : answer.status === 'fail' ? ('failed' as const) : ('ready' as const),
    looksReady,
  };
}

const stateOf = ({ generate_context }: Look) => generate_context?.state;
const finishedOf = ({ data = [] }: LooksPage) => data.filter((look) => stateOf(look) === RequestStatuses.SUCCESS);
const isBeingMade = ({ data = [] }: LooksPage) => data.some((look) => stateOf(look) === RequestStatuses.PROCESSING);

/** Pages overlap when outfits were added or removed meanwhile. */
const withoutRepeats = (looks: Look[]) => [...new Map(looks.map((look) => [look.look_id, look])).values()];

function without(list: LooksList, disliked?: number[] | null, likedIds?: ReadonlySet<number>): LooksList {
  const hidden = new Set(disliked);
  const isShown = ({ look_id }: Look) => !hidden.has(look_id) && (!likedIds || likedIds.has(look_id));
  return { ...list, data: list.data.filter(isShown) };
}

type Ways = { reload: () => void; more: () => void };

/** When the user takes out all that is there, the list begins anew. Should that bring the same ones, others may follow them. */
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
