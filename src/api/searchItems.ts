import { api } from './api';
import type { ClothingItem } from './records';

/** What a search by words finds: an item of a shop, or a picture of the web. */
export type TextSearchResult = ClothingItem | WebPicture;
export type WebPicture = { title: string; main_slice: string };

export const isShopItem = (found: TextSearchResult): found is ClothingItem => 'clothing_item_id' in found;

type Query = { query: string; offset: number; limit?: number; signal?: AbortSignal };

/** Finds pictures of a garment that the user describes. */
export async function searchItems({ query, offset, limit = 20, signal }: Query): Promise<TextSearchResult[]> {
  const { data } = await api.post<{ items?: TextSearchResult[] } | null>(
    'text_image_search/',
    { query, offset, limit },
    { signal },
  );
  return (data?.items ?? []).filter((item) => item && (isShopItem(item) || Boolean(item.main_slice)));
}
