import { type CatalogItem, catalogItem, catalogItems, type Garment, materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import type { Look } from '../../looks/look';
import { sumOf } from '../clothes/outfitPrices';
import { type AnyGarment, garmentNamed, ownWith } from '../clothes/picks';
import { bestFirst } from '../clothes/suitability';
import { garmentSeen } from '../pointedAt';
import { listed, nameOf, namesOfAll } from '../script';
import { garmentsOf, garmentsShown, outfitsShown, recent } from '../shown';
import { mentions } from '../text/plainText';
import { choicesOf, thingsNamed } from '../topic';
import type { Reply, Turn } from '../turn';
import { has, isEmpty, type Traits } from '../wish/wish';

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

const best = <T>(things: readonly T[], placeOf: (thing: T) => number): T | undefined =>
  [...things].sort((a, b) => placeOf(a) - placeOf(b))[0];

/** "White or gray?", then "which is cheaper?": the gray ones. */
function chooseSide(turn: Turn, garments: readonly Garment[], name: string, order?: Traits[]): Reply | undefined {
  const { user, wish } = turn;
  const placeOf = placesBy(name, order);
  const sold = catalogItems.filter(({ gender }) => gender === user.profile.gender);
  // most of what users own has no price
  const pools = order ? [garments, ownWith(user, {}), sold] : [garments.filter(priceOf), sold];
  const sides = choicesOf(turn).flatMap((side) => {
    const traits = { kind: wish.wanted.kind, ...side.traits };
    const found = pools.map((pool) => pool.filter((garment) => has(garment, traits))).find(({ length }) => length);
    const garment = best(found ?? [], placeOf);
    return garment ? { name: side.name, garment, place: placeOf(garment) } : [];
  });
  const [one, other] = sides.sort((a, b) => a.place - b.place);
  if (!other) return undefined;
  const facts = {
    best: [one.name],
    other: [other.name],
    measure: [name],
    price: [`${priceOf(one.garment)}`],
    other_price: [`${priceOf(other.garment)}`],
  };
  return { lines: chat.compared[order ? 'best' : 'prices'], facts, ...idsOf(one.garment) };
}

/** "The first or the third?" */
export const placesNamed = (text: string) => [
  ...new Set(Object.entries(chatWords.places_in_row).flatMap(([word, place]) => (mentions(text, [word]) ? place : []))),
];

/** In what one of two garments beats the other: "warmer and dressier". */
const strengthsOf = (one: Garment, other: Garment) =>
  ['warmer', 'dressier', 'better in the rain', 'more comfortable'].filter((name) => {
    const placeOf = placesBy(name, closetWords.measures[name as 'warmer'].order);
    return placeOf(one) < placeOf(other);
  });

/** In what two garments differ, if no price tells it. */
function tellStrengths(one: Garment, other: Garment): Reply {
  const [strengths, others] = [strengthsOf(one, other), strengthsOf(other, one)];
  if (!strengths.length && others.length) return tellStrengths(other, one);
  const facts = {
    best: [`the ${nameOf(one)}`],
    measure: [listed(strengths.slice(0, 2))],
    other: [`the ${nameOf(other)}`],
    less: [listed(others.slice(0, 2))],
  };
  const way = others.length ? 'own_two' : strengths.length ? 'own_one' : 'even';
  return { lines: chat.compared[way], facts, ...idsOf(one, other) };
}

/** The two things that the user has asked about last, one after the other. */
export function lastAskedAbout({ user, before }: Turn): AnyGarment[] {
  const asked = before.slice(0, recent).flatMap(({ aboutItem }) => (aboutItem ? garmentsOf(user, { aboutItem }) : []));
  return [...new Set(asked)].slice(0, 2).reverse();
}

/** "What's the difference between the first and the third?", "compare the two for me" */
function tellDifference(turn: Turn, garments: readonly Garment[]): Reply | undefined {
  const named = thingsNamed(turn).flatMap(
    ({ traits }) => garmentSeen(turn, traits) ?? garmentNamed(turn.user, traits) ?? [],
  );
  const counted = placesNamed(turn.text).flatMap((place) => garments.at(place) ?? []);
  const pairs = [named, counted, lastAskedAbout(turn), garments];
  const [one, other] = pairs.find(({ length }) => length > 1) ?? [];
  if (!one || !other) return undefined;
  if (!priceOf(one) || !priceOf(other)) return tellStrengths(one, other);
  const facts = {
    one: [nameOf(one)],
    one_material: [materialOf(one) ?? ''],
    one_price: [`${priceOf(one)}`],
    other: [nameOf(other)],
    other_material: [materialOf(other) ?? ''],
    other_price: [`${priceOf(other)}`],
  };
  return { lines: chat.compared.two, facts, ...idsOf(one, other) };
}

/** "Which outfit is the cheapest?" */
function chooseOutfit({ user, now, before }: Turn, name: string, order?: Traits[]): Reply | undefined {
  const looks = outfitsShown(user, before);
  if (looks.length < 2 || now.wanted.kind) return undefined;
  const placeOf = placesBy(name, order);
  const average = ({ items }: Look) => items.reduce((sum, item) => sum + placeOf(item), 0) / items.length;
  const price = ({ items }: Look) => (name === 'dearer' ? -1 : 1) * sumOf(items);
  const look = best(looks, order ? average : price)!;
  const lookIds = [look.look_id];
  const sum = sumOf(look.items);
  if (!order && !sum) return { lines: chat.compared.paid, lookIds };
  const facts = { best: [`“${look.title}”`], title: [look.title], price: [`${sum}`], measure: [name] };
  return { lines: chat.compared[order ? 'best' : 'outfits'], facts, lookIds };
}

/** "Which of them is the warmest?" */
function chooseGarment({ user, now }: Turn, garments: readonly Garment[], name: string, order?: Traits[]) {
  const placeOf = placesBy(name, order);
  const asked = garments.filter((garment) => has(garment, now.wanted));
  const garment = best(bestFirst(user, asked), placeOf);
  if (!garment) return undefined;
  if (!order) {
    const price = priceOf(garment);
    const facts = { best: [`the ${nameOf(garment)}`], price: [`${price}`] };
    return { lines: chat.compared[price ? 'price' : 'paid'], facts, ...idsOf(garment) };
  }
  const equal = asked.filter((other) => placeOf(other) === placeOf(garment)).slice(0, 3);
  return { lines: chat.compared.best, facts: { best: [namesOfAll(equal)], measure: [name] }, ...idsOf(...equal) };
}

const reducing = ['discount', 'discounted', 'reduced', 'reduction', 'marked down', 'on sale', 'in the sale'];

/** "Which has the biggest discount?", "was it reduced?" */
export function tellReduction({ text, now }: Turn, garments: readonly Garment[]): Reply | undefined {
  const isOfThese = isEmpty(now.wanted) || garments.some((garment) => has(garment, now.wanted));
  const sold =
    isOfThese && mentions(text, reducing)
      ? garments.flatMap((garment) => ('id' in garment ? (catalogItem(Number(garment.id)) ?? []) : []))
      : [];
  const [best] = sold.sort((a, b) => savedOn(b) - savedOn(a));
  if (!best) return undefined;
  const facts = { item: [nameOf(best)], price: [`${best.price}`], before: [`${best.oldPrice}`] };
  return { lines: chat.price[best.oldPrice ? 'reduced' : 'not_reduced'], facts, garment: best };
}
const savedOn = ({ price, oldPrice = price }: CatalogItem) => oldPrice - price;

/** The answer to "which is cheaper?", about these garments or those just shown; undefined if the text compares nothing. */
export function compare(turn: Turn, garments: readonly Garment[] = garmentsShown(turn, 2)): Reply | undefined {
  if (mentions(turn.text, ['difference', 'compare'])) return tellDifference(turn, garments);
  const ofReduction = tellReduction(turn, garments);
  if (ofReduction) return ofReduction;
  const [name, measure] = measures.find(([, { words }]) => mentions(turn.text, words)) ?? [];
  if (!name) return undefined;
  const order = measure?.order;
  return (
    chooseSide(turn, garments, name, order) ??
    chooseOutfit(turn, name, order) ??
    chooseGarment(turn, garments, name, order)
  );
}
