import { catalogItem, type Garment } from '../../content/catalog';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { looksOf } from '../looks/look';
import { garmentWith, type Talk } from './clothes/picks';
import type { Message, Option } from './messages';
import { nameOf } from './script';
import { mentions } from './text/plainText';
import { readWish } from './text/readWish';
import type { Turn } from './turn';
import { has, isEmpty, type Traits } from './wish/wish';

/** What the user has seen in this talk, and which of it "it", "those" or "the second one" means. */

/** After this many messages, the talk has moved on. */
const recent = 16;

type Shown = Pick<Message, 'about' | 'aboutItem' | 'garmentIds' | 'itemIds' | 'lookIds'>;

/** What a message is about, or else what it shows. */
function garmentsOf(user: User, { about, aboutItem, garmentIds, itemIds, lookIds }: Shown) {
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
export const garmentsIn = (user: User, said: readonly Shown[], least = 1): NonNullable<Talk['garment']>[] =>
  said.map((message) => garmentsOf(user, message)).find(({ length }) => length >= least) ?? [];

/** The garments that the user has just seen, from the newest message with at least `least` of them. "It" is the first one. */
export const garmentsShown = ({ user, before }: Turn, least?: number) =>
  garmentsIn(user, before.slice(0, recent), least);

/** "White sneakers for dinner?" is about white sneakers, even if none are shown. */
const isAboutGarment = (before: readonly Message[], { answers }: Message) =>
  before.some(({ message_id, about, aboutItem }) => message_id === answers && (about ?? aboutItem));

/** The garment to which others were shown. "Those" are the others. */
export function garmentAskedAbout({ user, text, before }: Turn) {
  const answer = before.slice(0, recent).find((message) => isPicture(message) || isAboutGarment(before, message));
  const asked = before.find(({ message_id }) => message_id === answer?.answers);
  return asked && !mentions(text, ['these', 'those', 'them']) ? garmentsOf(user, asked)[0] : undefined;
}

/** The user's own name for a garment, "the olive skirt", even if the shops have only a similar one. */
export function nameMeant({ text, before }: Turn, garment: Garment): string {
  const { id } = garment as { id?: number };
  const asked = before.flatMap((message) => (id !== undefined && message.aboutItem === id ? (message.text ?? '') : []));
  const named = [text, ...asked]
    .map((said) => readWish(said).wanted)
    .find(({ kind, color }) => kind && color && has(garment, { kind }) && !has(garment, { color }));
  return id !== undefined && named ? `${named.color![0]} ${named.kind![0].split('/')[0]}` : nameOf(garment);
}

/** What an outfit is to be made with. "With them" can mean the trousers that were asked about. */
export function garmentForOutfit(turn: Turn) {
  const about = garmentAskedAbout({ ...turn, text: '' });
  return about && /[^s]s$/.test(nameOf(about)) ? about : garmentMeant(turn);
}

/** "The second one". */
export const isPointing = (text: string) => ordinal.test(text);
const ordinal =
  / (?:first|second|third|fourth|fifth|middle|last|1st|2nd|3rd|4th|5th) (?:$|(?:,|one|ones|thing|pair|outfit|look|day|is|are|would|and|but|please|with) )/;

/** The outfit that the user points at, among several: "the third one". */
export function outfitPointedAt({ user, text, before }: Turn) {
  const place = placeIn(text);
  const looks = outfitsShown(user, before);
  return place !== undefined && looks.length > 1 ? looks.at(place) : undefined;
}

/** "The second one", or "the green one", among those that the user sees. */
function garmentPointedAt(turn: Turn) {
  const look = isPointing(turn.text) && outfitPointedAt(turn);
  if (look) {
    const worn = garmentsIn(turn.user, [{ lookIds: [look.look_id] }]);
    return worn.find((garment) => has(garment, { kind: ['dress', 'bottoms'] })) ?? worn[0];
  }
  if (isPointing(turn.text)) return garmentsShown(turn, 2).at(placeIn(turn.text) ?? 0);
  const [, words] = / the ([^,]+?) (?:one|pair) /.exec(turn.text) ?? [];
  const { wanted } = readWish(words ?? '');
  const isMeant = (garment: Garment) => !isEmpty(wanted) && has(garment, wanted);
  return garmentsShown(turn).find(isMeant) ?? garmentsShown(turn, 2).find(isMeant);
}

/** What "it" means: the garment that was asked about, or else the first that the user sees. */
export const garmentMeant = (turn: Turn) => garmentPointedAt(turn) ?? garmentAskedAbout(turn) ?? garmentsShown(turn)[0];

/** "The second one" is at 1, "the last" at -1. */
export const placeIn = (text: string) =>
  Object.entries(chatWords.places_in_row).find(([word]) => mentions(text, [word]))?.[1];

/** All garments of the recent talk, the newest first. */
export const garmentsOfTalk = ({ user, before }: Pick<Turn, 'user' | 'before'>) =>
  before.slice(0, recent).flatMap((message) => garmentsOf(user, message));

/** The newest garment of the talk that is like that. */
export const garmentSeen = (turn: Pick<Turn, 'user' | 'before'>, traits: Traits) =>
  garmentsOfTalk(turn).find((garment) => has(garment, traits));

/** The dialogue that still waits for a word of the user's. */
export const openDialogue = ([newest]: readonly Message[]) =>
  newest?.context?.dialogue_end ? undefined : newest?.context?.dialogue_sequence;

/** What the stylist has just offered, unless only the app can do that. */
export const lastOffer = ([newest]: readonly Message[]): Option | undefined =>
  newest?.context?.dialogue_options?.find((option) => !option.app_action);

/** The newest message that shows something. */
const isPicture = ({ itemIds, lookIds, garmentIds }: Message) => Boolean(itemIds ?? lookIds ?? garmentIds);
export const newestPictures = (before: readonly Message[]) => before.find(isPicture);

/** What the user sees now; undefined if the stylist has just offered something else. */
function picturesNow(before: readonly Message[]) {
  const shown = newestPictures(before.slice(0, recent));
  return shown !== before[0] && lastOffer(before)?.option_code.startsWith('show_') ? undefined : shown;
}

/** The outfits that the user sees now. */
export const outfitsShown = (user: User, before: readonly Message[]) => {
  const lookIds = picturesNow(before)?.lookIds;
  return looksOf(user).filter(({ look_id }) => lookIds?.includes(look_id));
};

/** Whether the user sees their own clothes, not those of the shops. */
export function areOwnShown(user: User, before: readonly Message[]) {
  const [look] = outfitsShown(user, before);
  if (look) return look.kind.startsWith('wardrobe') || look.basis === 'closet';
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
