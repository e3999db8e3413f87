import type { CatalogFilters } from '@/api/catalogAPI';
import type { ClothingItem } from '@/api/records';
import type { Registry } from '@/navigation/registry';
import type { CatalogDataType, CatalogType } from '@/state/enums';
import type { PartnerCoupon } from './promo/coupons';

export type ClothingCardParams = {
  clothingItem: ClothingItem;
  /**
   * Whether the item is in the user's closet, as the pressed card knows it, and the function that updates that card.
   */
  inWardrobe?: boolean;
  setInWardrobe?: (inWardrobe: boolean) => void;
  catalogType?: CatalogType;
  fromScreen?: string;
  /** Precedes the names of this screen's events. */
  eventPrefix?: string;
};

/** A garment of the user, an item of a shop, or both if the garment was made from the item. */
export type MatchedGarment = { image_id?: number; clothing_item_id?: number };
export type MatchFromWardrobeHorizontalParams = MatchedGarment & { imageUrl: string };

export type CatalogListParams = {
  /** By default "CATALOG". */
  title?: string;
  /** By default `basic`. */
  catalogType?: CatalogType;
  /** The list's own filters. They override the user's. */
  filtersForExactCatalogType?: CatalogFilters;
  /** "#RRGGBB". Shown in the header instead of the favorites. */
  selectedColor?: string;
  /** Merged into the catalog's filters when the screen closes. */
  filtersToReset?: CatalogFilters;
  /** The list follows the user's style formula while the catalog's switch is on. */
  dependsOnStyleFormula?: boolean;
  fromScreen?: string;
};

/** One entry of the catalog's categories: All, New Arrivals, a category or a subcategory. */
export type CatalogTile = {
  /** Names the entry, independent of the language. */
  key?: string;
  title: string;
  /** Entries are sorted by this number. */
  ordering: number;
  clothing_category_id?: number;
  clothing_subcategory_ids?: number[];
  type?: CatalogDataType;
  look_gen_available?: boolean;
  /** Opens the entry's list, or its subcategories. `catalogType` is the kind of the list, if not the usual one. */
  onPress: (catalogType?: CatalogType) => void;
};

export type SubcatCategoriesParams = {
  title: string;
  /** A heading above the entries. */
  heading?: string;
  data: CatalogTile[];
  /** The kind of the lists that open from here, if not the usual one. */
  catalogType?: CatalogType;
};

/** `catalogV3`: opened from the newer catalog, where a choice takes effect at once. */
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
