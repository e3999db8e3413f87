import { strings } from '@/i18n/strings';
import { api } from './api';
import { bodyOrNull, RequestError } from './httpClient';
import type { ClothingItem } from './records';

type CatalogQuery = {
  /** The page, counted from 0. */
  offset: number;
  limit: number;
  filters: Record<string, unknown>;
  catalogType: string;
  setError: (message: string) => void;
  /** Gets another number at every failure, so that a screen notices the same message twice. */
  setAttempt: (attempt: number) => void;
  /** Milliseconds after which the request is given up. */
  abortAfter?: number;
  signal?: AbortSignal;
};

/** A page of a catalog list; null after a failure, which the caller's setters were told. */
export async function fetchClothing(query: CatalogQuery): Promise<ClothingItem[] | null> {
  const { offset, limit, filters, catalogType, abortAfter, signal } = query;
  const params = { offset: offset * limit, limit, app_screen: catalogType, ...sendable(filters) };
  try {
    const { data } = await api.get<{ items: ClothingItem[] }>('/v2/clothing_items', { params, abortAfter, signal });
    return data.items;
  } catch (error) {
    if (signal?.aborted) return null; // nobody waits for this page any more
    const isServerFault = error instanceof RequestError && (error.response?.status ?? 0) >= 500;
    query.setAttempt(Math.random());
    query.setError(isServerFault ? strings.somethingWentWrong : strings.badConnection);
    return null;
  }
}

/** Texts, numbers, flags and lists; what else a filter set holds stays in the app. */
const sendable = (filters: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(filters).filter(
      ([, value]) => Array.isArray(value) || !['object', 'undefined'].includes(typeof value),
    ),
  );

export const fetchClothingItem = ({ id, signal }: { id: number | string; signal?: AbortSignal }) =>
  bodyOrNull(api.get<ClothingItem>(`/v2/clothing_items/${id}`, { signal }));

/** Likes the item; a body means that it is liked. */
export const postClothesItemToFavorites = ({ id }: { id: number }) =>
  bodyOrNull(api.post(`/clothing_items/${id}/likes`));

export const deleteFavoriteClothesItem = ({ id }: { id: number }): Promise<boolean> =>
  hasStatus(204, api.delete(`/clothing_items/${id}/likes`));

/** Likes everything that an older version kept in its basket. */
export const migrateBagItemsToFavorites = (item_ids: string[]): Promise<boolean> =>
  hasStatus(200, api.post('/clothing_items/likes/bulk', { item_ids }));

const hasStatus = (status: number, reply: Promise<{ status: number }>) =>
  reply.then(
    (given) => given.status === status,
    () => false,
  );
