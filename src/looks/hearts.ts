import { thisUser } from '@/api/credentials';
import { restMs } from '@/api/likes';
import { afterwards } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { navigationRef } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { sharedState } from '@/state/sharedState';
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
/** What the user wants since their last press. */
type Press = { isLiked: boolean };

/** Presses that the backend hasn't taken yet. Every heart of the same thing shows them at once. */
export const presses = sharedState<ReadonlyMap<string, Press>>(new Map());
export const keyOf = ({ itemId, isOutfit }: Liked) => `${isOutfit ? 'look' : 'item'} ${itemId}`;

/** Turns the heart at once. The backend hears what the last press wants; if it refuses that, the heart turns back. */
export async function pressHeart(thing: Liked, isLiked: boolean) {
  const key = keyOf(thing);
  const press: Press = { isLiked };
  presses.set((now) => new Map(now).set(key, press));
  const isLast = () => presses.get().get(key) === press;
  const kind = thing.isOutfit ? outfit : item;
  const [event, keep] = isLiked ? kind.like : kind.unlike;

  afterwards(() => {
    if (isLast()) KivAnalytics.sendEvent(event, { fromScreen: navigationRef.getCurrentRoute()?.name });
  }, restMs);
  const isTaken = await keep(thing.itemId, thisUser());
  if (!isLast()) return; // pressed again, or the user has changed
  if (!isTaken) showError(strings.somethingWentWrong);
  presses.set((now) => new Map([...now].filter(([one]) => one !== key)));
}

const outfit = {
  like: [AnalyticsEventsEnum.likeOutfit, addLookToFavorites],
  unlike: [AnalyticsEventsEnum.removeLikeOutfit, removeLookFromFavorites],
} as const;
const item = {
  like: [AnalyticsEventsEnum.likeClothesItem, addClothesItemToFavorites],
  unlike: [AnalyticsEventsEnum.removeLikeClothesItem, removeClothesItemFromFavorites],
} as const;
