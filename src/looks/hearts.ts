import { thisUser } from '@/api/credentials';
import { itemPath, lookPath, restMs, wantedLike } from '@/api/likes';
import { unsent } from '@/api/outbox';
import { afterwards } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { navigationRef } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { useShared, whenUserChanges } from '@/state/sharedState';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import {
  addClothesItemToFavorites,
  addLookToFavorites,
  removeClothesItemFromFavorites,
  removeLookFromFavorites,
} from './favorites';

/** What a heart belongs to: an outfit or an item of a shop. */
export type Liked = { itemId: number; isOutfit?: boolean };
const pathOf = ({ itemId, isOutfit }: Liked) => (isOutfit ? lookPath(itemId) : itemPath(itemId));

/** The last press on each heart. */
const presses = new Map<string, object>();
whenUserChanges(() => presses.clear());

/**
 * Whether a heart is on. A press shows at once on all hearts of the same thing, also after a restart. `isKnown` is the
 * backend's value.
 */
export const useIsLiked = (thing: Liked, isKnown: boolean): boolean =>
  useShared(unsent, (changes) => wantedLike(pathOf(thing), changes)) ?? isKnown;

/**
 * Changes the heart at once. Only the state after the last press is sent; if the backend refuses it, the heart changes
 * back.
 */
export async function pressHeart(thing: Liked, isLiked: boolean) {
  const path = pathOf(thing);
  const press = {};
  presses.set(path, press);
  const isLast = () => presses.get(path) === press;
  const kind = thing.isOutfit ? outfit : item;
  const [event, keep] = isLiked ? kind.like : kind.unlike;

  afterwards(() => {
    if (isLast()) KivAnalytics.sendEvent(event, { fromScreen: navigationRef.getCurrentRoute()?.name });
  }, restMs);
  const isTaken = await keep(thing.itemId, thisUser());
  // otherwise a newer press counts, or the user has changed
  if (!isTaken && isLast()) showError(strings.somethingWentWrong);
}

const outfit = {
  like: [AnalyticsEventsEnum.likeOutfit, addLookToFavorites],
  unlike: [AnalyticsEventsEnum.removeLikeOutfit, removeLookFromFavorites],
} as const;
const item = {
  like: [AnalyticsEventsEnum.likeClothesItem, addClothesItemToFavorites],
  unlike: [AnalyticsEventsEnum.removeLikeClothesItem, removeClothesItemFromFavorites],
} as const;
