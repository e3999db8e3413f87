import { useEffect, useMemo } from 'react';
import { currentUser } from '@/api/credentials';
import { useShared } from '@/state/sharedState';
import * as favorites from './favorites';
import { useMigrateBagToFavorites } from './favorites/useMigrateBagToFavorites';
import { useOutfitRemovedToast } from './favorites/useOutfitRemovedToast';

const { liked, dislikedLooks, favoritesBadge, loadFavorites, ...operations } = favorites;
const removeBadge = () => void favoritesBadge.change(() => false);

/**
 * The user's likes and dislikes, the same for all screens. The functions resolve to true if the backend has saved the
 * change; a `LikeButton` needs none of them. In a list, cards use `useIsFavorite`, so that a like only renders one
 * card again.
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

/**
 * Returns a function that hides an outfit from all lists and, unless `isQuiet` is set, says so at once. The dislike is
 * sent as soon as there is a connection.
 */
export function useDislikeLook() {
  const { showToast } = useOutfitRemovedToast();
  return function dislikeLook(lookId: number, fromScreen?: string, isQuiet = false) {
    if (!isQuiet) showToast();
    return operations.dislikeLook(lookId, fromScreen);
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
