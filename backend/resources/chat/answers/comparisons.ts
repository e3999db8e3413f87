import { catalogItem, catalogItems, type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import type { Look } from '../../looks/look';
import { sumOf } from '../clothes/outfitPrices';
import { ownWith } from '../clothes/picks';
import { bestFirst } from '../clothes/suitability';
import { garmentSeen } from '../pointedAt';
import { listed, nameOf, namesOfAll } from '../script';
import { garmentsShown, outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import { choicesOf, thingsNamed } from '../topic';
import type { Reply, Turn } from '../turn';
import { has, type Traits } from '../wish/wish';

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
  const sides = choicesOf(turn).flatMap(({ name, traits: side }) => {
    const traits = { ...(wish.wanted.kind && { kind: wish.wanted.kind }), ...side };
    const shown = garments.filter((garment) => has(garment, traits));
    const all = [shown, own.filter((item) => has(item, traits)), sold.filter((item) => has(item, traits))].find(
      ({ length }) => length,
    );
    const [best] = [...(all ?? [])].sort((a, b) => placeOf(a) - placeOf(b));
    return best ? { best, name } : [];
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

/** "The first or the third?" */
export const placesNamed = (text: string) =>
  Object.entries(chatWords.places_in_row).flatMap(([word, place]) => (mentions(text, [word]) ? place : []));

/** "What's the difference between the first and the third?" */
function compareTwo({ text }: Turn, garments: readonly Garment[]): Reply | undefined {
  const places = placesNamed(text);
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

/** "What's the difference between them?" */
function tellDifference(turn: Turn, garments: readonly Garment[]): Reply | undefined {
  const { user, text, now } = turn;
  // "the camel coat and the trench"
  const named = thingsNamed(turn).flatMap(({ traits }) => garmentSeen(turn, traits) ?? ownWith(user, traits)[0] ?? []);
  // "the two loafers, the 110 and the 129"
  const alike = garments.filter((garment) => has(garment, now.wanted));
  const priced = alike.filter((garment) => mentions(text, [`${priceOf(garment)}`]));
  return compareTwo(turn, [named, priced, alike].find(({ length }) => length > 1) ?? []);
}

/** "Which is warmer, wool or cotton?" */
function chooseSide(turn: Turn, garments: readonly Garment[], name: string, order?: Traits[]): Reply | undefined {
  const placeOf = placesBy(name, order);
  const found = compareSides(turn, garments, placeOf);
  // what they own mostly has no price to compare with the shops'
  const unpriced = order ? [] : (found ?? []).filter(({ best }) => !priceOf(best));
  const sides = unpriced.length === 1 ? compareSides(turn, [], placeOf, []) : found;
  if (!sides) return undefined;
  const [one, other] = sides;
  const isPaid = !order && sides.every(({ best }) => 'image_id' in best);
  if (isPaid) return { lines: chat.compared.paid, ...idsOf(one.best) };
  const facts = { best: [one.name], other: [other.name], measure: [name] };
  const prices = { price: [`${priceOf(one.best)}`], other_price: [`${priceOf(other.best)}`] };
  return { lines: chat.compared[order ? 'best' : 'prices'], facts: { ...facts, ...prices }, ...idsOf(one.best) };
}

/** "Which outfit is the cheapest?" */
function chooseOutfit({ user, now, before }: Turn, name: string, order?: Traits[]): Reply | undefined {
  const looks = outfitsShown(user, before);
  if (looks.length < 2 || now.wanted.kind) return undefined;
  const placeOf = placesBy(name, order);
  const worth = ({ items }: Look) =>
    order
      ? items.reduce((sum, item) => sum + placeOf(item), 0) / items.length
      : (name === 'dearer' ? -1 : 1) * sumOf(items);
  const [look] = [...looks].sort((a, b) => worth(a) - worth(b));
  const sum = sumOf(look.items);
  if (!order && !sum) return { lines: chat.compared.paid, lookIds: [look.look_id] };
  const facts = { best: [`“${look.title}”`], title: [look.title], price: [`${sum}`], measure: [name] };
  return { lines: chat.compared[order ? 'best' : 'outfits'], facts, lookIds: [look.look_id] };
}

/** "Which of them is the warmest?" */
function chooseGarment({ user, now }: Turn, garments: readonly Garment[], name: string, order?: Traits[]) {
  const placeOf = placesBy(name, order);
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

/** The answer to "which is cheaper?", about these garments or those just shown; undefined if the text compares nothing. */
export function compare(turn: Turn, garments: readonly Garment[] = garmentsShown(turn, 2)): Reply | undefined {
  if (mentions(turn.text, ['difference', 'compare'])) return tellDifference(turn, garments);
  const measure = measures.find(([, { words }]) => mentions(turn.text, words));
  if (!measure) return undefined;
  const [name, { order }] = measure;
  return (
    chooseSide(turn, garments, name, order) ??
    chooseOutfit(turn, name, order) ??
    chooseGarment(turn, garments, name, order)
  );
}
