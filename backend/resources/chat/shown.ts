import { catalogItem, type Garment } from '../../content/catalog';
import type { User } from '../../users';
import { type Look, looksOf } from '../looks/look';
import { type AnyGarment, garmentWith } from './clothes/picks';
import type { Message, Option } from './messages';
import type { Turn } from './turn';
import { has } from './wish/wish';

/** What the user has seen in this talk. */

/** After this many messages, the talk has moved on. */
export const recent = 16;

type Shown = Partial<Pick<Message, 'about' | 'aboutItem' | 'garmentIds' | 'itemIds' | 'lookIds'>>;

/** What a message is about, or else what it shows. */
export function garmentsOf(user: User, { about, aboutItem, garmentIds, itemIds, lookIds }: Shown) {
  const worn = looksOf(user)
    .filter(({ look_id }) => lookIds?.includes(look_id))
    .flatMap(({ items }) => items);
  return [
    ...[about, ...(garmentIds ?? []), ...worn.map(({ imageId }) => imageId)].map((id) => garmentWith(user, id)),
    ...[aboutItem, ...(itemIds ?? []), ...worn.map(({ clothingItemId }) => clothingItemId)].map((id = 0) =>
      catalogItem(id),
    ),
  ].filter((garment) => garment !== undefined);
}

/** The garments that the talk was about last, the newest message first. */
export const garmentsIn = (user: User, said: readonly Shown[], least = 1): AnyGarment[] =>
  said.map((message) => garmentsOf(user, message)).find(({ length }) => length >= least) ?? [];

/** The garments that the user has just seen, from the newest message with at least `least` of them. "It" is the first one. */
export const garmentsShown = ({ user, before }: Turn, least?: number) =>
  garmentsIn(user, before.slice(0, recent), least);

/** An outfit, or a garment. */
export type LookOrGarment = Look | AnyGarment;
export const isLook = (thing: LookOrGarment): thing is Look => 'look_id' in thing;

export const isForSale = (thing: LookOrGarment) =>
  isLook(thing) ? thing.items.some(({ clothingItemId }) => clothingItemId) : 'price' in thing;

/** What stands side by side in a message, for "the second one". */
export function rowOf(user: User, { lookIds, itemIds, garmentIds }: Message): LookOrGarment[] {
  if (lookIds) return looksOf(user).filter(({ look_id }) => lookIds.includes(look_id));
  return garmentsOf(user, { itemIds, garmentIds });
}

/** What the user has chosen so far. An outfit that is shown alone is chosen as a whole. */
export function chosenSoFar({ user, act, now, before }: Turn) {
  const newest = before.find(({ chosen, lookIds }) => chosen ?? lookIds?.length === 1);
  if (!newest) return [];
  const all = garmentsOf(user, newest.chosen ?? newest);
  // "no dresses", of the shoes on show, doesn't refuse the dress that they are for
  const shown = newestPictures(before);
  const onShow = shown?.lookIds || ['dislike', 'outfits'].includes(act) ? all : garmentsOf(user, shown ?? {});
  const isRefused = (garment: Garment) => now.unwanted.some((traits) => has(garment, traits));
  return all.filter((garment) => !(isRefused(garment) && onShow.includes(garment)));
}

/** So many messages back, the user still looks at it. */
export const inView = 5;

/** So many things of a row are on the screen at once. */
export const inSight = 3;

/** What the user has just looked at or asked about, the newest first; of several, the first one. */
export const garmentsInView = ({ user, before }: Turn) =>
  before.slice(0, inView).flatMap((message) => garmentsOf(user, message).slice(0, 1));

/** An outfit's clothes, or the garment itself. */
export const garmentsOfThing = (user: User, thing: LookOrGarment) =>
  isLook(thing) ? garmentsOf(user, { lookIds: [thing.look_id] }) : [thing];

/** What the stylist has just offered, unless only the app can do that. */
export const lastOffer = ([newest]: readonly Message[]): Option | undefined =>
  newest?.context?.dialogue_options?.find((option) => !option.app_action);

/** The newest message that shows something. */
export const isPicture = ({ itemIds, lookIds, garmentIds }: Message) => Boolean(itemIds ?? lookIds ?? garmentIds);
export const newestPictures = (before: readonly Message[]) => before.find(isPicture);

/** The outfits that the user sees now. */
export const outfitsShown = (user: User, before: readonly Message[]) => {
  const lookIds = newestPictures(before.slice(0, recent))?.lookIds;
  return looksOf(user).filter(({ look_id }) => lookIds?.includes(look_id));
};

const isOwn = ({ kind, basis }: Look) => kind.startsWith('wardrobe') || basis === 'closet';

/** Whether the user sees their own clothes, not those of the shops. */
export function areOwnShown(user: User, before: readonly Message[]) {
  const [look] = outfitsShown(user, before);
  if (look) return isOwn(look);
  return Boolean(before[0]?.garmentIds?.length) && !before[0]?.itemIds;
}

/** What the stylist showed last, or has just offered to show. */
export function lastShown(before: readonly Message[]): 'looks' | 'items' | undefined {
  const offered = lastOffer(before)?.option_code;
  if (offered === 'show_looks') return 'looks';
  if (offered === 'show_items') return 'items';
  const shown = before
    .slice(0, recent)
    .find(({ itemIds = [], lookIds = [], garmentIds = [] }) => itemIds.length + lookIds.length + garmentIds.length > 0);
  return shown && (shown.lookIds?.length ? 'looks' : 'items');
}
