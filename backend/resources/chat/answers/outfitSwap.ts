import chatWords from '../../../content/chatWords.json';
import type { User } from '../../../users';
import type { Look } from '../../looks/look';
import { garmentsForOutfit } from '../chosen';
import { bestOf } from '../clothes/offers';
import { type AnyGarment, ownWith } from '../clothes/picks';
import { areSamePlace, bestFirst } from '../clothes/suitability';
import { thingOf, thingsIn } from '../clothes/things';
import { garmentsOfThing } from '../shown';
import { mentions } from '../text/plainText';
import type { Turn } from '../turn';
import { has, isEmpty, kindIsIn, type Manner, type Traits } from '../wish/wish';
import { wantedWith } from './showOutfits';

/** Reads from a line what it changes in the outfits on show. */

export interface Swap {
  /** These go in. */
  garments: AnyGarment[];
  /** Something like this goes in, too. */
  wanted: Traits;
  /** Other ones of the kind take the place of these. */
  another: Traits[];
  /** These go out. */
  refused: Traits[];
  /** These of them aren't wanted in other outfits, either. */
  unwanted: Traits[];
  /** How the new things have to be. */
  like: Manner;
}

type News = Pick<Swap, 'garments' | 'wanted'>;

const exchanging = ['other', 'another', 'different', 'change', 'replace', 'swap', 'exchange', 'wrong'];
const removing = [
  'no',
  'not',
  'without',
  'off',
  'lose',
  'drop',
  'remove',
  'skip',
  'forget',
  'minus',
  'less',
  'gone',
  'impossible',
  'cant',
  'hurt',
  'kill',
  'painful',
  'still there',
  'still in',
  'is back',
  'are back',
];

/** What everybody has to wear: users who refuse these shoes get others. */
const needed = ['top', 'bottoms', 'shoes'];

/** What is worn beside everything else that an outfit has: a cardigan over the top, or a scarf with the earrings. */
const extras = ['cardigan', 'accessories'];

/** What makes an outfit warmer, if it lacks that. */
const layers: Traits[] = [{ kind: ['coat/wrap', 'coat/straight'] }, { kind: ['scarf/wool'] }, { kind: ['beanie'] }];

export const isIn = ({ items }: Look, traits: Traits) => items.some((item) => has(item, traits));
const areIn = (looks: readonly Look[], traits: Traits) => looks.length > 0 && looks.every((look) => isIn(look, traits));

/** What all of the outfits have. */
export const wornInAll = (user: User, [first, ...others]: readonly Look[]): AnyGarment[] =>
  (first ? garmentsOfThing(user, first) : []).filter((garment) =>
    others.every((look) => garmentsOfThing(user, look).includes(garment)),
  );

/** "The coat looks like my grandma's" wants another one, "no coat" none. */
export const isOfOne = ({ typed, text }: Turn, kind: readonly string[]) =>
  !mentions(text, removing) && thingsIn(typed).some(({ isKnown, traits }) => isKnown && `${traits.kind}` === `${kind}`);

/** "Darker", "more elegant", "cheaper" */
const mannerOf = ({ now: { tone, formality, season, isCheap } }: Turn): Manner => ({
  ...(tone && { tone }),
  ...(formality && { formality }),
  ...(season && { season }),
  ...(isCheap && { isCheap }),
});

/** Returns a function that tells whether what goes in takes the place of a thing. */
export const replacing =
  ({ garments, wanted }: News) =>
  (traits: Traits) =>
    [...garments.map((garment) => thingOf(garment).traits), wanted].some((one) => areSamePlace(one, traits));

/** The garments that a line names for the outfits: "with my boots", "those aren't my boots". */
function garmentsNamed(turn: Turn, like: Manner, looks: readonly Look[]): AnyGarment[] {
  const { user, typed, now } = turn;
  const worn = looks.flatMap((look) => garmentsOfThing(user, look));
  const isRefused = (garment: AnyGarment) => now.unwanted.some((traits) => has(garment, traits));
  // "could the coat be longer?" wants another one
  const isToChange = (garment: AnyGarment) =>
    worn.includes(garment) && (now.wanted.shape !== undefined || !isEmpty(like));
  const named = turn.forOutfit ?? garmentsForOutfit(turn);
  const mine = thingsIn(typed).filter(
    ({ isOwn, traits }) => isOwn && now.unwanted.some(({ kind }) => kind && `${kind}` === `${traits.kind}`),
  );
  return [
    ...named.filter((garment) => !isRefused(garment) && !isToChange(garment)),
    ...mine.flatMap(({ traits }) => bestFirst(user, ownWith(user, traits), worn).slice(0, 1)),
  ];
}

/** "Something plain instead of the blouse" is a top. */
function wantedInstead(asked: Traits, refused: readonly Traits[]): Traits {
  const [kind] = refused.flatMap((traits) => traits.kind ?? []);
  const place = kind && chatWords.places.find((name) => name === kind || kindIsIn(kind, name));
  return place && !asked.kind && !isEmpty(asked) ? { ...asked, kind: [place] } : asked;
}

/** The best of the user's own things with these traits, or else of the shops'. */
function bestWith({ user, now }: Turn, traits: Traits, worn: readonly AnyGarment[]): AnyGarment | undefined {
  const isOpen = (garment: AnyGarment) =>
    !worn.includes(garment) && !now.unwanted.some((refused) => has(garment, refused));
  return bestFirst(user, ownWith(user, traits).filter(isOpen), worn)[0] ?? bestOf(user, traits);
}

const isExtra = (name: string) => extras.some((place) => name === place || kindIsIn(name, place));

/** What goes in: the garments that are named, the best extras, and something like the rest of what is asked for. */
function newsFor(turn: Turn, named: readonly AnyGarment[], asked: Traits, worn: readonly AnyGarment[]): News {
  const { kind, ...look } = asked;
  if (!kind) return { garments: [...named], wanted: look };
  const more = kind.filter(isExtra).flatMap((name) => bestWith(turn, { ...look, kind: [name] }, worn) ?? []);
  const left = kind.filter((name) => !more.some((garment) => has(garment, { kind: [name] })));
  return { garments: [...named, ...more], wanted: left.length ? { ...look, kind: left } : {} };
}

/** Whether others of their kind replace the refused things, rather than nothing, or what goes in. */
function isExchanged(turn: Turn, looks: readonly Look[], news: News, isOther: boolean, { kind, ...look }: Traits) {
  if (!kind || !looks.some((one) => isIn(one, { kind }))) return false;
  if (isEmpty(look) && needed.includes(`${kind}`)) return !replacing(news)({ kind });
  const isNew = news.garments.length > 0 || !isEmpty(news.wanted); // "swap the blazer for a cardigan"
  return !isNew && (isOther || (isEmpty(look) && isOfOne(turn, kind)));
}

/** Users who want trousers in place of "the skirt" may like another skirt. */
const isOnlyReplaced = ({ typed }: Turn, news: News, traits: Traits) =>
  replacing(news)(traits) &&
  thingsIn(typed).some((thing) => thing.isKnown && `${thing.traits.kind}` === `${traits.kind}`);

/** "In black?", of one outfit, is about what it mainly consists of. */
const mainIn = ({ items }: Look): Traits[] =>
  items
    .filter((item) => has(item, { kind: ['top', 'bottoms', 'dress'] }))
    .map(({ cut }) => ({ kind: [cut.split('/')[0]] }));

const noSwap: Swap = { garments: [], wanted: {}, another: [], refused: [], unwanted: [], like: {} };

/** "In black?" and "warmer please" change one outfit as a whole. */
function restyle(turn: Turn, look: Look, asked: Traits): Swap | undefined {
  if (asked.color) return { ...noSwap, another: mainIn(look), like: { look: asked } };
  if (turn.now.season !== 'winter' || !isEmpty(asked)) return undefined;
  const layer = layers.find((traits) => !isIn(look, traits));
  const garment = layer && bestWith(turn, layer, garmentsOfThing(turn.user, look));
  return garment && { ...noSwap, garments: [garment] };
}

/** "With my boots", "a skirt instead of the trousers", "keep the top, but change the shoes" */
export function swapIn(turn: Turn, looks: readonly Look[], its: readonly AnyGarment[]): Swap {
  const { user, text, now } = turn;
  const like = mannerOf(turn);
  const inAll = wornInAll(user, looks);
  const known = its.length ? its : garmentsNamed(turn, like, looks);
  const named = known.filter((garment) => !inAll.includes(garment));
  const asked = its.length ? {} : wantedInstead(wantedWith(turn, known), now.unwanted);
  const isOfWhole = looks.length === 1 && !named.length && !asked.kind && !now.unwanted.length;
  const restyled = isOfWhole ? restyle(turn, looks[0], asked) : undefined;
  if (restyled) return restyled;

  const isWorn = asked.kind?.every((name) => areIn(looks, { ...asked, kind: [name] })) === true;
  const isOther = mentions(text, exchanging) || (isWorn && !isEmpty(like));
  const news = newsFor(turn, named, isWorn ? {} : asked, inAll);
  const others = now.unwanted.filter((traits) => isExchanged(turn, looks, news, isOther, traits));
  const refused = now.unwanted.filter((traits) => !others.includes(traits));
  const unwanted = refused.filter((traits) => !isOnlyReplaced(turn, news, traits));
  return { ...news, another: isWorn && isOther && !others.length ? [asked] : others, refused, unwanted, like };
}
