import type { CatalogFilters } from '@/api/catalogAPI';
import type { ClothingItem } from '@/api/records';
import type { Registry } from '@/navigation/registry';
import type { CatalogDataType, CatalogType } from '@/state/enums';
import type { PartnerCoupon } from './promo/coupons';

export type ClothingCardParams = {
  clothingItem: ClothingItem;
  /** Whether the user has the item in the closet, as the card that was pressed knows it, and how that card hears more. */
  inWardrobe?: boolean;
  setInWardrobe?: (inWardrobe: boolean) => void;
  catalogType?: CatalogType;
  fromScreen?: string;
  /** Stands before the names of this screen's events. */
  eventPrefix?: string;
};

/** A garment of the user, an item of a shop, or both for one that was made from the other. */
export type MatchedGarment = { image_id?: number; clothing_item_id?: number };
export type MatchFromWardrobeHorizontalParams = MatchedGarment & { imageUrl: string };

export type CatalogListParams = {
  /** "CATALOG" unless given. */
  title?: string;
  /** `basic` unless given. */
  catalogType?: CatalogType;
  /** What this list shows in any case. */
  filtersForExactCatalogType?: CatalogFilters;
  /** "#RRGGBB": shown in the header in place of the favorites. */
  selectedColor?: string;
  /** Laid over the catalog's filters when the screen closes. */
  filtersToReset?: CatalogFilters;
  /** The list follows the user's style formula while the catalog's switch is on. */
  dependsOnStyleFormula?: boolean;
  fromScreen?: string;
};

/** One entry of the catalog's categories: All, New Arrivals, a category or a subcategory. */
export type CatalogTile = {
  /** Of a category: what it is, in any language. */
  key?: string;
  title: string;
  /** Entries stand in ascending order. */
  ordering: number;
  clothing_category_id?: number;
  clothing_subcategory_ids?: number[];
  type?: CatalogDataType;
  look_gen_available?: boolean;
  /** Opens its list, or its subcategories. The kind is that of the list to open, where not the usual one. */
  onPress: (catalogType?: CatalogType) => void;
};

export type SubcatCategoriesParams = {
  title: string;
  /** Above the entries. */
  heading?: string;
  data: CatalogTile[];
  /** The kind of the lists that open from here, where not the usual one. */
  catalogType?: CatalogType;
};

/** `catalogV3`: opened from the newer catalog, where a choice counts at once. */
export type ShopsFilterParams = { catalogV3?: true } | undefined;

export type CatalogParams = {
  catalogMain: CatalogListParams | undefined;
  newCatalogInit: CatalogListParams | undefined;
  catCategories: { title: string; data: CatalogTile[] };
  subcatCategories: SubcatCategoriesParams;
  newCatalogFlatList: CatalogListParams | undefined;
  catalogFilters: undefined;
  brandsFilter: ShopsFilterParams;
  partnersFilter: ShopsFilterParams;
  clothingCard: ClothingCardParams;
  matchFromWardrobe: MatchedGarment;
  matchFromWardrobeHorizontal: MatchFromWardrobeHorizontalParams;
  searchScreen: undefined;
  ageFilter: undefined;
  catalogSettings: { hideCloseButton?: boolean } | undefined;
  shopByStoreVertical: undefined;
  figureView: { title: string; figure_problem_solution_id: number };
  refine: undefined;
  refineCategoriesScreen: undefined;
  promo: undefined;
  promoNew: { promocodes: PartnerCoupon[]; fromScreen?: string };
  coupons: { title: string; partner_id: number };
};

export const catalogScreens: Registry<CatalogParams> = {
  catalogMain: { load: () => import('./home/CatalogMainScreen') },
  newCatalogInit: { load: () => import('./home/CatalogMainScreen') },
  catCategories: { load: () => import('./categories/CategoriesScreen') },
  subcatCategories: { load: () => import('./categories/SubcategoriesScreen') },
  newCatalogFlatList: { load: () => import('./list/CatalogListScreen') },
  catalogFilters: { load: () => import('./filters/FiltersScreen') },
  brandsFilter: { load: () => import('./filters/BrandsFilter') },
  partnersFilter: { load: () => import('./filters/PartnersFilter') },
  clothingCard: { load: () => import('./item/ClothingCardScreen') },
  matchFromWardrobe: { load: () => import('./matches/MatchesItemsFromWardrobeScreen') },
  matchFromWardrobeHorizontal: { load: () => import('./matches/MatchesItemsFromWardrobeHorizontalScreen') },
  searchScreen: { load: () => import('./search/SearchScreen') },
  ageFilter: { load: () => import('./older/AgeFilter') },
  catalogSettings: { load: () => import('./older/CatalogSettingsScreen') },
  shopByStoreVertical: { load: () => import('./older/ShopByStoreVertical') },
  figureView: { load: () => import('./older/FigureScreen') },
  refine: { load: () => import('./grid/RefineScreen') },
  refineCategoriesScreen: { load: () => import('./grid/RefineCategoriesScreen') },
  promo: { load: () => import('./promo/PromoCodesScreen') },
  promoNew: { load: () => import('./promo/PromoCodesScreenNew') },
  coupons: { load: () => import('./promo/CouponsScreen') },
};
