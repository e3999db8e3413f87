import { crashReports } from '@/device/crashReports';
import { inShape } from '@/general/inShape';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import type { Account, Picture } from './account';
import { api, type User } from './api';
import { bodyOrNull, hasStatus, RequestError } from './httpClient';
import { itemPath, like, unlike } from './likes';
import type { ClothingItem } from './records';

/** The filters of a catalog list. A filter without a value has no effect. */
export type CatalogFilters = {
  gender?: Account['gender'] | null;
  /** Positions of the price tiers, from 0 to 3. */
  price_tiers?: number[] | null;
  plus_size?: boolean | null;
  /** The average age of an age group. */
  age?: number | null;
  partner_ids?: number[] | null;
  brand_ids?: number[] | null;
  clothing_category_id?: number | null;
  clothing_subcategory_ids?: number[] | null;
  occasion_ids?: number[] | null;
  is_sale?: boolean | null;
  is_new?: boolean | null;
  is_in_trend?: boolean | null;
  is_liked?: boolean | null;
  sport?: boolean | null;
  look_gen_available?: boolean | null;
  use_style_formula?: boolean | null;
  /** Only items that go with the user's own garments. */
  wardrobe_match?: boolean | null;
  similar_item_id?: number | null;
  similar_image_id?: number | null;
  archetype_id?: number | null;
  color_type_id?: number | null;
  figure_problem_solution_id?: number | null;
  ml_category?: string | null;
  color_filter?: string | null;
  /** Six hexadecimal digits. */
  color_target?: string | null;
  /** The largest number of items that differ only in color. */
  catalog_item_group_size?: number | null;
  search_text?: string | null;
};

type CatalogQuery = {
  /** The page, counted from 0. */
  offset: number;
  /** Items of the pages before that have left the list since: the others moved up. */
  gone?: number;
  limit: number;
  filters: CatalogFilters;
  catalogType: string;
  /** Milliseconds after which the request is given up. */
  abortAfter?: number;
  signal?: AbortSignal;
};

/** A page of a catalog list or, after a failure, the message for the user. */
export type CatalogPage =
  { status: 'ok'; items: ClothingItem[]; totalCount?: number } | { status: 'fail'; message: string };

export async function fetchClothing(query: CatalogQuery): Promise<CatalogPage> {
  const { offset, gone = 0, limit, filters, catalogType, abortAfter, signal } = query;
  const params = { offset: offset * limit - gone, limit, app_screen: catalogType, ...sendable(filters) };
  try {
    const { data } = await api.get<{ items: unknown[]; total_count?: number }>('/v2/clothing_items', {
      params,
      abortAfter,
      signal,
    });
    const items = data.items.flatMap((item) => readClothingItem(item) ?? []);
    return { status: 'ok', items, totalCount: data.total_count };
  } catch (error) {
    const isServerFault = error instanceof RequestError && (error.response?.status ?? 0) >= 500;
    return { status: 'fail', message: isServerFault ? strings.somethingWentWrong : strings.badConnection };
  }
}

/** Completes an item with all fields that its card needs. Returns null if there is no item. */
export function readClothingItem(item: unknown): ClothingItem | null {
  const found = inShape(item, { title: '', brand: { title: '' }, images: [] as Picture[] }) as ClothingItem;
  if (found.clothing_item_id) {
    return { ...found, images: found.images.map((image) => inShape(image, { slices_info: [] })) };
  }
  crashReports.message(AnalyticsEventsEnum.noItemFound, { item });
  return null;
}

/** Returns the filters that are sent: texts, numbers, flags and lists. All others are only for the app itself. */
const sendable = (filters: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(filters).filter(
      ([, value]) => Array.isArray(value) || !['object', 'undefined'].includes(typeof value),
    ),
  );

export const fetchClothingItem = async ({ id, signal }: { id: number | string; signal?: AbortSignal }) => {
  const item = await bodyOrNull(api.get(`/v2/clothing_items/${id}`, { signal }));
  return item ? readClothingItem(item) : null;
};

/** Likes the item; a body means that it is liked. */
export const postClothesItemToFavorites = ({ id }: { id: number }, user: User) => like(itemPath(id), user);

export const deleteFavoriteClothesItem = ({ id }: { id: number }, user: User) => unlike(itemPath(id), user);

/** Likes everything that an older version kept in its basket. */
export const migrateBagItemsToFavorites = (item_ids: string[], user: User): Promise<boolean> =>
  hasStatus(200, api.post('/clothing_items/likes/bulk', { item_ids }, { user }));
