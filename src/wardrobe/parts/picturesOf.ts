import type { PictureSlice } from '@/api/account';
import type { Shot } from '@/api/records';

/** The largest size of each picture of a garment. A garment made from a shop's item has the pictures of that item. */
export function picturesOf({ item, clothing_item }: Shot): PictureSlice[] {
  const pictures = clothing_item?.images?.length ? clothing_item.images : [item];
  return pictures.flatMap(({ slices_info }) => largest(slices_info ?? []) ?? []);
}

const largest = (slices: readonly PictureSlice[]): PictureSlice | undefined =>
  slices.reduce<PictureSlice | undefined>(
    (best, slice) => (best && best.width + best.height >= slice.width + slice.height ? best : slice),
    undefined,
  );
