import { useAccountContext } from '@/api/AccountProvider';
import type { CatalogFilters } from '@/api/catalogAPI';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { allOf } from '../categories/tiles';
import { useBrands } from '../useBrands';
import { useCatalogContext } from '../useCatalogContext';

/** A part of the catalog that the user can choose. */
export type RefineRow = {
  title: string;
  choice: Pick<CatalogFilters, 'is_in_trend' | 'is_sale' | 'clothing_category_id' | 'clothing_subcategory_ids'>;
  /** The category's parts. The first entry is the whole category. */
  parts?: RefineRow[];
};

const everything = {
  is_in_trend: false,
  is_sale: false,
  clothing_category_id: null,
  clothing_subcategory_ids: null,
};

/** Entries for everything, for each category of the user's gender, and for items on sale. */
export function useRefineRows(): RefineRow[] {
  const { gender } = useAccountContext();
  const { clothingCategories, clothingSubcategories } = useHandbooksContext();
  const { trends } = useExperiments();
  const byOrdering = (a: { ordering: number }, b: { ordering: number }) => a.ordering - b.ordering;

  const categories = clothingCategories
    .filter((category) => category.is_visible && category.gender === gender)
    .sort(byOrdering)
    .map(({ title, clothing_category_id }): RefineRow => {
      const choice = { ...everything, clothing_category_id };
      const parts = clothingSubcategories
        .filter((each) => each.clothing_category_id === clothing_category_id)
        .filter((each) => each.is_visible && each.cosmetic_visible !== false)
        .sort(byOrdering)
        .map((each) => ({
          title: each.title,
          choice: { ...everything, clothing_subcategory_ids: [each.clothing_subcategory_id] },
        }));
      return parts.length > 1
        ? { title, choice, parts: [{ title: allOf(title), choice }, ...parts] }
        : { title, choice };
    });
  return [
    { title: strings.all, choice: everything },
    ...(trends.value ? [{ title: strings.inTrend, choice: { ...everything, is_in_trend: true } }] : []),
    ...categories,
    { title: strings.sales, choice: { ...everything, is_sale: true } },
  ];
}

/** The titles of the options that the catalog is filtered by now. */
export function useChosenNames() {
  const { allFilters } = useCatalogContext();
  const { partners } = useHandbooksContext();
  const { brands } = useBrands();
  const rows = useRefineRows().flatMap((row) => [row, ...(row.parts?.slice(1) ?? [])]);
  const categories = rows.slice(1).filter(({ choice }) => isSame(choice, allFilters));
  return {
    categories: categories.map(({ title }) => title),
    stores: partners.filter((each) => allFilters.partner_ids?.includes(each.partner_id)).map(({ title }) => title),
    brands: brands.filter((each) => allFilters.brand_ids?.includes(each.brand_id)).map(({ title }) => title),
  };
}

const isSame = (one: RefineRow['choice'], other: CatalogFilters) =>
  Object.entries(one).every(([key, value]) => String(value || '') === String(other[key as keyof typeof one] || ''));
