import type { Garment } from '../../content/catalog';
import chatWords from '../../content/chatWords.json';
import type { User } from '../../users';
import { preferably } from './clothes/offers';
import { type AnyGarment, garmentNamed, purest } from './clothes/picks';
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
import { mentions } from './text/plainText';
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
/** "The second", "number 2", "second pair", or the whole line is "2 then". But "my first day" points at nothing. */
const places = [
  `the (${ordinals})(?! (?:time|day|thing|minute|week|year))`,
  '(?:number|option|item|model|pair) ([1-5])',
  `(?!\\d )(${ordinals}) (?:one|pair|outfit|look)`, // but "3 outfits" is how many
].map((pattern) => new RegExp(` ${pattern} `));
const alone = new RegExp(`^ (?:\\S+ )?(${ordinals}|[1-5]) (?:, |then |please )*$`);

/** "The second one" is at 1, "the last" at -1. */
export function placeIn(text: string): number | undefined {
  const word = [...places, alone].map((pattern) => pattern.exec(text)?.[1]).find(Boolean) ?? '';
  return (chatWords.places_in_row as Partial<Record<string, number>>)[word];
}

/** "The 74 ones", "the beige ones for 42" */
const sum = / (?:the|those|that|for|at) (\d{2,})(?= )/g;
const sumsIn = (text: string) => Array.from(text.matchAll(sum), ([, price]) => Number(price));

/** Whether the line points at things by their place or price. */
export const isCounted = ({ text }: Turn) => placeIn(text) !== undefined || sumsIn(text).length > 0;

/** What a line points at in one row: "the second", "the white ones from the third outfit", "the 74 ones". */
function pointedAtIn(user: User, row: readonly LookOrGarment[], { text, now }: Turn): LookOrGarment[] {
  const isNamed = !isEmpty(now.wanted) || now.tone !== undefined;
  const place = placeIn(text);
  const inPlace = place === undefined || row.length < 2 ? [] : row.slice(place).slice(0, 1);
  if (!isNamed && place !== undefined) return inPlace;
  const seen = (inPlace.some(isLook) ? inPlace : row).flatMap((thing) => garmentsOfThing(user, thing));
  const priced = seen.filter((garment) => 'price' in garment && sumsIn(text).includes(garment.price));
  if (priced.length || !isNamed) return priced;
  const all = seen.filter((garment) => has(garment, now.wanted) && isInTone(garment, now));
  if (!all.length) return now.wanted.kind ? [] : inPlace; // "the last one, the ink blue"
  return place === undefined || inPlace.some(isLook) ? all : all.slice(place).slice(0, 1);
}

/**
 * The things shown that the user points at: "the second one", "the blue ones", "the boots". If they are of several
 * messages, those of the newest one, but "the first dress that you showed me" means the oldest.
 */
export function thingsPointedAt(turn: Turn): LookOrGarment[] {
  const { user, act, text, now, before } = turn;
  const { wanted } = now;
  const isOld = act === 'memory' || mentions(text, ['again', 'back', 'showed']);
  const pictures = before.filter(isPicture);
  // "the green ones" are on show, or else the shops may have some: they're no things of another kind from long ago,
  // and who likes the shirt sees it
  const choice = pictures.findIndex((message) => rowOf(user, message).length > 1);
  const rows = pictures
    .slice(0, isOld || (wanted.kind && act !== 'praise') || choice < 0 ? undefined : choice + 1)
    .map((message) => pointedAtIn(user, rowOf(user, message), turn))
    .map((row) => (act === 'price' ? row.filter(isForSale) : row))
    .filter(({ length }) => length);
  const isOldest =
    isOld && placeIn(text) === 0 && (wanted.kind || mentions(text, ['showed', 'you show', 'start', 'very first']));
  const row = [...new Set(rows.at(isOldest ? -1 : 0))];
  // "the white ones", after sneakers, aren't the white jeans
  const [last] = before.flatMap((message) => ((message.about ?? message.aboutItem) ? garmentsOf(user, message) : []));
  const alike = preferably(row, (thing) => !last || isLook(thing) || isSamePlace(thing, last), 1);
  return [...purest(alike, wanted)];
}

/** "The white ones": what the user looks at, or else what they have chosen, or what was shown before. */
export function garmentSeen(turn: Turn, traits: Traits): AnyGarment | undefined {
  const now = { ...noWish, wanted: traits };
  const find = (before: readonly Message[], text = '') =>
    thingsPointedAt({ ...turn, now, before, text }).find((thing) => !isLook(thing)) as AnyGarment | undefined;
  return (
    (isCounted(turn) ? find(turn.before, turn.text) : undefined) ?? // "the shirt in the second outfit"
    find(turn.before.slice(0, inView)) ??
    chosenSoFar(turn).find((garment) => has(garment, traits)) ??
    find(turn.before)
  );
}

/** What the user sees, and "it" can mean: the shops' item that the talk has turned to, or else all that was shown last. */
export function thingsInMind({ user, text, before }: Turn): LookOrGarment[] {
  const questionTo = ({ answers }: Message) => before.find(({ message_id }) => message_id === answers);
  const areAll = mentions(text, ['all', 'both', 'each']);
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
const mainOf = (worn: AnyGarment[]) => worn.find((garment) => has(garment, { kind: ['dress', 'bottoms'] }));

/** "The green one", if the message names no other garment. */
function garmentPointedAt(turn: Turn) {
  const { now, beside } = turn;
  const wanted = isEmpty(beside) ? now.wanted : beside;
  const [thing] = thingsPointedAt({ ...turn, now: { ...noWish, wanted: wanted.kind ? {} : wanted } });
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
