import { catalogItem, type Garment } from '../../content/catalog';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { looksOf } from '../looks/look';
import type { Plan } from './clothes/capsule';
import { garmentWith, type Talk } from './clothes/picks';
import { type Message, type Option, roles } from './messages';
import { type Facts, type Line, nameOf } from './script';
import { colorMeant } from './text/colorsMeant';
import { type Focus, focusOf, wishIn } from './text/focus';
import type { Meaning } from './text/meaning';
import { mentions, plain } from './text/plainText';
import { readWish } from './text/readWish';
import { goOn, stillWanted } from './wish/keeping';
import { has, isEmpty, type Traits, type Wish } from './wish/wish';

/** What the user has just typed, and where it meets the talk. */
export interface Turn extends Focus {
  user: User;
  /** What counts of it, in plain words. */
  text: string;
  /** What they want by these words alone, and by all that they have said. */
  now: Wish;
  wish: Wish;
  /** What they wanted before. */
  kept: Wish;
  /** The talk so far, the newest first. */
  before: readonly Message[];
}

export interface Reply {
  lines: Line[];
  /** What the texts tell of it. */
  facts?: Facts;
  /** What the user wants from now on. */
  wish?: Wish;
  /** What it shows instead, where the shops have nothing within their budget. */
  instead?: Wish;
  /** They have seen enough of the last ones. */
  wantsOthers?: boolean;
  garment?: Talk['garment'];
  company?: Traits;
  change?: Talk['change'];
  /** Things for several days are still to be chosen. */
  plan?: Plan;
  /** What the answer shows, if that is certain already. */
  garmentIds?: number[];
  itemIds?: number[];
  lookIds?: number[];
}

/** Answers one meaning. */
export type Way = (turn: Turn) => Reply;

/** What the user has said so far, as it was typed, the newest first. */
export const saidBefore = (before: readonly Message[]) =>
  before.flatMap(({ role, text = '' }) => (role === roles.user ? text : []));

/** After so many messages the talk has moved on. */
const recent = 16;

/** "Not a dress, I live on a bike" gives a reason, and asks for nothing to wear on it. */
const reason = / because .*| , (?:i|im|we|my|he|she) .*/;
const comparison = / (?:looks? like|after \d+ years) .*/;

/** "Would the boots work, too?" isn't about the office. */
const suitingVerb =
  / (?:would|will|could|do|does|might)(?: (?!i |we |you )[^,]*?)?(?<! (?:to|for|at|my|after|from)) work (?:$|,|with|too|as|in|on|for|there|together|then) /;

/** "Isn't that for golf?" */
const doubtfulUse = / (?:is|are) (?:it|that|this|they|those|these) (?:(?:just|only|more|not|rather) )?for /;

function withoutAsides(now: Wish, text: string): Wish {
  const { occasion, ...others } = now;
  if (doubtfulUse.test(text)) return others;
  if (occasion === 'work' && suitingVerb.test(`${text} `)) return others;
  const asked = text.replace(comparison, ' ').replace(now.unwanted.length ? reason : comparison, ' ');
  return occasion && asked !== text && !readWish(asked).occasion ? others : now;
}

/** "Are sneakers fine?" or "does linen wrinkle?", then "show me some": what they have just asked about. */
function thingMeant(text: string, before: readonly Message[]): Traits | undefined {
  const isOpen = before[0] && !before[0].itemIds && !before[0].lookIds && !before[0].garmentIds;
  if (!isOpen || lastOffer(before)) return undefined; // what she has offered herself is kept already
  if (!mentions(text, ['show me some', 'show me one', 'show me a few', 'show some'])) return undefined;
  const { kind, material, color } = readWish(saidBefore(before)[0]).wanted;
  if (kind) return undefined;
  return material ? { material } : color?.length === 1 ? { color } : undefined;
}

const sameColor = /(?:in )?(?:the )?same colou?r (?:as|like) (.*)/i;

/** "A bag in the same color as the shoes" as "a bag in navy". */
const withColorNamed = (typed: string, user: User, before: readonly Message[]) =>
  typed.replace(sameColor, (all, model: string) => {
    const garment = garmentSeen({ user, before }, readWish(model).wanted);
    return garment ? `in ${garment.color}` : all;
  });

/** "And with what skirt?" asks for the skirt. */
const withThingAsked = (typed: string) =>
  typed.replace(/\bwith ((?:what|which) (?:kind of )?\w+)(?=\W*$)/i, '$1 with it');

/** "Next: work", or "ok, something totally different" */
const nextTopic =
  /(?:^|[.!,] )(?:(?:ok|okay|great|good|cool|so|and|right),? )*(?:next(?: thing| topic| question)?[:,]|(?:now )?something (?:totally |completely )?different|different topic|new topic|moving on|next thing)/i;

/** What can take up an offer. */
const takings: Meaning[] = ['yes', 'items', 'outfits', 'different', 'others', 'which'];

export function turnOf(user: User, typed: string, before: readonly Message[]): Turn {
  const focus = focusOf(withThingAsked(withColorNamed(typed, user, before)));
  const { said, meanings } = focus;
  const text = plain(said);
  const now = withoutAsides(wishIn(focus), text);
  if (!now.wanted.color) now.wanted = { ...now.wanted, ...colorMeant(user, text, before) };
  const thing = now.wanted.kind ? undefined : thingMeant(text, before);
  now.wanted = { ...thing, ...now.wanted };
  const asksForOthers = ['items', 'different'].includes(meanings[0].meaning) && !mentions(text, ['instead', 'with']);
  const takesUp = !now.wanted.kind && takings.includes(meanings[0].meaning);
  const still = stillWanted(before, now, asksForOthers, takesUp);
  if (mentions(text, chatWords.same_price)) now.most = still.most;
  const isNext = nextTopic.test(typed);
  const kept =
    isNext || (thing && !thing.color) ? { ...still, wanted: {}, ...(isNext && { occasion: undefined }) } : still;
  return { ...focus, user, text, now, wish: goOn(kept, now), kept, before };
}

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

/** Those that they have just seen, at least so many. "It" is the first one. */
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

/** "The olive skirt", as they have called it, even if the shops have only a similar one. */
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

/** The outfit that they point at, if they see several: "the third one". */
export function outfitPointedAt({ user, text, before }: Turn) {
  const place = placeIn(text);
  const looks = outfitsShown(user, before);
  return place !== undefined && looks.length > 1 ? looks.at(place) : undefined;
}

/** "The second one", or "the green one", of those that they see. */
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

/** "It" stays the garment that was asked about, or else it's the first that they see. */
export const garmentMeant = (turn: Turn) => garmentPointedAt(turn) ?? garmentAskedAbout(turn) ?? garmentsShown(turn)[0];

/** "The second one" is at 1, "the last" at -1. */
export const placeIn = (text: string) =>
  Object.entries(chatWords.places_in_row).find(([word]) => mentions(text, [word]))?.[1];

/** All of the talk, the newest first. */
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

/** What they see now; nothing if she has just offered something else. */
function picturesNow(before: readonly Message[]) {
  const shown = newestPictures(before.slice(0, recent));
  return shown !== before[0] && lastOffer(before)?.option_code.startsWith('show_') ? undefined : shown;
}

/** The outfits that they see now. */
export const outfitsShown = (user: User, before: readonly Message[]) => {
  const lookIds = picturesNow(before)?.lookIds;
  return looksOf(user).filter(({ look_id }) => lookIds?.includes(look_id));
};

/** Whether they see their own clothes, and not those of the shops. */
export function areOwnShown(user: User, before: readonly Message[]) {
  const [look] = outfitsShown(user, before);
  if (look) return look.kind.startsWith('wardrobe') || look.basis === 'closet';
  return Boolean(before[0]?.garmentIds?.length) && !before[0]?.itemIds;
}

/** What she showed last, or has just offered to show. */
export function lastShown(before: readonly Message[]): 'looks' | 'items' | undefined {
  const offered = lastOffer(before)?.option_code;
  if (offered === 'show_looks') return 'looks';
  if (offered === 'show_items') return 'items';
  const shown = before
    .slice(0, recent)
    .find(({ itemIds = [], lookIds = [], garmentIds = [] }) => itemIds.length + lookIds.length + garmentIds.length > 0);
  return shown && (shown.lookIds?.length ? 'looks' : 'items');
}
