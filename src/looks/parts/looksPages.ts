import type { LooksPage, LooksQuery } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { LooksFilters } from '@/state/enums';
import { RequestStatuses } from '../lookRecords';

/** The outfits of a list that have loaded so far, and how many the backend has in all. */
export type LooksList = { data: Look[]; totalCount: number };

export const nothing: LooksList = { data: [], totalCount: 0 };

const ofTypes: LooksFilters[] = [
  LooksFilters.ALL,
  LooksFilters.COLOR_TYPE,
  LooksFilters.STYLE,
  LooksFilters.STYLE_COLOR_TYPE,
  LooksFilters.OCCASION,
];
/** Whether the list needs the user's types. Outfits for a garment and outfits of the closet don't. */
export const followsTypes = ({ image_id, is_liked, look_filter = LooksFilters.ALL }: LooksQuery) =>
  !image_id && !is_liked && ofTypes.includes(look_filter);

const stateOf = ({ generate_context }: Look) => generate_context?.state;
const finishedOf = ({ data = [] }: LooksPage) => data.filter((look) => stateOf(look) === RequestStatuses.SUCCESS);
export const isBeingMade = ({ data = [] }: LooksPage) =>
  data.some((look) => stateOf(look) === RequestStatuses.PROCESSING);

/** A new list with only its first page. Undefined while all new outfits are still being made: the former ones stay. */
export function beginList(page: LooksPage): LooksList | undefined {
  const data = finishedOf(page);
  if (page.status === 'fail' || (data.length === 0 && isBeingMade(page))) return undefined;
  return { data, totalCount: page.totalCount };
}

/** The list with a newer first page. Pages that the user has loaded since then stay. */
export function renewTop({ data } = nothing, top: LooksList): LooksList {
  const isNew = new Set(top.data.map(({ look_id }) => look_id));
  return { ...top, data: [...top.data, ...data.filter(({ look_id }) => !isNew.has(look_id))] };
}

/** The list with one more page. Pages overlap if outfits were added or removed meanwhile. */
export function addPage({ data } = nothing, page: LooksPage): LooksList {
  const looks = new Map([...data, ...finishedOf(page)].map((look) => [look.look_id, look]));
  // an empty page is the end, whatever count came before
  const totalCount = page.data?.length ? page.totalCount : data.length;
  return { data: [...looks.values()], totalCount };
}

/** The list without the outfits that the user has removed, by a dislike or, from their favorites, by the heart. */
export function shownOf(list: LooksList, disliked?: number[] | null, likedIds?: ReadonlySet<number>): LooksList {
  const hidden = new Set(disliked);
  const isShown = ({ look_id }: Look) => !hidden.has(look_id) && (!likedIds || likedIds.has(look_id));
  return { ...list, data: list.data.filter(isShown) };
}

/**
 * The offset of the next page, after `asked` outfits were requested. Outfits that the user has removed since then are
 * missing in the backend's list, too, so all later ones have moved up.
 */
export const nextOffset = (asked: number, list: LooksList, shown: LooksList) =>
  asked - (list.data.length - shown.data.length);
