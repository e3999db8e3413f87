import type { CatalogFilters } from '@/api/catalogAPI';
import { CatalogType } from '@/state/enums';

/** Whether a filter has an effect. An empty list has none. */
export const isSet = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

/** The user's current choices, which all lists of the catalog share. */
export type Common = {
  allFilters: CatalogFilters;
  /** At least one of the four parts of the user's style formula is on. */
  isStyleFormulaActive: boolean;
  /** The catalog's own switch for the style formula. */
  styleFormulaSwitcher: boolean;
  /** Show only items that go with the user's garments. */
  wardrobe: boolean;
};

const gender = ({ allFilters }: Common) => ({ gender: allFilters.gender });
const person = ({ allFilters: { gender, age, price_tiers, plus_size } }: Common) => ({
  gender,
  age,
  price_tiers,
  plus_size,
});
const all = ({ allFilters }: Common) => allFilters;
const isFollowed = ({ isStyleFormulaActive, styleFormulaSwitcher }: Common) =>
  isStyleFormulaActive && styleFormulaSwitcher;
const suited = (common: Common) => ({
  ...common.allFilters,
  use_style_formula: isFollowed(common),
  wardrobe_match: common.wardrobe,
});

/** Which of the filters that the user has chosen for the catalog apply to each kind of list. */
const takenOver: Record<CatalogType, (common: Common) => CatalogFilters> = {
  [CatalogType.guidedCamera]: gender,
  [CatalogType.basic]: suited,
  [CatalogType.basicV2]: suited,
  [CatalogType.default]: gender,
  [CatalogType.miniCatalogColorType]: person,
  [CatalogType.miniCatalogArcheType]: person,
  [CatalogType.colortypeService]: gender,
  [CatalogType.archetypeService]: gender,
  [CatalogType.figureTypeService]: gender,
  [CatalogType.personalStyleMyShop]: suited,
  [CatalogType.personalStyleMyOutfitsColorInspiration]: gender,
  [CatalogType.willItSuitMe]: (common) => ({ ...all(common), look_gen_available: true, is_liked: false }),
  [CatalogType.getInspired]: all,
  [CatalogType.minCatalogFigureProblem]: person,
  [CatalogType.favorites]: () => ({ is_liked: true }),
  [CatalogType.similarItem]: (common) => ({
    ...gender(common),
    use_style_formula: common.isStyleFormulaActive,
    wardrobe_match: common.wardrobe,
  }),
  [CatalogType.wardrobeItem]: (common) => ({ ...all(common), is_liked: true }),
  [CatalogType.cosmeticsByColortype]: (common) => ({
    ...all(common),
    use_style_formula: isFollowed(common),
    partner_ids: null,
    age: null,
  }),
  [CatalogType.dezovUrHorizontal]: gender,
  [CatalogType.lookItemReplace]: suited,
  [CatalogType.basicHorizontal]: suited,
  [CatalogType.linkingCatalog]: suited,
  [CatalogType.addToWardrobe]: (common) => ({ ...suited(common), is_liked: false, look_gen_available: true }),
  [CatalogType.betterChoice]: gender,
  [CatalogType.search]: gender,
  [CatalogType.trendyLooks]: suited,
};

/** Whether a list shows one category, or a part of one. */
export const isAboutCategory = (own: CatalogFilters) =>
  isSet(own.clothing_category_id) || isSet(own.clothing_subcategory_ids);

/**
 * The filters that a list sends to the backend. The list's own filters override the user's: null removes a filter that
 * the user has chosen, undefined changes nothing. The category chosen in the newer catalog only applies to its grid,
 * which passes it as a filter of its own: other lists don't show that they are limited to a category.
 */
export function filtersFor(catalogType: CatalogType, own: CatalogFilters, common: Common): CatalogFilters {
  const {
    clothing_category_id: _category,
    clothing_subcategory_ids: _parts,
    is_sale: _sale,
    is_in_trend: _trend,
    ...general
  } = takenOver[catalogType](common);
  const named = Object.fromEntries(Object.entries(own).filter(([, value]) => value !== undefined));
  // the backend takes these two from the profile
  const { price_tiers: _tiers, plus_size: _size, ...filters } = { ...general, ...named };
  return isBroad(general) ? { ...filters, catalog_item_group_size: 4 } : filters;
}

/** Whether nothing narrows the list much. Such long lists show only a few colors of the same item. */
const isBroad = (filters: CatalogFilters) =>
  Object.entries(filters).every(([key, value]) => !isSet(value) || ['gender', 'price_tiers', 'age'].includes(key));
