import { catalogItems } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import type { Look } from '../../looks/look';
import { advise } from '../acts/advice';
import type { AnyGarment } from '../clothes/picks';
import { roles } from '../messages';
import { garmentSeen, isCounted, likeliest, thingsInMind, thingsPointedAt } from '../pointedAt';
import { listed, nameOf } from '../script';
import { chosenSoFar, garmentsOf, garmentsOfThing, isForSale, isLook, newestPictures, outfitsShown } from '../shown';
import { mentions, plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Reply, Responder, Turn } from '../turn';
import { has, isEmpty, nameTraits, noWish } from '../wish/wish';
import { compare, tellReduction } from './comparisons';

/** What things cost, each by itself or all together. */

/** A part of a sum: the first sneakers, or "a bag for 80". What the user owns costs nothing. */
interface Part {
  name: string;
  price?: number;
}

const together = [
  'whole outfit',
  'whole look',
  'whole thing',
  'all of it',
  'all that',
  'together',
  'total',
  'sum',
  'add',
  'all in',
  'altogether',
  'combined',
  'both',
  'everything',
];
const joints = /\b(?:and|plus|with)\b|[+&,]/i;

const priceOf = (garment: AnyGarment) => ('price' in garment ? garment.price : undefined);
const partOf = (garment: AnyGarment): Part => ({ name: `the ${nameOf(garment)}`, price: priceOf(garment) });
const inWords = (parts: readonly Part[]) => listed(parts.map(({ name, price }) => `$${price} for ${name}`));

function sumUp(parts: readonly Part[]): Reply {
  const paid = parts.filter(({ price }) => price);
  const sum = paid.reduce((all, { price = 0 }) => all + price, 0);
  const way = !paid.length ? 'own' : paid.length < parts.length ? 'sum_with_own' : 'sum';
  return { lines: chat.price[way], facts: { sum: [`${sum}`], parts: [inWords(paid)] } };
}

/** What one thing costs that the line names or points at: "the second", "coat 67". */
function partOfSum(turn: Turn, said: string): Part[] {
  const { wanted } = readWish(said);
  const part = { ...turn, typed: said, text: plain(said), now: { ...noWish, wanted } };
  if (isEmpty(wanted) && !isCounted(part)) return [];
  const garments = thingsPointedAt(part).flatMap((thing) => garmentsOfThing(turn.user, thing));
  const [garment] = likeliest(turn, garments);
  if (garment) return [partOf(garment)];
  const price = Number(/\d{2,}/.exec(said)?.[0]);
  return price ? [{ name: `the ${nameTraits(wanted, 'rest')}`, price }] : [];
}

/** "How much is the skirt?", "and the top?", "and together?" */
function askedInRow({ user, before }: Turn): AnyGarment[] {
  const said = before.filter(({ role }) => role === roles.user);
  const end = said.findIndex(({ act }) => act !== 'price');
  const asked = said.slice(0, end < 0 ? undefined : end).flatMap(({ aboutItem }) => garmentsOf(user, { aboutItem }));
  return [...new Set(asked)].reverse();
}

/** "+ the sunglasses", "total with the boots?" */
const goingOn = /(?:^\W*(?:(?:and|ok|okay) )*|\b(?:total|together) )(?:\+|plus\b|with\b)/i;

/** At least so many things of which the talk was: those asked about, those named last, or those chosen. */
function talkedOf(turn: Turn, least: number): AnyGarment[] {
  const last = turn.before.find(({ role }) => role === roles.user);
  const named = last?.things?.flatMap(({ traits }) => garmentSeen(turn, traits) ?? []) ?? [];
  return [askedInRow(turn), named, chosenSoFar(turn)].find(({ length }) => length >= least) ?? [];
}

/** "How much are the coat and the boots?", "and all together?" */
function addUp(turn: Turn): Reply | undefined {
  const named = turn.typed.split(joints).flatMap((said) => partOfSum(turn, said));
  const goesOn = named.length === 1 && goingOn.test(turn.typed);
  const isOpen = !named.length && mentions(turn.text, together) && !newestPictures(turn.before)?.lookIds; // that's the outfits' price
  const before = goesOn ? talkedOf(turn, 1) : isOpen ? talkedOf(turn, 2) : [];
  const parts = [...before.map(partOf), ...named];
  return parts.length > 1 ? sumUp(parts) : undefined;
}

/** The outfit that was asked about last: "how much is the second?", then "and without the bag?" */
function outfitInMind({ before, ...turn }: Turn): Look[] {
  const last = before.find(({ role }) => role === roles.user);
  return thingsPointedAt({ ...turn, before, text: plain(last?.text ?? ''), now: noWish }).filter(isLook);
}

function priceOfOutfits({ user, now }: Turn, looks: readonly Look[]): Reply {
  const left = looks.map((look) =>
    garmentsOfThing(user, look).filter((garment) => !now.unwanted.some((traits) => has(garment, traits))),
  );
  if (left.length === 1) return sumUp(left[0].map(partOf));
  const sums = left.map((garments) => garments.reduce((sum, garment) => sum + (priceOf(garment) ?? 0), 0));
  return { lines: chat.price.outfits, facts: { prices: [listed(sums.map((sum) => `$${sum}`))] } };
}

/** "Does that include the shoes?" */
function tellIncluded({ user, text, now, before }: Turn): Reply | undefined {
  const looks = outfitsShown(user, before);
  if (!looks.length || !mentions(text, ['include', 'included'])) return undefined;
  const areIn = looks.every(({ items }) => items.some((item) => has(item, now.wanted)));
  const facts = { things: [nameTraits(now.wanted, 'things')] };
  return { lines: chat.price[areIn ? 'included' : 'not_included'], facts };
}

/** So many prices can be told one by one. */
const few = 4;

function priceOfEach(garments: readonly AnyGarment[]): Reply {
  const [first, ...others] = [...garments].sort((a, b) => (priceOf(a) ?? 0) - (priceOf(b) ?? 0));
  const dearest = others.at(-1);
  const before = 'oldPrice' in first ? first.oldPrice : undefined;
  if (!dearest) {
    const facts = { item: [nameOf(first)], price: [`${priceOf(first)}`], before: [`${before}`] };
    return { lines: chat.price[before ? 'reduced' : 'one'], facts, garment: first };
  }
  if (garments.length <= few) return { lines: chat.price.each, facts: { parts: [inWords(garments.map(partOf))] } };
  return {
    lines: chat.price.several,
    facts: { least: [inWords([partOf(first)])], most: [inWords([partOf(dearest)])] },
  };
}

/** "How much is a cashmere scarf?", when none is on show. */
function priceInShops({ user, wish, kept }: Turn): Reply {
  const items = catalogItems.filter((item) => item.gender === user.profile.gender && has(item, wish.wanted));
  if (items.length && items.length <= few) return { wish, ...priceOfEach(items) };
  const prices = items.map(({ price }) => price);
  const facts = {
    things: [nameTraits(wish.wanted, 'ones')],
    least: [`${Math.min(...prices)}`],
    most: [`${Math.max(...prices)}`],
  };
  return items.length ? { lines: chat.price.sold, facts, wish } : { lines: chat.price.none, facts, wish: kept };
}

/** "How much is the first?", "what do the boots cost?" */
export const tellPrice: Responder = (turn) => {
  const { user, now, kept } = turn;
  const named = thingsPointedAt(turn);
  const pointedAt = named.length || !now.unwanted.length ? named : outfitInMind(turn);
  const seen = pointedAt.flatMap((thing) => garmentsOfThing(user, thing));
  const told =
    tellIncluded(turn) ?? tellReduction(turn, seen) ?? compare(turn, seen.length > 1 ? seen : undefined) ?? addUp(turn);
  if (told) return { wish: kept, ...told };
  if (!pointedAt.length && !isEmpty(now.wanted)) return priceInShops(turn);
  const inMind = thingsInMind(turn);
  const things = pointedAt.length ? pointedAt : inMind.filter(isForSale);
  if (!things.length) return inMind.length ? { lines: chat.price.own, wish: kept } : advise(turn);
  const looks = things.filter(isLook);
  const garments = things.flatMap((thing) => (isLook(thing) ? [] : thing));
  return { wish: kept, ...(looks.length ? priceOfOutfits(turn, looks) : priceOfEach(likeliest(turn, garments))) };
};
