import { catalogItem, catalogItems, type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import type { Look } from '../../looks/look';
import { offeredTo } from '../clothes/offers';
import { sumOf } from '../clothes/outfitPrices';
import { garmentNamed, ownWith } from '../clothes/picks';
import { bestFirst } from '../clothes/suitability';
import { listed, nameOf, namesOfAll } from '../script';
import { garmentMeant, garmentsShown, outfitsShown } from '../shown';
import { mentions, plain } from '../text/plainText';
import { readWish } from '../text/readWish';
import { type Reply, saidBefore, type Turn } from '../turn';
import { has, isEmpty, nameTraits, type Traits } from '../wish/wish';

/** Which of several things is the cheapest, the warmest, the most comfortable … */

interface Measure {
  words: string[];
  /** The garments with the first of these traits rank first. Without traits, the price decides. */
  order?: Traits[];
}
const measures: [name: string, Measure][] = Object.entries(closetWords.measures);

const priceOf = (garment: Garment) =>
  'price' in garment
    ? Number(garment.price)
    : catalogItem('shopItemId' in garment ? Number(garment.shopItemId) : 0)?.price;

/** Returns a function that ranks garments: the one that the user asks for has the lowest rank. */
const placesBy = (name: string, order?: Traits[]) => (garment: Garment) => {
  if (!order) return (name === 'dearer' ? -1 : 1) * (priceOf(garment) ?? Infinity);
  const place = order.findIndex((traits) => has(garment, traits));
  return place < 0 ? order.length : place;
};

/** "White or gray?", in this text or else in the one before. */
function sidesIn({ text, before }: Turn): Traits[] {
  const [last = ''] = saidBefore(before);
  return (
    [text, plain(last)]
      .map((asked) => asked.split(/ (?:or|than) /).map((side) => readWish(side).wanted))
      .find((sides) => sides.length > 1 && !sides.some(isEmpty)) ?? []
  );
}

/** The part of a reply that shows these garments. */
export function idsOf(...garments: readonly Garment[]): Pick<Reply, 'itemIds' | 'garmentIds'> {
  const garmentIds = garments.flatMap((garment) => ('image_id' in garment ? Number(garment.image_id) : []));
  const itemIds = garments.flatMap((garment) => ('id' in garment ? Number(garment.id) : []));
  return garmentIds.length ? { garmentIds } : { itemIds };
}

/** "White or gray?", "which is cheaper?": the gray ones. */
function compareSides(
  turn: Turn,
  garments: readonly Garment[],
  placeOf: (garment: Garment) => number,
  own: readonly Garment[] = ownWith(turn.user, {}),
) {
  const { user, wish } = turn;
  const sold = catalogItems.filter(({ gender }) => gender === user.profile.gender);
  const sides = sidesIn(turn).flatMap((side) => {
    const traits = { ...(wish.wanted.kind && { kind: wish.wanted.kind }), ...side };
    const shown = garments.filter((garment) => has(garment, traits));
    const all = [shown, own.filter((item) => has(item, side)), sold.filter((item) => has(item, traits))].find(
      ({ length }) => length,
    );
    const [best] = [...(all ?? [])].sort((a, b) => placeOf(a) - placeOf(b));
    return best ? { best, name: nameTraits(side, 'ones') } : [];
  });
  return sides.length > 1 ? sides.sort((a, b) => placeOf(a.best) - placeOf(b.best)) : undefined;
}

/** In what each of two garments beats the other: "warmer and dressier". */
function strengthsOf(garments: readonly Garment[]) {
  const strengths = ['warmer', 'dressier', 'better in the rain', 'more comfortable'].map((name) => {
    const [one, other] = garments.map(placesBy(name, closetWords.measures[name as 'warmer'].order));
    return one === other ? [] : one < other ? [name, undefined] : [undefined, name];
  });
  return garments.map((_, n) => listed(strengths.flatMap((names) => names[n] ?? []).slice(0, 2)));
}

/** "What's the difference between the first and the third?" */
function compareTwo({ text }: Turn, garments: readonly Garment[]): Reply | undefined {
  const places = Object.entries(chatWords.places_in_row).flatMap(([word, place]) =>
    mentions(text, [word]) ? place : [],
  );
  const [one, other] = places.length > 1 ? places.map((place) => garments.at(place)) : garments;
  if (!one || !other) return undefined;
  if (!priceOf(one) || !priceOf(other)) {
    const strengths = strengthsOf([one, other]);
    const way = strengths.every(Boolean) ? 'own_two' : strengths.some(Boolean) ? 'own_one' : 'even';
    const [best, second] = strengths[0] ? [0, 1] : [1, 0];
    const names = [one, other].map((garment) => `the ${nameOf(garment)}`);
    const facts = {
      best: [names[best]],
      measure: [strengths[best]],
      other: [names[second]],
      less: [strengths[second]],
    };
    return { lines: chat.compared[way], facts, ...idsOf(one, other) };
  }
  const facts = {
    one: [nameOf(one)],
    one_material: [materialOf(one) ?? ''],
    one_price: [`${priceOf(one)}`],
    other: [nameOf(other)],
    other_material: [materialOf(other) ?? ''],
    other_price: [`${priceOf(other)}`],
  };
  return { lines: chat.compared.two, facts, itemIds: [one, other].flatMap((garment) => idsOf(garment).itemIds ?? []) };
}

/** The answer to "which is cheaper?", about these garments or those just shown; undefined if the text compares nothing. */
export function compare(turn: Turn, garments: readonly Garment[] = garmentsShown(turn, 2)): Reply | undefined {
  const { user, text, now, before } = turn;
  if (mentions(text, ['difference', 'compare']) && garments.length)
    return isEmpty(now.wanted) ? compareTwo(turn, garments) : undefined; // "between a blazer and a jacket"
  const [name, { order }] = measures.find(([, { words }]) => mentions(text, words)) ?? ['', {} as Measure];
  if (!name) return undefined;
  const placeOf = placesBy(name, order);

  const found = compareSides(turn, garments, placeOf);
  // what they own mostly has no price to compare with the shops'
  const unpriced = order ? [] : (found ?? []).filter(({ best }) => !priceOf(best));
  const sides = unpriced.length === 1 ? compareSides(turn, [], placeOf, []) : found;
  if (sides) {
    const [one, other] = sides;
    const isPaid = !order && sides.every(({ best }) => 'image_id' in best);
    if (isPaid) return { lines: chat.compared.paid, ...idsOf(one.best) };
    const facts = { best: [`the ${one.name}`], other: [other.name], measure: [name] };
    const prices = { price: [`${priceOf(one.best)}`], other_price: [`${priceOf(other.best)}`] };
    return { lines: chat.compared[order ? 'best' : 'prices'], facts: { ...facts, ...prices }, ...idsOf(one.best) };
  }

  const looks = outfitsShown(user, before);
  if (looks.length > 1 && !now.wanted.kind) {
    const worth = ({ items }: Look) =>
      order
        ? items.reduce((sum, item) => sum + placeOf(item), 0) / items.length
        : (name === 'dearer' ? -1 : 1) * sumOf(items);
    const [look] = [...looks].sort((a, b) => worth(a) - worth(b));
    const facts = { best: [`“${look.title}”`], title: [look.title], price: [`${sumOf(look.items)}`], measure: [name] };
    return { lines: chat.compared[order ? 'best' : 'outfits'], facts, lookIds: [look.look_id] };
  }

  const { kind } = now.wanted;
  const asked = kind ? garments.filter((garment) => has(garment, { kind })) : garments;
  const ranked = bestFirst(user, asked).sort((a, b) => placeOf(a) - placeOf(b));
  const [best] = ranked;
  if (!best) return undefined;
  const price = priceOf(best);
  if (!order) {
    const facts = { best: [`the ${nameOf(best)}`], price: [`${price}`] };
    return { lines: chat.compared[price ? 'price' : 'paid'], facts, ...idsOf(best) };
  }
  const equal = ranked.filter((garment) => placeOf(garment) === placeOf(best));
  const isEven = equal.length === ranked.length && equal.length > 1;
  const facts = { best: [namesOfAll(equal.slice(0, isEven ? 1 : 3))], measure: [name] };
  return { lines: chat.compared[isEven ? 'even' : 'best'], facts, ...idsOf(...(isEven ? [best] : equal.slice(0, 5))) };
}

/** "Compare the camel coat and the trench." */
export const compareNamed = (turn: Turn) =>
  compareTwo(
    turn,
    turn.text.split(/ (?:and|or|with|to) /).flatMap((side) => garmentNamed(turn.user, readWish(side).wanted) ?? []),
  );

/** "Does it come in another color?" */
export function showOtherColors(turn: Turn): Reply | undefined {
  const garment = garmentMeant(turn);
  if (!garment || !('id' in garment)) return undefined;
  const others = offeredTo(turn.user).filter(({ cut, color }) => cut === garment.cut && color !== garment.color);
  const best = bestFirst(turn.user, others).slice(0, 8);
  return {
    lines: chat.compared[best.length ? 'colors' : 'one_color'],
    facts: { item: [nameOf(garment)], colors: [listed([...new Set(best.map(({ color }) => color))].slice(0, 4))] },
    itemIds: best.map(({ id }) => id),
    garment,
  };
}
