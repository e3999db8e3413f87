import { useAccountContext } from '@/api/AccountProvider';
import type { CatalogFilters } from '@/api/catalogAPI';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { CatalogType } from '@/state/enums';
import { useExperiments } from '@/state/experiments';
import { getCategoriesData, getSpecialTiles, getSubcategoriesData, sorted } from './categories/tiles';

/**
 * The entries by which the user can browse the catalog: the categories, and the subcategories of all of them. The
 * filters in `own` apply to every list that opens from there. If `own` names a category or subcategories, there are
 * only entries for those.
 */
export function useCatalogData(catalogType: CatalogType = CatalogType.basic, own: CatalogFilters = {}) {
  const { clothing_category_id, clothing_subcategory_ids, ...filters } = own;
  const { gender } = useAccountContext();
  const { clothingCategories, clothingSubcategories } = useHandbooksContext();
  const { trends } = useExperiments();

  const subcategories = clothingSubcategories.filter(
    (each) =>
      (each.is_visible ? each.cosmetic_visible !== false : each.cosmetic_visible) &&
      (!clothing_subcategory_ids || clothing_subcategory_ids.includes(each.clothing_subcategory_id)) &&
      (!clothing_category_id || clothing_category_id === each.clothing_category_id),
  );
  const filled = new Set(subcategories.map((each) => each.clothing_category_id));
  const categories = clothingCategories.filter(
    (each) => each.is_visible && each.gender === gender && filled.has(each.clothing_category_id),
  );
  const shown = new Set(categories.map((each) => each.clothing_category_id));
  const given = {
    catalogType,
    filters,
    categories,
    subcategories: subcategories.filter((each) => shown.has(each.clothing_category_id)),
    isPart: Boolean(clothing_subcategory_ids),
  };
  return {
    categories: sorted([...getCategoriesData(given, { withTrend: trends.value }), ...getSpecialTiles(given)]),
    subcategories: getSubcategoriesData(given),
  };
}
