import type { PictureSlice } from './account';
import { readClothingItem } from './catalogAPI';
import type { Shot, UserClothingItem, WardrobeStat } from './records';

type Loose = Record<string, any>; // data from outside, checked in this file
const record = (value: unknown): Loose => (value && typeof value === 'object' ? value : {});
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const isThere = <Value>(value: Value | null): value is Value => value !== null;

/**
 * Completes a garment from the backend with all fields that screens need. Returns null for anything that isn't a
 * garment, such as an error.
 */
export function readItem(value: unknown): UserClothingItem | null {
  const item = record(value);
  if (!Number.isInteger(item.image_id)) return null;
  return {
    ...(item as UserClothingItem),
    slices_info: list(item.slices_info).filter((slice): slice is PictureSlice => typeof record(slice).url === 'string'),
    is_liked: item.is_liked === true,
    ml_category: item.ml_category ?? '',
    classification_context: { state: '', ...item.classification_context },
    additional_info: readInfo(item.additional_info),
  };
}

function readInfo(value: unknown): UserClothingItem['additional_info'] {
  const { similar_clothing_items: similar, ...info } = record(value);
  return similar ? { ...info, similar_clothing_items: list(similar).map(readClothingItem).filter(isThere) } : info;
}

export const readItems = (value: unknown) => list(value).map(readItem).filter(isThere);

/** Like `readItem`, for a garment with the data around it. */
export function readShot(value: unknown): Shot | null {
  const shot = record(value);
  const item = readItem(shot.item);
  if (!item) return null;
  return {
    ...(shot as Shot),
    item,
    image_id: item.image_id,
    clothing_item: (shot.clothing_item && readClothingItem(shot.clothing_item)) ?? undefined,
    compatibility: record(shot.compatibility),
  };
}

export const readShots = (value: unknown) => list(value).map(readShot).filter(isThere);

export function readStat(value: unknown): WardrobeStat | null {
  if (!value || typeof value !== 'object') return null;
  const stat = value as Partial<WardrobeStat>;
  return {
    current_counts: record(stat.current_counts),
    target_counts: record(stat.target_counts),
    can_generate_looks: stat.can_generate_looks === true,
    wardrobe_look_was_generated: stat.wardrobe_look_was_generated === true,
  };
}
