import type { User } from '@/api/api';
import { deleteFavoriteClothesItem, postClothesItemToFavorites } from '@/api/catalogAPI';
import { credentials, thisUser } from '@/api/credentials';
import { latest } from '@/api/latest';
import { deleteFavoriteLook, getAllLikedItemsIds, patchDislikeLook, postLooksToFavorites } from '@/api/looksAPI';
import { lateArrivals } from '@/api/outbox';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { sharedState, whenUserChanges } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { userTimer } from '@/state/userTimer';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

type Ids = ReadonlySet<number>;

/** Stands for what they like until the backend has told it. */
export const notKnown: Ids = new Set();
/** What the user likes, as the backend knows it. */
export const liked = sharedState({ clothes: notKnown, looks: notKnown });
/** The items that the user likes. Undefined until the backend has told. */
export const knownClothes = ({ clothes }: { clothes: Ids }) => (clothes === notKnown ? undefined : clothes);
/** Outfits that no list shows any more. The backend takes a dislike and never names one. */
export const dislikedLooks = storedState<number[]>('cachedDislikedOutfitsIds');
/** Marks the hearts in headers until the user has seen the newest favorites. */
export const favoritesBadge = storedState<boolean>('isFavoritesBadgeOn');

const question = latest();
const nextTry = userTimer();
const retryMs = 10_000;
let askedFor: string | undefined;
whenUserChanges(() => {
  askedFor = undefined;
});
lateArrivals.subscribe(() => askedFor && void refreshFavorites());

/** Asks for the liked ones unless they were asked for this user already. */
export function loadFavorites() {
  if (!credentials.userId || askedFor === credentials.userId) return;
  askedFor = credentials.userId;
  void refreshFavorites();
}

export async function refreshFavorites() {
  const turn = question.start();
  const before = liked.get();
  const reply = await getAllLikedItemsIds(turn.signal);
  if (!turn.isCurrent()) return;
  if (reply && liked.get() !== before) return refreshFavorites(); // the answer may not know of the newest like yet
  if (!reply) {
    askedFor = undefined;
    nextTry.start(loadFavorites, retryMs); // unless the next screen with hearts has asked by then
  }
  liked.set((now) => ({
    clothes: idsIn(reply?.liked_clothing_item_ids) ?? now.clothes,
    looks: idsIn(reply?.liked_look_ids) ?? now.looks,
  }));
}

const idsIn = (list: unknown) => (Array.isArray(list) ? new Set<number>(list) : undefined);

/** Each of these tells whether the backend has taken it. */
export const addLookToFavorites = (id: number, user: User) => like('looks', id, user, postLooksToFavorites);
export const addClothesItemToFavorites = (id: number, user: User) =>
  like('clothes', id, user, postClothesItemToFavorites);
export const removeLookFromFavorites = (id: number, user: User) => unlike('looks', id, user, deleteFavoriteLook);
export const removeClothesItemFromFavorites = (id: number, user: User) =>
  unlike('clothes', id, user, deleteFavoriteClothesItem);

type Kind = 'clothes' | 'looks';
type Send<Reply> = (thing: { id: number }, user: User) => Promise<Reply>;

async function like(kind: Kind, id: number, user: User, send: Send<unknown>) {
  const isTaken = Boolean(await send({ id }, user));
  if (isTaken && user.isHere()) {
    liked.set((now) => ({ ...now, [kind]: new Set(now[kind]).add(id) }));
    void favoritesBadge.change(() => true);
  }
  return isTaken;
}

async function unlike(kind: Kind, id: number, user: User, send: Send<boolean>) {
  const isTaken = await send({ id }, user);
  if (isTaken && user.isHere()) {
    liked.set((now) => ({ ...now, [kind]: new Set([...now[kind]].filter((one) => one !== id)) }));
  }
  return isTaken;
}

/** Takes the outfit out of all lists at once, and puts it back when the backend doesn't take the dislike. */
export async function dislikeLook(id: number, fromScreen?: string) {
  const user = thisUser();
  const others = (ids: number[] | null) => (ids ?? []).filter((one) => one !== id);
  const hiding = dislikedLooks.change((ids) => [...others(ids), id]);
  const isTaken = (await patchDislikeLook(id, user)) !== null;
  KivAnalytics.sendEvent(AnalyticsEventsEnum.dislikeOutfit, { fromScreen });
  await hiding;
  if (!isTaken && user.isHere()) {
    await dislikedLooks.change(others);
    showError(strings.somethingWentWrong);
  }
  return isTaken;
}
