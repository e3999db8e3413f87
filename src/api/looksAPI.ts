import type { LooksFilters, LooksModes } from '@/state/enums';
import { api } from './api';
import { bodyOrNull, hasStatus } from './httpClient';
import type { Look } from './records';

export type LooksQuery = {
  mode?: LooksModes;
  /** How far the looks are made. */
  state?: Look['generate_context']['state'];
  look_filter?: LooksFilters;
  clothing_item_id?: number;
  image_id?: number;
  look_style_ids?: number[];
  look_ids?: number[];
  /** Looks to skip, not pages. */
  offset?: number;
  limit?: number;
  successful_only?: boolean;
  looks_per_look_style?: number;
  is_liked?: boolean;
};

export type LooksPage =
  { status: 'ok'; data: Look[]; totalCount: number } | { status: 'fail'; data?: undefined; totalCount?: undefined };

type Waiting = {
  signal?: AbortSignal;
  /** Milliseconds after which the request is given up. */
  abortAfter?: number;
};

async function getPage(path: string, { offset = 0, limit = 10, ...query }: LooksQuery, waiting: Waiting) {
  const params = { ...query, offset, limit };
  const body = await bodyOrNull(api.get<{ items: Look[]; total_count: number }>(path, { params, ...waiting }));
  const page: LooksPage = body ? { status: 'ok', data: body.items, totalCount: body.total_count } : { status: 'fail' };
  return page;
}

export const getLooks = ({ signal, ...query }: LooksQuery & Waiting) =>
  getPage('/v2/profiles/me/looks/', query, { signal });

export const getLooksV3 = ({ signal, abortAfter, ...query }: LooksQuery & Waiting) =>
  getPage('/v3/profiles/me/looks/', query, { signal, abortAfter });

/** This version knows no `successful_only`. */
export const getLooksV4 = ({ signal, successful_only: _, ...query }: LooksQuery & Waiting) =>
  getPage('/v4/profiles/me/looks/', query, { signal });

/** Looks by id, several of them joined by commas; null after a failure. */
export async function getLook(
  { lookId, signal }: { lookId: number | string; signal?: AbortSignal },
  path = '/profiles/me/looks/',
): Promise<Look[] | null> {
  const body = await bodyOrNull(api.get<{ items: Look[] }>(path, { params: { look_id: lookId }, signal }));
  return body && body.items;
}

export type LookChange = {
  lookId: number;
  /** The item to replace; then one of the next two takes its place. */
  lookClothingItemId?: number;
  clothingItemId?: number;
  userClothingItemId?: number;
  dislikedByClient?: boolean;
};

export const patchLook = (change: LookChange) =>
  bodyOrNull(
    api.patch<Look>(`/profiles/me/looks/${change.lookId}`, {
      look_item_to_replace_id: change.lookClothingItemId,
      refresh: Boolean(change.lookClothingItemId),
      replacement_clothing_item_id: change.clothingItemId,
      replacement_image_id: change.userClothingItemId,
      disliked_by_client: change.dislikedByClient || undefined,
    }),
  );

/** One look, also one of another user that a link leads to. Other calls named `getLook` read the user's own. */
export const looksAPI = {
  getLook: ({ lookId }: { lookId: number | string }) =>
    bodyOrNull(api.get<Look>(`/looks/${encodeURIComponent(lookId)}`)),
};

/** Likes the look; a body means that it is liked. */
export const postLooksToFavorites = ({ id }: { id: number }) => bodyOrNull(api.post(`/profiles/me/looks/${id}/likes`));

export const deleteFavoriteLook = ({ id }: { id: number }): Promise<boolean> =>
  hasStatus(204, api.delete(`/profiles/me/looks/${id}/likes`));

export const patchDislikeLook = (lookId: number) => patchLook({ lookId, dislikedByClient: true });

/** What the user likes: ids of catalog items and of looks. */
export const getAllLikedItemsIds = (signal?: AbortSignal) =>
  bodyOrNull(
    api.get<{ liked_clothing_item_ids: number[]; liked_look_ids: number[] }>('profiles/me/like_state/', { signal }),
  );
