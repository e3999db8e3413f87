import { useEffect, useMemo } from 'react';
import { currentUser, rememberUser } from '@/api/credentials';
import { useShared } from '@/state/sharedState';
import * as favorites from './favorites';
import { useMigrateBagToFavorites } from './favorites/useMigrateBagToFavorites';
import { useOutfitRemovedToast } from './favorites/useOutfitRemovedToast';

const { liked, dislikedLooks, favoritesBadge, loadFavorites, ...operations } = favorites;
const removeBadge = () => void favoritesBadge.change(() => false);

/**
 * What the user likes and dislikes, the same for all screens. The operations tell whether the backend has taken it; a
 * `LikeButton` needs none of them. A card among many reads `useIsFavorite`, so that a like redraws that card alone.
 */
export function useFavoritesContext() {
  const { clothes, looks } = useShared(liked);
  const disliked = useShared(dislikedLooks);
  const isBadgeOn = useShared(favoritesBadge) === true;
  const dislikeLook = useDislikeLook();
  useLoadFavorites();
  useMigrateBagToFavorites();

  return {
    ...operations,
    dislikeLook,
    removeBadge,
    isBadgeOn,
    haveFavoriteClothes: clothes.size > 0,
    haveFavoriteOutfits: looks.size > 0,
    favoriteClothesIds: clothes,
    favoriteLooksIds: looks,
    dislikedLooksIds: useMemo(() => new Set(disliked), [disliked]),
  };
}

/** Gives the operation that hides an outfit and says so once the backend has taken it, unless told to be quiet about that. */
export function useDislikeLook() {
  const { showToast } = useOutfitRemovedToast();
  return async function dislikeLook(lookId: number, fromScreen?: string, isQuiet = false) {
    const isSameUser = rememberUser();
    const isTaken = await operations.dislikeLook(lookId, fromScreen);
    if (isTaken && !isQuiet && isSameUser()) showToast();
  };
}

export function useIsFavorite(kind: 'clothes' | 'looks', id: number) {
  useLoadFavorites();
  return useShared(liked, (all) => all[kind].has(id));
}

function useLoadFavorites() {
  const user = useShared(currentUser);
  useEffect(() => loadFavorites(), [user]);
}
