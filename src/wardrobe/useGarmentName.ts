import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { UserClothingItem } from '@/api/records';
import { capitalize } from '@/general/capitalize';
import { strings } from '@/i18n/strings';

/** Stands as the kind of a garment whose kind the user has just changed, until the backend has looked at it again. */
export const beingJudged = 'being judged';

type Garment = Pick<UserClothingItem, 'clothing_subcategory_id' | 'ml_category'>;

/** Gives the name of a garment's kind in the user's language: "T-shirt". Empty when the reference data have none. */
export function useGarmentName() {
  const { clothingSubcategories } = useHandbooksContext();
  return ({ clothing_subcategory_id: id, ml_category }: Garment) =>
    ml_category === beingJudged
      ? strings.editShotScreen_processingDots
      : capitalize(clothingSubcategories.find((one) => one.clothing_subcategory_id === id)?.title_singular ?? '');
}

/** The same for the kind that the backend sees in a picture. */
export function useCategoryName() {
  const { gender } = useAccountContext();
  const { MLCategoriesV2 } = useHandbooksContext();
  return (ml_category: string) =>
    ml_category === beingJudged
      ? strings.editShotScreen_processingDots
      : capitalize(MLCategoriesV2[gender]?.[ml_category] ?? '');
}
