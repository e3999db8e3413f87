import type { PictureSlice } from '@/api/account';
import type { ClothingItem } from '@/api/records';

const rows = [0, 1, 2];

/** The positions of the items' cards, in points. Each row begins with the last item of the row above. */
export const placeCards = (items: ClothingItem[], perRow: number) =>
  rows.flatMap((row) =>
    items.slice(row * perRow, (row + 1) * perRow + 1).map((item, i) => ({
      item,
      picture: findMinImageForClothingCard(item.images[0]?.slices_info, ['sub_mid'])?.url,
      left: 109 * i - ((row + 1) * 4 * 107) / 5,
      top: row * 136,
    })),
  );

/** The size of a picture that fits a card: the first of the titles that exists, or else the first size. */
export const findMinImageForClothingCard = (
  slices: PictureSlice[] | undefined,
  titles = ['middle', 'large'],
): PictureSlice | undefined =>
  titles.map((title) => slices?.find((slice) => slice.title === title)).find(Boolean) ?? slices?.[0];
