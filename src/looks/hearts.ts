import { rememberUser, thisUser } from '@/api/credentials';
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
/** What the user wants since their last press, and the last call for it. */
type Press = { isLiked: boolean; call?: Promise<unknown> };

/** Milliseconds without a further press after which the backend hears of it. */
const restMs = 1000;

/** Presses that the backend hasn't taken yet. Every heart of the same thing shows them at once. */
export const presses = sharedState<ReadonlyMap<string, Press>>(new Map());
export const keyOf = ({ itemId, isOutfit }: Liked) => `${isOutfit ? 'look' : 'item'} ${itemId}`;

/** Turns the heart at once. One call follows, for what the last press wants, whatever the user has closed by then. */
export function pressHeart(thing: Liked, isLiked: boolean) {
  const key = keyOf(thing);
  const press: Press = { isLiked, call: presses.get().get(key)?.call };
  presses.set((now) => new Map(now).set(key, press));
  const isLast = () => presses.get().get(key) === press;

  afterwards(async () => {
    if (!isLast()) return;
    const isSameUser = rememberUser();
    press.call = save(thing, isLiked, press.call);
    const isTaken = await press.call;
    if (!isTaken && isSameUser()) showError(strings.somethingWentWrong);
    if (isLast()) presses.set((now) => new Map([...now].filter(([one]) => one !== key)));
  }, restMs);
}

async function save({ itemId, isOutfit }: Liked, isLiked: boolean, callBefore?: Promise<unknown>) {
  const user = thisUser();
  await callBefore; // on a slow line the older call could arrive last
  if (!user.isHere()) return false;
  const kind = isOutfit ? outfit : item;
  const [event, keep] = isLiked ? kind.like : kind.unlike;
  KivAnalytics.sendEvent(event, { fromScreen: navigationRef.getCurrentRoute()?.name });
  return keep(itemId, user);
}

const outfit = {
  like: [AnalyticsEventsEnum.likeOutfit, addLookToFavorites],
  unlike: [AnalyticsEventsEnum.removeLikeOutfit, removeLookFromFavorites],
} as const;
const item = {
  like: [AnalyticsEventsEnum.likeClothesItem, addClothesItemToFavorites],
  unlike: [AnalyticsEventsEnum.removeLikeClothesItem, removeClothesItemFromFavorites],
} as const;
