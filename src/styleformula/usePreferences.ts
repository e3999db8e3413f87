import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { seasons } from '@/general/seasons';
import { strings } from '@/i18n/strings';
import type { IProfileFiltersEnum } from '@/state/enums';

type Preference = { filter: IProfileFiltersEnum; title: string; text: string; resultPlaceholder?: string };

/** The user's choice for each filter of the profile, as text. */
export function usePreferences(): Preference[] {
  const { filters } = useAccountContext();
  const { priceTierGroups, ageGroupsFull, lookStyles, clothingSubcategories } = useHandbooksContext();
  const { season, plus_size, look_style_ids = [], excluded_subcategory_ids = [] } = filters ?? {};

  const brands = priceTierGroups.find((group) => group.price_tier_group_id === filters?.price_tier_group_id);
  const ageGroup = ageGroupsFull.find((group) => group.age_group_id === filters?.age_group_id);
  const styles = lookStyles.filter((style) => look_style_ids.includes(style.look_style_id));
  const excluded = clothingSubcategories.filter((one) =>
    excluded_subcategory_ids.includes(one.clothing_subcategory_id),
  );
  const size = plus_size ? strings.catalogTypePlusSize : strings.catalogTypeUsual;

  return [
    { filter: 'price_tier_group_id', title: strings.configurations_title1, text: brands?.title ?? '' },
    { filter: 'plus_size', title: strings.configurations_title2, text: typeof plus_size === 'boolean' ? size : '' },
    { filter: 'age_group_id', title: strings.configurations_title3, text: ageGroup?.display_name ?? '' },
    { filter: 'look_style_ids', title: strings.configurations_title4, text: titles(styles) },
    {
      filter: 'season',
      title: strings.configurations_title6,
      text: season ? seasons[season].filter : strings.seasonFilter_content,
    },
    {
      filter: 'excluded_subcategory_ids',
      title: strings.configurations_title5,
      text: titles(excluded),
      resultPlaceholder: strings.configurations_excludeGroupsPlaceholder,
    },
  ];
}

const titles = (entries: { title: string }[]) => entries.map(({ title }) => title).join(', ');
