import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { UserClothingItem } from '@/api/records';
import { capitalize } from '@/general/capitalize';

/** Gives the name of a garment's kind in the user's language: "T-shirt". Empty when the reference data have none. */
export function useGarmentName() {
  const { clothingSubcategories } = useHandbooksContext();
  return ({ clothing_subcategory_id: id }: Pick<UserClothingItem, 'clothing_subcategory_id'>) =>
    capitalize(clothingSubcategories.find((one) => one.clothing_subcategory_id === id)?.title_singular ?? '');
}
