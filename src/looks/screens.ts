import type { LooksQuery } from '@/api/looksAPI';
import type { ClothingItem, Look, UserClothingItem } from '@/api/records';
import type { Registry } from '@/navigation/registry';
import type { LooksFilters } from '@/state/enums';
import type { GetLooks } from './useFetchLooks';

export type LookViewParams = {
  look: Look;
  title?: string;
  /**
   * Called with the outfit after each change, for callers that store outfits themselves. Cards and lists update on
   * their own.
   */
  setLookItem?: (look: Look) => void;
  /** Precedes the names of the screen's events. */
  eventPrefix?: string;
  /** The outfit can't be changed here. */
  hideEdit?: boolean;
  /** The items of the outfit can't be pressed. */
  disablePress?: boolean;
};

export type SubscriptionLooksParams = {
  /** The filter that is chosen when the screen opens. By default "all". */
  filter?: LooksFilters;
  /** The route that the user came from, or "linking"; for analytics. */
  fromScreen?: string;
  filtersBarDisabled?: boolean;
  hideFilters?: boolean;
  /** Filters that the user can't change. */
  looksFilters?: LooksQuery;
  /** Shows only the user's favorites. */
  onlyLiked?: boolean;
  getLooks?: GetLooks;
  /** The first of these is the occasion that is chosen when the screen opens. */
  forceFiltersToPass?: { look_style_id: number }[];
};

export type OutfitsFiltersParams = {
  /** The other filters of the list, besides the occasions. */
  query: LooksQuery;
  /** Ids of the chosen occasions. An empty list means all. */
  chosen: readonly number[];
  onChoose: (ids: readonly number[]) => void;
};

export type RecommendationsParams = {
  /** The garment to make outfits with. */
  item?: ClothingItem | UserClothingItem;
  /** The garment is in the user's own closet. */
  itemFromPersonalWardrobe?: boolean;
  /** The photo to make outfits from. With `isColor`, they are made from its colors. */
  imageUri?: string;
  isColor?: boolean;
  ml_category_group_id?: number;
  /** The origin that the new outfits get. */
  customOrigin?: string;
  title?: string;
  /** Shows a button that leads on. */
  showButton?: boolean;
  buttonHandler?: () => void;
  /** The screen is a step of the style course. */
  isStyleCourse?: boolean;
};

export type FavoritesParams = { fromWhichScreenCame?: string } | undefined;

export type WardrobeCatalogLooksParams = { onContinue: () => void };

export type OnboardingLooksParams = {
  looksFilter: LooksFilters;
  onPress: () => void;
  fromScreen?: string;
};

export type LooksParams = {
  lookView: LookViewParams;
  subscriptionLooks: SubscriptionLooksParams | undefined;
  outfitsFilters: OutfitsFiltersParams;
  favorites: FavoritesParams;
  recommendationsView: RecommendationsParams;
  wardrobeCatalogLooks: WardrobeCatalogLooksParams;
  onboardingLooks: OnboardingLooksParams;
};

export const looksScreens: Registry<LooksParams> = {
  lookView: { load: () => import('./look/LookScreen') },
  subscriptionLooks: { load: () => import('./list/SubscriptionLooksScreen') },
  wardrobeCatalogLooks: { load: () => import('./onboarding/WardrobeCatalogLooksScreen') },
  onboardingLooks: { load: () => import('./onboarding/OnboardingLooksScreen') },
  recommendationsView: { load: () => import('./generated/RecommendationsScreen') },
  favorites: { load: () => import('./favorites/FavoritesScreen') },
  outfitsFilters: { load: () => import('./list/SubscriptionLooksFilterScreen') },
};
