import type { CatalogFilters } from '@/api/catalogAPI';
import { CatalogType } from '@/state/enums';
import { type Common, filtersFor } from './kinds';

const chosen = { gender: 'FEMALE', brand_ids: [7], price_tiers: [1], plus_size: true, age: 30 } as const;
/** Few colors of the same item. */
const few = { catalog_item_group_size: 4 };
const common = { isStyleFormulaActive: true, styleFormulaSwitcher: true, wardrobe: false };

test.each<[kind: keyof typeof CatalogType, own: CatalogFilters, chosen: object, state: Partial<Common>, sent: object]>([
  ['favorites', {}, chosen, {}, { is_liked: true }],
  [
    'basic',
    {},
    chosen,
    {},
    { gender: 'FEMALE', brand_ids: [7], age: 30, use_style_formula: true, wardrobe_match: false },
  ],
  ['basic', {}, {}, { isStyleFormulaActive: false }, { use_style_formula: false, wardrobe_match: false, ...few }],
  ['similarItem', {}, {}, { styleFormulaSwitcher: false }, { use_style_formula: true, wardrobe_match: false }],
  ['miniCatalogColorType', {}, chosen, {}, { gender: 'FEMALE', age: 30 }],
  ['search', { search_text: 'coat' }, chosen, {}, { gender: 'FEMALE', search_text: 'coat', ...few }],
  ['getInspired', { brand_ids: [3] }, { brand_ids: [7] }, {}, { brand_ids: [3] }],
  ['getInspired', { brand_ids: undefined }, { brand_ids: [7] }, {}, { brand_ids: [7] }],
  [
    'getInspired',
    { clothing_category_id: 3 },
    { clothing_subcategory_ids: [33], age: 30 },
    {},
    { clothing_category_id: 3, age: 30, ...few },
  ],
  // the category and the sale chosen in the newer catalog don't affect the other lists
  ['getInspired', {}, { clothing_category_id: 3, is_sale: true, brand_ids: [7] }, {}, { brand_ids: [7] }],
  ['getInspired', { brand_ids: null }, { brand_ids: [7] }, {}, { brand_ids: null }],
])('a list of the kind %s with %j of its own', (kind, own, allFilters, state, sent) => {
  expect(filtersFor(CatalogType[kind], own, { ...common, ...state, allFilters })).toEqual(sent);
});
