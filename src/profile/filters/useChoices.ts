import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import type { IProfileFiltersEnum } from '@/state/enums';

export type Choice = { value: number | boolean; title: string };

/** The options of a profile filter. None for the season, which has a view of its own. */
export function useChoices(filter: IProfileFiltersEnum): Choice[] {
  const { gender } = useAccountContext();
  const { priceTierGroups, ageGroupsFull, lookStyles, clothingSubcategories, clothingCategories } =
    useHandbooksContext();
  switch (filter) {
    case 'price_tier_group_id':
      return priceTierGroups.map(({ price_tier_group_id: value, title }) => ({ value, title }));
    case 'plus_size':
      return [
        { value: false, title: strings.catalogTypeUsual },
        { value: true, title: strings.catalogTypePlusSize },
      ];
    case 'age_group_id':
      return ageGroupsFull
        .filter(({ is_visible }) => is_visible)
        .map(({ age_group_id: value, display_name: title }) => ({ value, title }))
        .reverse();
    case 'look_style_ids':
      return lookStyles.map(({ look_style_id: value, title }) => ({ value, title }));
    case 'excluded_subcategory_ids': {
      const own = clothingCategories.filter((category) => category.gender === gender);
      const ids = new Set(own.map(({ clothing_category_id }) => clothing_category_id));
      return clothingSubcategories
        .filter((one) => one.subcategory_type !== 'COSMETIC' && ids.has(one.clothing_category_id))
        .map(({ clothing_subcategory_id: value, title }) => ({ value, title }));
    }
    case 'season':
      return [];
  }
}
