import chatWords from '../../../content/chatWords.json';
import type { User } from '../../../users';
import { thingsIn } from '../clothes/things';
import type { Message } from '../messages';
import type { Reading } from '../reading/read';
import { garmentsIn, outfitsShown, recent } from '../shown';
import { mentions } from '../text/plainText';
import { keptWish } from './keeping';
import { has, isEmpty, type Traits, type Wish } from './wish';

/** What the user refuses without naming it. */

const vegan = ['im vegan', 'im a vegan', 'i am vegan', 'as a vegan'];
const ofAnimals: Traits = { material: ['leather', 'wool', 'silk'] };

const otherColor = ['other color', 'another color', 'different color', 'not this color', 'not that color'];

/** The color that was asked for, or else that of the first thing on show, or in each outfit. */
function colorOnShow(user: User, { kind }: Traits, before: readonly Message[]): Traits | undefined {
  const { color } = keptWish(before).wanted;
  if (color) return { color };
  const seen = garmentsIn(user, before.slice(0, recent));
  const looks = outfitsShown(user, before);
  const meant = kind ? seen.filter((garment) => has(garment, { kind })) : seen;
  const first = looks.length && !kind ? looks.map(({ items }) => items[0]) : meant.slice(0, 1);
  const kinds = first.map(({ cut }) => cut.split('/')[0]);
  return first.length ? { kind: [...new Set(kinds)], color: [...new Set(first.map((one) => one.color))] } : undefined;
}

const withoutIt =
  / without (?:it|them|that) (?:, )?$| (?:take|leave) (?:it|them|that) (?:off|out|away) | (?:remove|drop|lose) (?:it|them|that) /;

function refusedIn({ act, now }: Reading, user: User, text: string, before: readonly Message[]): Traits | undefined {
  if (mentions(text, vegan)) return ofAnimals;
  if (!['different', 'dislike', 'items'].includes(act)) return undefined;
  const isColorNamed = [now.wanted, ...now.unwanted].some(({ color }) => color);
  if (mentions(text, otherColor) && !isColorNamed && !mentions(text, chatWords.any.color))
    return colorOnShow(user, now.wanted, before);
  const last = before.find(({ things = [] }) => things.length);
  // "can I wear a hat with it?" is about the hat
  const it =
    withoutIt.test(text) && [...thingsIn(last?.text ?? ''), ...(last?.things ?? [])].find(({ traits }) => traits.kind);
  return it ? { kind: it.traits.kind } : undefined;
}

const notThat =
  /(?:^|,) (?:(?:no|but|,) )*(?:that|those|these|this|its?|they|there|still|none)(?: (?:is|are|really|all|an?))*(?: \S+)? (?:not|arent|isnt|no) /;
const stillThere = / (?:is|are) (?:still (?:there|in|on)|back) | still (?:an? |the )?\S+ (?:there|in) /;
const tooMuch = /(?:^|,) (?:that|those|these|they|its?)(?: are| is)? (?:all|only|just) /;

/** A complaint with one of these tells what the things should be: "I said linen". */
const wishing = [
  'same',
  'still',
  'i said',
  'i asked',
  'i want',
  'i wanted',
  'i mean',
  'i meant',
  'i need',
  'only',
  'just',
  'where',
];

/** What somebody says of the things on show: "that's not green" and "still no trench" want it, "that's suede" doesn't. */
export function wishOfShown(
  now: Wish,
  act: string,
  user: User,
  text: string,
  before: readonly Message[],
): Pick<Wish, 'wanted' | 'unwanted'> {
  const { wanted, unwanted } = now;
  const isSeen = (traits: Traits) => garmentsIn(user, before.slice(0, recent)).some((garment) => has(garment, traits));
  if (notThat.test(text) && unwanted.length) {
    // "that's a bomber, not a coat"
    const wrong = [...(isEmpty(wanted) ? [] : [wanted]), ...(unwanted.length > 1 ? unwanted : [])].filter(isSeen);
    const missing = unwanted.filter((traits) => !wrong.includes(traits));
    return { wanted: Object.assign({}, wrong.includes(wanted) ? {} : wanted, ...missing), unwanted: wrong };
  }
  if (isEmpty(wanted) || unwanted.length) return { wanted, unwanted };
  const isDescribed = tooMuch.test(text) || (act === 'complaint' && !mentions(text, wishing));
  const isWrong = stillThere.test(text) || (isDescribed && isSeen(wanted));
  return isWrong ? { wanted: {}, unwanted: [wanted] } : { wanted, unwanted };
}

/** Adds "I'm vegan", "in another color", and "I'd go without it" to what a line refuses. */
export function withRefusal(reading: Reading, user: User, text: string, before: readonly Message[]): Reading {
  const refused = refusedIn(reading, user, text, before);
  if (!refused) return reading;
  const { wanted, unwanted, isCheap, ...rest } = reading.now;
  const { material, ...others } = wanted;
  const isVegan = refused === ofAnimals;
  const now = {
    ...rest,
    ...(isCheap && !mentions(text, ['too much']) && { isCheap }), // "too much, take it off" is about the look
    wanted: isVegan && material?.includes('vegan') ? others : wanted, // what isn't refused is vegan anyway
    unwanted: [...unwanted.filter((traits) => !isVegan || !traits.material), refused],
  };
  // "have they got that jacket in another color?" asks for jackets, even if outfits are on show
  const act = isEmpty(now.wanted) ? 'dislike' : 'items';
  return { ...reading, now, act: reading.act === 'different' ? act : reading.act };
}
