import { anyone, api } from './api';
import { readClothingItem } from './catalogAPI';
import type { ClothingItem } from './records';

/** A result of a text search: a shop's item, or a picture from the web. */
export type TextSearchResult = ClothingItem | WebPicture;
export type WebPicture = { title: string; main_slice: string };

export const isShopItem = (found: TextSearchResult): found is ClothingItem => 'clothing_item_id' in found;

type Query = { query: string; offset: number; limit?: number; signal?: AbortSignal };

/** Searches pictures of a garment by the user's description. */
export async function searchItems({ query, offset, limit = 20, signal }: Query): Promise<TextSearchResult[]> {
  const { data } = await api.post<{ items?: unknown[] } | null>(
    'text_image_search/',
    { query, offset, limit },
    { user: anyone, signal },
  );
  return (data?.items ?? []).flatMap((found) => readResult(found) ?? []);
}

function readResult(found: unknown): TextSearchResult | null {
  const { clothing_item_id, title, main_slice } = Object(found) as Partial<ClothingItem & WebPicture>;
  if (clothing_item_id) return readClothingItem(found);
  return main_slice ? { title: title ?? '', main_slice } : null;
}
