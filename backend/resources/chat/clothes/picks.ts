import { type CatalogItem, catalogItems, colorValue, type Garment, roleOf } from '../../../content/catalog';
import { isInSeason, otherSeason } from '../../../content/seasons';
import { closetOf, type OwnGarment, wardrobeOf } from '../../../items/closet';
import { goTogether } from '../../../items/matching';
import { colorDistance, scoreOf, speakFor } from '../../../items/score';
import type { User } from '../../../users';
import {
  has,
  isWelcome,
  kindNear,
  lookStyleOf,
  type Manner,
  noWish,
  shadesOf,
  type Traits,
  type Wish,
  wantedOf,
} from '../wish/wish';
import {
  fulfills,
  isAffordable,
  isAsFormal,
  isForWeather,
  isInexpensive,
  isWornFor,
  offeredTo,
  preferably,
  scoreFor,
} from './offers';
import { isInTone } from './tones';

/** What the stylist finds for a user: by their style, their words, or a garment. */

export type Pick = 'style' | 'wish' | 'item' | 'similar' | 'better' | 'wardrobe' | 'wardrobe_with_item' | 'shown';

/** One of the user's own, or one of a shop. */
export type AnyGarment = OwnGarment | CatalogItem;

export interface Talk {
  wish: Wish;
  /** The price limit that these outfits keep to, if the user has just asked for one. */
  most?: number;
  /** The garment that the talk is about. */
  garment?: AnyGarment;
  /** What every outfit has to have, if that's more than one garment. */
  garments?: readonly AnyGarment[];
  /** What the user has seen last. */
  shown: readonly AnyGarment[];
  /** What is wanted to go with `garment`. Undefined for anything. */
  company?: Traits;
  /** Items that the user has seen in this chat, alone or in outfits. */
  seen: ReadonlySet<number>;
  seenLooks: ReadonlySet<number>;
  /** The outfits that the user wants changed. */
  change?: Change;
}

export interface Change {
  lookIds: number[];
  /** These are replaced by others of their kind: "other shoes". */
  another: readonly Traits[];
  /** What the user has just refused. */
  refused: readonly Traits[];
  /** How the new things have to be: "darker trousers", "in black". */
  like: Manner;
}

const shuffled = (id: number) => ((id * 2654435761) % 2 ** 32) / 2 ** 32;

/** Some of each subcategory, so that a row isn't all skirts. */
function someOfEach(items: CatalogItem[], count: number) {
  const idOf = ({ subcategory }: CatalogItem) => subcategory.clothing_subcategory_id;
  const ofEach = Math.max(2, Math.ceil(count / new Set(items.map(idOf)).size));
  const counts: Record<number, number> = {};
  return items.filter((item) => (counts[idOf(item)] = (counts[idOf(item)] ?? 0) + 1) <= ofEach);
}

/** The first of each list, then the second of each … */
export const inTurn = <T>(lists: T[][]) =>
  lists
    .flatMap((list, n) => list.map((one, i) => ({ one, place: i + n / lists.length })))
    .sort((a, b) => a.place - b.place)
    .map(({ one }) => one);

/** The shops sell no whole suits. */
export const areSuit = (jacket: CatalogItem, trousers: CatalogItem) =>
  jacket.role === 'outer' &&
  trousers.role === 'bottom' &&
  jacket.pattern === trousers.pattern &&
  colorDistance(colorValue(jacket.color), colorValue(trousers.color)) < 0.06;

/** Each jacket with its trousers. */
function inPairs(items: CatalogItem[]) {
  const pairs = items.flatMap((jacket) => {
    const trousers = items.find((item) => areSuit(jacket, item));
    return trousers ? [jacket, trousers] : [];
  });
  return pairs.length ? pairs : items;
}

/** The items that suit a user best. `worth` comes before that. */
const best = ({ profile }: User, items: readonly CatalogItem[], worth: (item: CatalogItem) => number = () => 0) =>
  items
    .map((item) => ({ item, worth: worth(item) + scoreOf(item, profile).score / 100 + shuffled(item.id) / 4 }))
    .sort((a, b) => b.worth - a.worth)
    .map(({ item }) => item);

const isSuiting =
  ({ profile }: User) =>
  (item: CatalogItem) =>
    speakFor(scoreOf(item, profile));

type ItemTest = (item: CatalogItem) => boolean;
/** Applies each test that leaves at least so many items; the first tests matter most. */
const narrowed = (items: CatalogItem[], tests: readonly ItemTest[], least?: number) =>
  tests.reduce((left, test) => preferably(left, test, least), items);

/** Items that go with a garment. */
function itemsBeside(user: User, garment: NonNullable<Talk['garment']>, { wish, company = {}, seen }: Talk) {
  const offered = offeredTo(user);
  const all = offered.filter((item) => has(item, company));
  const asked = all.length ? all : offered.filter((item) => has(item, { kind: company.kind }));
  const fitting = narrowed(
    asked,
    [
      (item) => goTogether(garment, item),
      (item) => isWelcome(item, { ...wish, wanted: company }),
      (item) => isAffordable(item, wish),
      (item) => isWornFor(lookStyleOf(wish), item),
      (item) => !wish.season || isInSeason(item, wish.season),
      (item) => !wish.season || !isInSeason(item, otherSeason[wish.season]), // a coat, rather than any blazer
      (item) => isAsFormal(item, wish),
    ],
    1,
  );
  const isDear = fitting.some((item) => !isAffordable(item, wish)); // then the cheapest comes first
  return best(user, narrowed(fitting, [({ id }) => !seen.has(id), isSuiting(user)]), ({ price }) =>
    isDear ? -price : 0,
  );
}

const subcategoryOf = (garment: NonNullable<Talk['garment']>) =>
  'subcategoryId' in garment ? garment.subcategoryId : garment.subcategory.clothing_subcategory_id;

/** Items of the same kind as a garment. "Better" ones suit the user. */
export function itemsLike(
  user: User,
  garment: NonNullable<Talk['garment']>,
  pick: 'similar' | 'better',
  { seen }: { seen: Talk['seen'] },
) {
  const sameKind = offeredTo(user).filter(
    ({ subcategory }) => subcategory.clothing_subcategory_id === subcategoryOf(garment),
  );
  const tests: ItemTest[] = [({ id }) => !seen.has(id), ...(pick === 'better' ? [isSuiting(user)] : [])];
  const nearness = (item: CatalogItem) =>
    (item.cut === garment.cut ? 1 : 0) - 4 * colorDistance(colorValue(item.color), colorValue(garment.color));
  return best(user, narrowed(sameKind, tests, 1), nearness);
}

/** Items for a wish that names one kind of garment, or none. */
function itemsOfKind(user: User, wish: Wish, seen: Talk['seen']) {
  const { wanted, season, occasion, isCheap } = wish;
  const isSuit = wanted.kind?.includes('suit'); // hardly any are left for one season
  const suits = isSuiting(user);
  const asked = narrowed(
    offeredTo(user).filter((item) => fulfills(item, wish)),
    [
      (item) => isInTone(item, wish),
      ({ id }) => !seen.has(id),
      (item) => isSuit || !occasion || isWornFor(lookStyleOf(wish), item),
    ],
    1,
  );
  const fitting = narrowed(asked, [
    (item) => isForWeather(item, wish),
    (item) => isSuit || !season || isInSeason(item, season),
    (item) => isSuit || !season || !isInSeason(item, otherSeason[season]), // boots, rather than any shoes
    (item) => isAsFormal(item, wish),
    (item) => !isCheap || isInexpensive(item),
    (item) => wanted.kind !== undefined || suits(item),
    (item) => !isCheap || scoreOf(item, user.profile).details.color !== false,
  ]);
  const shades = wanted.color?.flatMap(shadesOf) ?? [];
  const worth = (item: CatalogItem) =>
    (suits(item) ? 1 : 0) - shades.indexOf(item.color) / (shades.length || 1) - item.priceTier / 8;
  const ranked = best(user, fitting, isCheap ? ({ price }) => -price : worth);
  return isSuit ? inPairs(ranked) : ranked;
}

/** Items for a wish. If it names several kinds, they take turns. */
function itemsFor(user: User, wish: Wish, { seen }: Talk) {
  const { kind } = wish.wanted;
  if (!kind) return itemsOfKind(user, wish, seen);
  const found = kind.map((name) => itemsOfKind(user, { ...wish, wanted: wantedOf(wish, name) }, seen));
  const all = [...new Set(inTurn(found))];
  return wish.isCheap ? all.sort((a, b) => a.price - b.price) : all;
}

export function pickItems(user: User, pick: Pick, talk: Talk, count: number): number[] {
  const { garment } = talk;
  const first = (items: CatalogItem[]) => items.slice(0, count).map(({ id }) => id);
  if (garment && pick === 'item') return first(someOfEach(itemsBeside(user, garment, talk), count));
  if (garment && (pick === 'similar' || pick === 'better')) return first(itemsLike(user, garment, pick, talk));
  return first(someOfEach(itemsFor(user, pick === 'wish' ? talk.wish : noWish, talk), count));
}

/** "The blue one" is the bluest of them. */
export function purest<T extends object>(garments: readonly T[], { color = [] }: Traits): readonly T[] {
  const isOf = (shade: string) => (garment: T) => 'color' in garment && garment.color === shade;
  const shade = color.flatMap((name) => [name, ...shadesOf(name)]).find((name) => garments.some(isOf(name)));
  return shade ? garments.filter(isOf(shade)) : garments;
}

/** The garments with these traits. "The chestnut coat" isn't the tobacco one, if there is one of just that color. */
export const called = <T extends Garment>(garments: readonly T[], traits: Traits): T[] =>
  preferably(
    garments.filter((garment) => has(garment, traits)),
    ({ color }) => traits.color?.includes(color) === true,
    1,
  );

/** The user's own garments with these traits, the newest first. */
export const ownWith = (user: User, traits: Traits) =>
  wardrobeOf(user)
    .filter((garment) => has(garment, traits))
    .toReversed();

/** The newest garment and what goes with it, from head to toe; without company, the newest ones. */
export function pickOwn(user: User, count: number): number[] {
  const own = wardrobeOf(user).toReversed();
  const [newest] = own;
  const company = own.filter((garment) => goTogether(newest, garment));
  const isFirstOfItsPlace = (garment: OwnGarment) =>
    company.find((other) => roleOf(other) === roleOf(garment)) === garment;
  const set = [newest, ...company.filter(isFirstOfItsPlace)];
  return (company.length ? set : own).slice(0, count).map(({ image_id }) => image_id);
}

export const garmentWith = (user: User, imageId?: number) =>
  closetOf(user).find(({ image_id }) => image_id === imageId);

/** The garment that a text names: the user's own, or else the shops' item with the closest color. */
export function garmentNamed(user: User, traits: Traits): Talk['garment'] {
  const { kind, color = [] } = traits;
  if (!kind) return undefined;
  const wanted = { kind, ...(color.length && { color }) };
  const near = catalogItems.filter((item) => has(item, { kind: kind.map(kindNear) }));
  const items = preferably(near, ({ gender }) => gender === user.profile.gender, 1); // men have skirts, too
  const shades = color.flatMap(shadesOf);
  const distanceTo = (item: CatalogItem) =>
    Math.min(...shades.map((shade) => colorDistance(colorValue(item.color), colorValue(shade))));
  const byColor = preferably([...items], (item) => color.includes(item.color), 1); // "blush" isn't chalk, though near it
  const closest = shades.length ? byColor.sort((a, b) => distanceTo(a) - distanceTo(b)) : items;
  const theirs = preferably(ownWith(user, wanted), (garment) => has(garment, traits), 1); // "the pleated skirt"
  const [own] = theirs.sort((a, b) => scoreFor(user, b) - scoreFor(user, a));
  return own ?? closest.at(0);
}
