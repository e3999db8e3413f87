import { useFavoritesContext } from '@/looks/useFavoritesContext';
import { useAskToRate } from '@/profile/useAskToRate';
import { useExperiments } from '@/state/experiments';
import { matchCount } from '@/state/ratingMarks';
import { useShared } from '@/state/sharedState';
import { useIsOverlayShown } from '@/styleformula/useStyleFormulaOverlay';
import { useWardrobeStat } from '@/wardrobe/stat';

/** Asks users to rate the app once they have enough matches, garments, favorite outfits or favorite clothes. */
export function useAskToRateAtHome() {
  const enough = useExperiments().newAskRateModal.value ? 1 : 2;
  const { favoriteLooksIds, favoriteClothesIds } = useFavoritesContext();
  const { allItemsCount } = useWardrobeStat();
  const counts = [useShared(matchCount) ?? 0, allItemsCount, favoriteLooksIds.size, favoriteClothesIds.size];
  const isCovered = useIsOverlayShown();
  useAskToRate(counts.some((count) => count >= enough) && !isCovered);
}
