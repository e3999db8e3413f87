import type { User } from '@/api/api';
import { deleteFavoriteClothesItem, postClothesItemToFavorites } from '@/api/catalogAPI';
import { credentials, thisUser } from '@/api/credentials';
import { latest } from '@/api/latest';
import { patchDislikeLook } from '@/api/likes';
import { deleteFavoriteLook, getAllLikedItemsIds, postLooksToFavorites } from '@/api/looksAPI';
import { lateArrivals } from '@/api/outbox';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { sharedState, whenUserChanges } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { userTimer } from '@/state/userTimer';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

type Ids = ReadonlySet<number>;

/** Stands for the user's favorites until the backend has sent them. */
export const notKnown: Ids = new Set();
/** The user's favorites, as the backend knows them. */
export const liked = sharedState({ clothes: notKnown, looks: notKnown });
/** The ids of favorite items. Undefined until the backend has sent them. */
export const knownClothes = ({ clothes }: { clothes: Ids }) => (clothes === notKnown ? undefined : clothes);
/** Outfits hidden from all lists. They are stored here, because the backend accepts dislikes but never lists them. */
export const dislikedLooks = storedState<number[]>('cachedDislikedOutfitsIds');
/** Whether the hearts in headers have a dot: set until the user has seen the newest favorites. */
export const favoritesBadge = storedState<boolean>('isFavoritesBadgeOn');

const question = latest();
const nextTry = userTimer();
const retryMs = 10_000;
let askedFor: string | undefined;
whenUserChanges(() => {
  askedFor = undefined;
});
lateArrivals.subscribe(() => askedFor && void refreshFavorites());

/** Requests the favorites, unless they were requested for this user already. */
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
  if (reply && liked.get() !== before) return refreshFavorites(); // the reply may lack the newest like
  if (!reply) {
    askedFor = undefined;
    nextTry.start(loadFavorites, retryMs); // unless another screen with hearts has requested them by then
  }
  liked.set((now) => ({
    clothes: idsIn(reply?.liked_clothing_item_ids) ?? now.clothes,
    looks: idsIn(reply?.liked_look_ids) ?? now.looks,
  }));
}

const idsIn = (list: unknown) => (Array.isArray(list) ? new Set<number>(list) : undefined);

/** Each of these resolves to true if the backend has saved the change. */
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

/** Hides the outfit from all lists at once, and shows it again if the backend can't save the dislike. */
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
