import type { LooksPage, LooksQuery } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { LooksFilters } from '@/state/enums';
import { RequestStatuses } from '../lookRecords';

/** The outfits of a list that have come so far, and how many the backend has of it. */
export type LooksList = { data: Look[]; totalCount: number };

export const nothing: LooksList = { data: [], totalCount: 0 };

const ofTypes: LooksFilters[] = [
  LooksFilters.ALL,
  LooksFilters.COLOR_TYPE,
  LooksFilters.STYLE,
  LooksFilters.STYLE_COLOR_TYPE,
  LooksFilters.OCCASION,
];
/** Whether the list needs the user's types. Outfits around a garment and those of the closet are there without them. */
export const followsTypes = ({ image_id, is_liked, look_filter = LooksFilters.ALL }: LooksQuery) =>
  !image_id && !is_liked && ofTypes.includes(look_filter);

const stateOf = ({ generate_context }: Look) => generate_context?.state;
const finishedOf = ({ data = [] }: LooksPage) => data.filter((look) => stateOf(look) === RequestStatuses.SUCCESS);
export const isBeingMade = ({ data = [] }: LooksPage) =>
  data.some((look) => stateOf(look) === RequestStatuses.PROCESSING);

/** The list with its first page alone. Nothing while the first of the new ones are made: those of before stay. */
export function beginList(page: LooksPage): LooksList | undefined {
  const data = finishedOf(page);
  if (page.status === 'fail' || (data.length === 0 && isBeingMade(page))) return undefined;
  return { data, totalCount: page.totalCount };
}

/** The list after another look at its first page: the pages that the user has loaded since stay. */
export function renewTop({ data } = nothing, top: LooksList): LooksList {
  const isNew = new Set(top.data.map(({ look_id }) => look_id));
  return { ...top, data: [...top.data, ...data.filter(({ look_id }) => !isNew.has(look_id))] };
}

/** The list with one more page. Pages overlap when outfits were added or removed meanwhile. */
export function addPage({ data } = nothing, page: LooksPage): LooksList {
  const looks = new Map([...data, ...finishedOf(page)].map((look) => [look.look_id, look]));
  const totalCount = page.data?.length ? page.totalCount : data.length; // an empty page is the end, whatever was said
  return { data: [...looks.values()], totalCount };
}

/** The list without what the user has taken out: by a dislike or, of their favorites, by the heart. */
export function shownOf(list: LooksList, disliked?: number[] | null, likedIds?: ReadonlySet<number>): LooksList {
  const hidden = new Set(disliked);
  const isShown = ({ look_id }: Look) => !hidden.has(look_id) && (!likedIds || likedIds.has(look_id));
  return { ...list, data: list.data.filter(isShown) };
}

/**
 * Where the next page begins, after `asked` outfits were asked for: what the user has taken out since, the backend's list
 * lacks, too, so all others have moved up.
 */
export const nextOffset = (asked: number, list: LooksList, shown: LooksList) =>
  asked - (list.data.length - shown.data.length);
