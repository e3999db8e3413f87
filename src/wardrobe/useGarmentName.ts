import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { UserClothingItem } from '@/api/records';
import { capitalize } from '@/general/capitalize';
import { strings } from '@/i18n/strings';

/** Replaces a garment's kind after the user has changed it, until the backend has analyzed the garment again. */
export const beingJudged = 'being judged';

type Garment = Pick<UserClothingItem, 'clothing_subcategory_id' | 'ml_category'>;

/**
 * Returns a function that names a garment's kind in the user's language, like "T-shirt". The name is empty if the
 * reference data has none.
 */
export function useGarmentName() {
  const { clothingSubcategories } = useHandbooksContext();
  return ({ clothing_subcategory_id: id, ml_category }: Garment) =>
    ml_category === beingJudged
      ? strings.editShotScreen_processingDots
      : capitalize(clothingSubcategories.find((one) => one.clothing_subcategory_id === id)?.title_singular ?? '');
}

/** The same for the kind that the backend has recognized in a picture. */
export function useCategoryName() {
  const { gender } = useAccountContext();
  const { MLCategoriesV2 } = useHandbooksContext();
  return (ml_category: string) =>
    ml_category === beingJudged
      ? strings.editShotScreen_processingDots
      : capitalize(MLCategoriesV2[gender]?.[ml_category] ?? '');
}
