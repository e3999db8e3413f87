import { useFavoritesContext } from '@/looks/useFavoritesContext';
import { useAskToRate } from '@/profile/useAskToRate';
import { useExperiments } from '@/state/experiments';
import { matchCount } from '@/state/ratingMarks';
import { useShared } from '@/state/sharedState';
import { useIsOverlayShown } from '@/styleformula/useStyleFormulaOverlay';
import { useWardrobeStat } from '@/wardrobe/stat';

/** Who has found enough that suits them, keeps garments, or likes outfits or clothes is asked to rate the app. */
export function useAskToRateAtHome() {
  const enough = useExperiments().newAskRateModal.value ? 1 : 2;
  const { favoriteLooksIds, favoriteClothesIds } = useFavoritesContext();
  const { allItemsCount } = useWardrobeStat();
  const counts = [useShared(matchCount) ?? 0, allItemsCount, favoriteLooksIds.size, favoriteClothesIds.size];
  const isCovered = useIsOverlayShown();
  useAskToRate(counts.some((count) => count >= enough) && !isCovered);
}
