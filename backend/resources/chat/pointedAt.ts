import { catalogItems, type Garment } from '../../content/catalog';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import type { Look } from '../looks/look';
import { preferably } from './clothes/offers';
import { type AnyGarment, called, garmentNamed, ownWith, purest } from './clothes/picks';
import { isSamePlace } from './clothes/suitability';
import { thingsIn } from './clothes/things';
import { isInTone } from './clothes/tones';
import type { Message } from './messages';
import { nameOf } from './script';
import {
  chosenSoFar,
  garmentsOf,
  garmentsOfThing,
  garmentsShown,
  inView,
  isForSale,
  isLook,
  isPicture,
  type LookOrGarment,
  newestPictures,
  recent,
  rowOf,
} from './shown';
import { mentions, plain } from './text/plainText';
import type { Turn } from './turn';
import { has, isEmpty, noWish, type Traits } from './wish/wish';

/** Which of the things that the user has seen a line means by "it", "those" or "the second one". */

/** "White sneakers for dinner?" is about white sneakers, even if none are shown. */
const isAboutGarment = (before: readonly Message[], { answers }: Message) =>
  before.some(({ message_id, about, aboutItem }) => message_id === answers && (about ?? aboutItem));

/** The garment to which others were shown. "Those" are the others. */
function garmentAskedAbout({ user, text, before }: Turn) {
  const answer = before.slice(0, recent).find((message) => isPicture(message) || isAboutGarment(before, message));
  const asked = before.find(({ message_id }) => message_id === answer?.answers);
  const areOthers = !answer?.lookIds && mentions(text, ['these', 'those', 'them']);
  return asked && !areOthers ? garmentsOf(user, asked)[0] : undefined;
}

/** What the user has named since anything was shown: "is the blue blazer still in fashion?" */
export function garmentNamedSince(turn: Turn) {
  const { user, before } = turn;
  const shown = before.findIndex((message) => isPicture(message) || isAboutGarment(before, message));
  const thing = before
    .slice(0, shown < 0 ? recent : Math.min(shown, recent))
    .flatMap(({ things = [] }) => things)
    .find(({ traits }) => traits.kind);
  return thing && (garmentSeen(turn, thing.traits) ?? garmentNamed(user, thing.traits));
}

/** The user's own name for a garment, "the olive skirt", even if the shops have only a similar one. */
export function nameMeant({ typed, before }: Turn, garment: Garment): string {
  const { id } = garment as { id?: number };
  const asked = before.flatMap((message) => (id !== undefined && message.aboutItem === id ? (message.text ?? '') : []));
  const named = [typed, ...asked]
    .flatMap(thingsIn)
    .map(({ traits }) => traits)
    .find(({ kind, color }) => kind && color && has(garment, { kind }) && !has(garment, { color }));
  return id !== undefined && named ? `${named.color![0]} ${named.kind![0].split('/')[0]}` : nameOf(garment);
}

const ordinals = Object.keys(chatWords.places_in_row).join('|');
/** "The second", "number 2", "second pair", or the whole line is "2 then". But "the right size" points at nothing. */
const places = [
  `the (?!right (?!one|pair|outfit|look|,))(${ordinals})(?! (?:time|day|thing|minute|week|year))`,
  '(?:number|option|item|model|pair) ([1-5])',
  `(?!\\d )(${ordinals}) (?:one|pair|outfit|look)`, // but "3 outfits" is how many
  '([1-5]) (?:is|look)', // "2 is cute"
].map((pattern) => new RegExp(` ${pattern} `));
const alone = new RegExp(`^ (?:\\S+ )?(${ordinals}|[1-5]) (?:, |then |please )*$`);

/** "The second one" is at 1, "the last" at -1. */
export function placeIn(text: string): number | undefined {
  const word = [...places, alone].map((pattern) => pattern.exec(text)?.[1]).find(Boolean) ?? '';
  return (chatWords.places_in_row as Partial<Record<string, number>>)[word];
}

/** "The first and the third" */
const placesIn = (text: string) => {
  const all = Array.from(text.matchAll(new RegExp(places[0], 'g')), ([, word]) => word);
  const named = all.map((word) => (chatWords.places_in_row as Record<string, number>)[word]);
  return named.length > 1 ? named : [placeIn(text)].filter((place) => place !== undefined);
};

/** "The 74 ones", "the beige ones for 42", "98 for the tote" */
const sum = / (?:the|those|that|for|at) (\d{2,})(?= )| (\d{2,})(?= for (?:the|that|this|those|these) )/g;
const sumsIn = (text: string) => Array.from(text.matchAll(sum), ([, price, before]) => Number(price ?? before));

/** Whether the line points at things by their place or price. */
export const isCounted = ({ text }: Turn) => placeIn(text) !== undefined || sumsIn(text).length > 0;

const nounOfOutfit = / outfit | (?:the|that|this|first|second|third|last) look /;

/** "The blouse one", "that jeans outfit", "the one with the boots": what is named before and after the noun. */
const outfitNamed =
  / (?:the|that|this) ((?:\S+ ){1,3}?)(?:one|outfit|look) | (?:one|outfit|look) with ((?:\S+ ){1,5})/g;

/** The outfits that have what the line names for them: "the blouse one". Empty if that's none or all of them. */
function looksNamed(user: User, looks: readonly Look[], text: string): Look[] {
  const named = Array.from(text.matchAll(outfitNamed), ([, before = '', after = '']) => `${before}, ${after}`);
  const things = thingsIn(named.join()).filter(({ traits }) => !isEmpty(traits));
  const hits = looks.map((look) => {
    const worn = garmentsOfThing(user, look);
    return things.filter(({ traits }) => worn.some((garment) => has(garment, traits))).length;
  });
  const most = Math.max(...hits);
  return most > Math.min(...hits) ? looks.filter((_, n) => hits[n] === most) : [];
}

/** The outfits of those on show that the line points at: "the second one", "the one with the boots". */
export function looksPointedAt(user: User, looks: readonly Look[], text: string): Look[] {
  const place = placeIn(text);
  return place === undefined ? looksNamed(user, looks, text) : looks.slice(place).slice(0, 1);
}

/** What a line points at in one row: "the second", "the white ones from the third outfit", "the 74 ones". */
function pointedAtIn(user: User, row: readonly LookOrGarment[], { text, now }: Turn): LookOrGarment[] {
  const place = placeIn(text);
  const inPlace = row.length > 1 ? placesIn(text).flatMap((one) => row.at(one) ?? []) : [];
  if (place !== undefined && isEmpty(now.wanted)) return inPlace;
  const looks = place === undefined ? looksNamed(user, row.filter(isLook), text) : [];
  if (looks.length) return looks;
  const seen = (inPlace.some(isLook) ? inPlace : row).flatMap((thing) => garmentsOfThing(user, thing));
  const isPriced = (garment: AnyGarment) => 'price' in garment && sumsIn(text).includes(garment.price);
  if (isEmpty(now.wanted) && !now.tone) return seen.filter(isPriced);
  const named = called(seen, now.wanted).filter((garment) => isInTone(garment, now));
  if (!named.length) return now.wanted.kind ? [] : inPlace; // "the last one, the ink blue"
  if (place === undefined || inPlace.some(isLook)) return [...preferably(named, isPriced, 1)];
  return [named.at(place) ?? []].flat(); // "the second blue one"
}

/** "Which of these are wool?" shows again some of what there was to choose from. */
const isAgain = ({ itemIds }: Message, earlier: readonly Message[]) =>
  earlier.some((message) => itemIds?.every((id) => message.itemIds?.includes(id)));

/** "The chalk one" is no white one. */
const isByName = (thing: LookOrGarment, { color = [] }: Traits) => !isLook(thing) && color.includes(thing.color);

/** The newest messages with pictures, as far back as there was something to choose from. */
function picturesInReach(user: User, pictures: readonly Message[]) {
  const choice = pictures.findIndex(
    (message, n) => rowOf(user, message).length > 1 && !isAgain(message, pictures.slice(n + 1)),
  );
  return choice < 0 ? pictures : pictures.slice(0, choice + 1);
}

/**
 * The things shown that the user points at: "the second one", "the blue ones", "the boots". If they are of several
 * messages, those of the newest one, but "the first dress that you showed me" means the oldest.
 */
export function thingsPointedAt(turn: Turn): LookOrGarment[] {
  const { user, act, text, now, before } = turn;
  const { wanted } = now;
  const shown = before.filter(isPicture);
  const looks = shown.filter(({ lookIds }) => lookIds);
  const pictures = looks.length && nounOfOutfit.test(text) ? looks : shown; // "the outfit with the shirt"
  const pointedAt = (messages: readonly Message[]) =>
    messages
      .map((message) => pointedAtIn(user, rowOf(user, message), turn))
      .map((row) => (act === 'price' ? row.filter(isForSale) : row))
      .filter(({ length }) => length);
  const all = pointedAt(pictures);
  const isOld = act === 'memory' || mentions(text, ['again', 'back', 'showed']);
  if (isOld && placeIn(text) === 0 && (wanted.kind || mentions(text, ['showed']))) return all.at(-1) ?? [];
  // "the green ones" are on show, or else the shops may have some: they're no things of another kind from long ago,
  // and who likes the shirt sees it
  const isFar = isOld || (wanted.kind && act !== 'praise');
  const rows = isFar ? all : pointedAt(picturesInReach(user, pictures));
  const row = all.find((things) => things.some((thing) => isByName(thing, wanted))) ?? rows[0];
  return [...purest([...new Set(row)], wanted)];
}

/** Whether "the camel one" can be this: after trenches, it may be a coat, but no jacket. */
function isOfKindOnShow({ user, kept, before }: Turn, garment: AnyGarment): boolean {
  const [onShow] = rowOf(user, newestPictures(before) ?? ({} as Message));
  if (!onShow || isLook(onShow)) return true;
  const { kind } = kept.wanted;
  const [family] = garment.cut.split('/');
  return kind
    ? catalogItems.some((item) => has(item, { kind }) && item.cut.startsWith(`${family}/`))
    : isSamePlace(garment, onShow);
}

/** What the user means by "the boots" if there are several: those that they have chosen or asked about. */
export function likeliest(turn: Turn, garments: AnyGarment[]): AnyGarment[] {
  const { user, before } = turn;
  const said = before.slice(0, inView).map((message) => garmentsOf(user, message));
  const talkedOf = [...said.filter(({ length }) => length === 1).flat(), ...chosenSoFar(turn)];
  const [meant] = talkedOf.filter((one) => garments.some(({ cut, color }) => one.cut === cut && one.color === color));
  return meant ? garments.filter(({ cut, color }) => meant.cut === cut && meant.color === color) : garments;
}

/** "The white ones": what the user looks at, or else what they have chosen, or what was shown before. */
export function garmentSeen(turn: Turn, traits: Traits): AnyGarment | undefined {
  const { user, before } = turn;
  if (isCounted(turn)) {
    const counted = thingsPointedAt({ ...turn, now: { ...noWish, wanted: traits } }).find((thing) => !isLook(thing)) as
      | AnyGarment
      | undefined;
    if (counted) return counted; // "the shirt in the second outfit"
  }
  const isOfKind = (garment: AnyGarment) => traits.kind !== undefined || isOfKindOnShow(turn, garment);
  const rowsIn = (messages: readonly Message[]) => messages.map((message) => garmentsOf(user, message));
  const rows = [...rowsIn(before.slice(0, inView)), chosenSoFar(turn), ...rowsIn(before.slice(inView))].map((row) =>
    row.filter((garment) => has(garment, traits)),
  );
  // "the chestnut coat" is the one of just that color, even if tobacco ones have been shown since
  const named = [...rows.flat(), ...ownWith(user, traits).filter(isOfKind)].filter(({ color }) =>
    traits.color?.includes(color),
  );
  const newest = rows.map((row) => row.filter(isOfKind)).find(({ length }) => length) ?? [];
  return [...preferably(named, isOfKind, 1), ...purest(newest, traits)][0];
}

/** What the user sees, and "it" can mean: the shops' item that the talk has turned to, or else all that was shown last. */
export function thingsInMind({ user, text, before }: Turn): LookOrGarment[] {
  const questionTo = ({ answers }: Message) => before.find(({ message_id }) => message_id === answers);
  const areAll = mentions(text, ['all', 'both', 'each', 'which', 'any of']);
  const answer = before
    .slice(0, recent)
    .find((message) =>
      areAll
        ? rowOf(user, message).length > 1 || message.lookIds
        : isPicture(message) || questionTo(message)?.aboutItem,
    );
  if (!answer) return [];
  const [about] = garmentsOf(user, { aboutItem: questionTo(answer)?.aboutItem });
  const row = rowOf(user, answer);
  return about && !areAll && (!row.length || row.includes(about)) ? [about] : row;
}

/** Of an outfit, "it" is the dress or the trousers. */
export const mainOf = (worn: AnyGarment[]) => worn.find((garment) => has(garment, { kind: ['dress', 'bottoms'] }));

/** "The green one", if the message names no other garment. */
function garmentPointedAt(turn: Turn) {
  const { now, beside, said = '' } = turn;
  const wanted = isEmpty(beside) ? now.wanted : beside;
  const [thing] = thingsPointedAt({
    ...turn,
    text: isCounted(turn) ? turn.text : `${plain(said)}${turn.text}`, // "the third one. Would it suit me?"
    now: { ...noWish, wanted: wanted.kind ? {} : wanted },
  });
  return thing && isLook(thing) ? mainOf(garmentsOfThing(turn.user, thing)) : thing;
}

/** What "it" means: the garment that was named or asked about last, or else the first that the user sees. */
export function garmentMeant(turn: Turn): AnyGarment | undefined {
  const isOutfit = newestPictures(turn.before)?.lookIds?.length === 1;
  const shown = garmentsShown(turn);
  return (
    garmentPointedAt(turn) ??
    garmentNamedSince(turn) ??
    garmentAskedAbout(turn) ??
    (isOutfit ? mainOf(shown) : shown[0])
  );
}
