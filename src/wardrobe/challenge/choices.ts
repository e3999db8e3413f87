import type { ClothingItem, UserClothingItem } from '@/api/records';

/** The user's choice for each garment on the photo, by its id: the garment itself, or a similar one of a shop. */
export type Choices = Readonly<Record<number, 'original' | ClothingItem | undefined>>;

/** The choices in the backend's form. A garment replaced by a similar one is unselected, too. */
export function likesOf(shots: readonly UserClothingItem[], choices: Choices) {
  const ids = shots.map(({ image_id }) => image_id);
  return {
    selected: ids.filter((id) => choices[id] === 'original'),
    unselected: ids.filter((id) => choices[id] !== 'original'),
    selected_clothing_item_ids: ids.flatMap((id) => similarOf(choices[id])?.clothing_item_id ?? []),
  };
}

/** The pictures of the chosen garments. */
export const picturesOf = (shots: readonly UserClothingItem[], choices: Choices) =>
  shots.flatMap((shot) => {
    const choice = choices[shot.image_id];
    if (choice === 'original') return shot;
    const picture = choice?.images[0];
    return picture ? { image_id: shot.image_id, slices_info: picture.slices_info } : [];
  });

const similarOf = (choice: Choices[number]) => (choice === 'original' ? undefined : choice);
