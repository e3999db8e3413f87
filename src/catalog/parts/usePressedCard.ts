import { useState } from 'react';
import type { ClothingItem } from '@/api/records';

/** The card that was pressed: its item, and whether that is in the closet. Whoever handles the press can update it. */
export type PressedCard = {
  clothingItem: ClothingItem;
  inWardrobe: boolean;
  setInWardrobe: (inWardrobe: boolean) => void;
};

/** The card's state is tied to the item's id, because long lists reuse their cards for other items. */
export function usePressedCard(clothingItem: ClothingItem): PressedCard {
  const [changed, setChanged] = useState<{ id: number; inWardrobe: boolean }>();
  const id = clothingItem.clothing_item_id;
  return {
    clothingItem,
    inWardrobe: changed?.id === id ? changed.inWardrobe : clothingItem.in_wardrobe,
    setInWardrobe: (inWardrobe) => setChanged({ id, inWardrobe }),
  };
}
