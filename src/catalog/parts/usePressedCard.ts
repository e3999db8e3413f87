import { useState } from 'react';
import type { ClothingItem } from '@/api/records';

/** What the card knows of its item, for whoever takes the press over. */
export type PressedCard = {
  clothingItem: ClothingItem;
  inWardrobe: boolean;
  setInWardrobe: (inWardrobe: boolean) => void;
};

/** What is told of an item stays with it: long lists hand their cards on to other items. */
export function usePressedCard(clothingItem: ClothingItem): PressedCard {
  const [changed, setChanged] = useState<{ id: number; inWardrobe: boolean }>();
  const id = clothingItem.clothing_item_id;
  return {
    clothingItem,
    inWardrobe: changed?.id === id ? changed.inWardrobe : clothingItem.in_wardrobe,
    setInWardrobe: (inWardrobe) => setChanged({ id, inWardrobe }),
  };
}
