import type { GetLooks } from './useFetchLooks';
import type { ClothingItem, Look, UserClothingItem } from '@/api/records';
import type { LooksQuery } from '@/api/looksAPI';
import type { Registry } from '@/navigation/registry';
import type { LooksFilters } from '@/state/enums';

export type LookViewParams = {
  look: Look;
  title?: string;
  /** Hears of the outfit after each change, for who keeps outfits elsewhere: cards and lists show it by themselves. */
  setLookItem?: (look: Look) => void;
  /** Stands before the names of the screen's events. */
  eventPrefix?: string;
  /** The outfit can't be changed here. */
  hideEdit?: boolean;
  /** The items of the outfit are only looked at. */
  disablePress?: boolean;
};

export type SubscriptionLooksParams = {
  /** Chosen when the screen opens; "all" unless given. */
  filter?: LooksFilters;
  /** The route that the user came from, or "linking"; for analytics. */
  fromScreen?: string;
  filtersBarDisabled?: boolean;
  hideFilters?: boolean;
  /** Narrows the list down in any case. */
  looksFilters?: LooksQuery;
  /** Only what the user likes. */
  onlyLiked?: boolean;
  getLooks?: GetLooks;
  /** The occasion that is chosen when the screen opens: the first of these. */
  forceFiltersToPass?: { look_style_id: number }[];
};

export type OutfitsFiltersParams = {
  /** What the list shows beside the occasions. */
  query: LooksQuery;
  /** Ids of the occasions; none = all. */
  chosen: readonly number[];
  onChoose: (ids: readonly number[]) => void;
};

export type RecommendationsParams = {
  /** The garment to make outfits with. */
  item?: ClothingItem | UserClothingItem;
  /** It hangs in the user's own wardrobe. */
  itemFromPersonalWardrobe?: boolean;
  /** A photo to make outfits from, or of whose colors. */
  imageUri?: string;
  isColor?: boolean;
  ml_category_group_id?: number;
  /** What the new outfits name as their origin. */
  customOrigin?: string;
  title?: string;
  /** Shows a button to go on. */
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
