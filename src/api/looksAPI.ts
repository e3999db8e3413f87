import { withTimeLimit } from '@/general/retries';
import { type LooksFilters, LooksModes } from '@/state/enums';
import { api, type User } from './api';
import { readClothingItem } from './catalogAPI';
import { bodyOrNull } from './httpClient';
import { like, lookPath, unlike } from './likes';
import { send } from './outbox';
import type { Look, LookItem } from './records';

export type LooksQuery = {
  mode?: LooksModes;
  /** The state that the looks are in: finished, for example. */
  state?: Look['generate_context']['state'];
  look_filter?: LooksFilters;
  clothing_item_id?: number;
  image_id?: number;
  look_style_ids?: number[];
  look_ids?: number[];
  /** The number of looks to skip, not of pages. */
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
  const data = readLooks(body?.items);
  const page: LooksPage = data ? { status: 'ok', data, totalCount: body?.total_count ?? 0 } : { status: 'fail' };
  return page;
}

/**
 * Returns the usable looks of a list. Fields that a look lacks become empty; a look without an id is dropped. null if
 * it is no list.
 */
const readLooks = (list: unknown): Look[] | null =>
  Array.isArray(list) ? list.map(readLook).filter((look) => look !== null) : null;

export function readLook(value: unknown): Look | null {
  const look = Object(value) as Partial<Look>;
  if (!look.look_id) return null;
  return {
    ...(look as Look),
    generate_context: look.generate_context ?? { state: 'FAILED' },
    preview: { slices_info: look.preview?.slices_info ?? [] },
    items: (look.items ?? []).filter(Boolean).map(readLookItem),
  };
}

const readLookItem = (item: LookItem): LookItem => ({
  ...item,
  clothing_item: (item.clothing_item && readClothingItem(item.clothing_item)) ?? undefined,
});

export const getLooks = ({ signal, ...query }: LooksQuery & Waiting) =>
  getPage('/v2/profiles/me/looks/', query, { signal });

export const getLooksV3 = ({ signal, abortAfter, ...query }: LooksQuery & Waiting) =>
  getPage('/v3/profiles/me/looks/', query, { signal, abortAfter });

/** This version of the call has no `successful_only`. */
export const getLooksV4 = ({ signal, successful_only: _, ...query }: LooksQuery & Waiting) =>
  getPage('/v4/profiles/me/looks/', query, { signal });

/** Resolves to looks by id, or to null after a failure. `lookId` may be several ids, joined by commas. */
export async function getLook(
  { lookId, signal }: { lookId: number | string; signal?: AbortSignal },
  path = '/profiles/me/looks/',
): Promise<Look[] | null> {
  const body = await bodyOrNull(api.get<{ items: Look[] }>(path, { params: { look_id: lookId }, signal }));
  return readLooks(body?.items);
}

export type LookChange = {
  lookId: number;
  /** The item to replace. One of the next two takes its place. */
  lookClothingItemId?: number;
  clothingItemId?: number;
  userClothingItemId?: number;
};

/** Resolves to the changed look, or to null after any failure. */
export async function patchLook(change: LookChange, user: User): Promise<Look | null> {
  const body = {
    look_item_to_replace_id: change.lookClothingItemId,
    refresh: Boolean(change.lookClothingItemId),
    replacement_clothing_item_id: change.clothingItemId,
    replacement_image_id: change.userClothingItemId,
  };
  const path = lookPath(change.lookId);
  const thing = `${path}, item ${change.lookClothingItemId}`; // each is replaced by a request of its own
  return readLook(await send({ method: 'PATCH', path, body, thing }, { user, once: true }));
}

/**
 * Reads one look, even another user's, as links can lead there. The other functions called `getLook` read only the
 * user's own.
 */
export const looksAPI = {
  getLook: async ({ lookId }: { lookId: number | string }) =>
    readLook(await bodyOrNull(api.get<Look>(`/looks/${encodeURIComponent(lookId)}`))),
};

/** Resolves to a reply if the look is now liked, or to null if the backend refused. */
export const postLooksToFavorites = ({ id }: { id: number }, user: User) => like(lookPath(id), user);

export const deleteFavoriteLook = ({ id }: { id: number }, user: User) => unlike(lookPath(id), user);

export type LooksWish = {
  /** Make outfits with this: a shop's item, a garment of the user's, or colors ("#RRGGBB"). */
  clothing_item_id?: number;
  user_clothing_item_id?: number;
  colors?: string[];
};

/** Requests new outfits. They come at once, but most of them are still being made. Resolves to null after a failure. */
export const generateLook = async ({ colors, ...item }: LooksWish, user: User) => {
  const mode = colors
    ? LooksModes.FREE_COLORS
    : item.user_clothing_item_id
      ? LooksModes.PHOTO_ITEM
      : LooksModes.CLOTHING_ITEM;
  const body = { is_public: true, is_draft: false, generate: true, mode, ...item };
  const bare = colors?.map((color) => color.replace('#', ''));
  return readLooks(await bodyOrNull(api.post('profiles/me/looks/', { ...body, colors: bare }, { user })));
};

/** Like `generateLook`, with a form that may contain a photo. */
export const generateLookFromForm = async (form: FormData, user: User) =>
  readLooks(await bodyOrNull(api.post('profiles/me/looks/', form, { user })));

/** Resolves to the ids of all catalog items and looks that the user likes. */
export const getAllLikedItemsIds = (signal?: AbortSignal) =>
  bodyOrNull(
    api.get<{ liked_clothing_item_ids: number[]; liked_look_ids: number[] }>('profiles/me/like_state/', { signal }),
  );

/** Requests up to five looks with one of the user's garments. Resolves to null after a failure. */
export async function generateLookByShot(user_clothing_item_id: number, user: User) {
  const body = { client_id: 'me', generate: true, mode: 'PHOTO_ITEM', user_clothing_item_id, limit: 5 };
  return readLooks(await bodyOrNull(api.post('profiles/me/looks/', body, { user })));
}

const patienceMs = 5000;

/** Requests looks for a caller that is about to do something else, and so waits only a few seconds. */
export const beginLooksWithShot = (id: number, user: User) =>
  withTimeLimit(generateLookByShot(id, user), patienceMs).catch(() => null);
