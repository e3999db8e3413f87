import { type CatalogItem, catalogItems, colorValue, roleOf } from '../../../content/catalog';
import { isInSeason } from '../../../content/seasons';
import { closetOf, type OwnGarment, wardrobeOf } from '../../../items/closet';
import { goTogether } from '../../../items/matching';
import { colorDistance, scoreOf, speakFor } from '../../../items/score';
import type { User } from '../../../users';
import { has, isWelcome, lookStyleOf, noWish, shadesOf, type Traits, type Wish } from '../wish/wish';
import { fulfills, isAffordable, isAsFormal, isForWeather, isWornFor, offeredTo, preferably } from './offers';
import { isInTone } from './tones';

/** What the stylist finds for a user: by their style, their words, or a garment. */

export type Pick = 'style' | 'wish' | 'item' | 'similar' | 'better' | 'wardrobe' | 'wardrobe_with_item' | 'shown';

export interface Talk {
  wish: Wish;
  /** The garment that the talk is about: their own, or one of a shop. */
  garment?: OwnGarment | CatalogItem;
  /** What the user has seen last. */
  shown: readonly (OwnGarment | CatalogItem)[];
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
  another?: Traits;
}

const shuffled = (id: number) => ((id * 2654435761) % 2 ** 32) / 2 ** 32;

/** Some of each subcategory, so that a row isn't all skirts. */
function someOfEach(items: CatalogItem[], count: number) {
  const idOf = ({ subcategory }: CatalogItem) => subcategory.clothing_subcategory_id;
  const ofEach = Math.max(2, Math.ceil(count / new Set(items.map(idOf)).size));
  const counts: Record<number, number> = {};
  return items.filter((item) => (counts[idOf(item)] = (counts[idOf(item)] ?? 0) + 1) <= ofEach);
}

const otherSeason = { winter: 'summer', summer: 'winter' } as const;

/** The first of each list, then the second of each … */
const inTurn = <T>(lists: T[][]) =>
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

export function pickItems(user: User, pick: Pick, talk: Talk, count: number): number[] {
  const { profile } = user;
  const { garment, company = {}, seen } = talk;
  const suits = (item: CatalogItem) => speakFor(scoreOf(item, profile));
  const isNew = ({ id }: CatalogItem) => !seen.has(id);
  const best = (items: CatalogItem[], worth: (item: CatalogItem) => number = () => 0) =>
    items
      .map((item) => ({ item, worth: worth(item) + scoreOf(item, profile).score / 100 + shuffled(item.id) / 4 }))
      .sort((a, b) => b.worth - a.worth)
      .map(({ item }) => item);
  const first = (items: CatalogItem[]) => items.slice(0, count).map(({ id }) => id);

  if (garment && pick === 'item') {
    const asked = offeredTo(user).filter((item) => has(item, company));
    const { season } = talk.wish;
    const fitting = [
      (item: CatalogItem) => goTogether(garment, item),
      (item: CatalogItem) => isWelcome(item, { ...talk.wish, wanted: company }),
      (item: CatalogItem) => isWornFor(lookStyleOf(talk.wish), item),
      (item: CatalogItem) => !season || isInSeason(item, season),
      (item: CatalogItem) => isAsFormal(item, talk.wish),
      (item: CatalogItem) => isAffordable(item, talk.wish),
    ].reduce<CatalogItem[]>((items, test) => preferably(items, test, 1), asked);
    const found = best(preferably(preferably(fitting, isNew), suits));
    return first(someOfEach(found, count));
  }
  if (garment && 'subcategoryId' in garment && (pick === 'similar' || pick === 'better')) {
    const sameKind = offeredTo(user).filter(
      (item) => isNew(item) && item.subcategory.clothing_subcategory_id === garment.subcategoryId,
    );
    const nearness = (item: CatalogItem) =>
      (item.cut === garment.cut ? 1 : 0) - 4 * colorDistance(colorValue(item.color), colorValue(garment.color));
    return first(best(pick === 'better' ? sameKind.filter(suits) : sameKind, nearness));
  }
  const wish = pick === 'wish' ? talk.wish : noWish;
  const shades = wish.wanted.color?.flatMap(shadesOf) ?? [];
  const isDear = ({ priceTier }: CatalogItem) => priceTier / 8;
  const found = (wish.wanted.kind ?? [undefined]).map((kind) => {
    const one = kind ? { ...wish, wanted: { ...wish.wanted, kind: [kind] } } : wish;
    const isSuit = kind === 'suit'; // hardly any are left for one season
    const isWorn = (item: CatalogItem) => isSuit || !wish.occasion || isWornFor(lookStyleOf(wish), item);
    const asked = offeredTo(user).filter((item) => fulfills(item, one));
    const all = [(item: CatalogItem) => isInTone(item, wish), isNew, isWorn].reduce(
      (items, test) => preferably(items, test, 1),
      asked,
    );
    const fitting = [
      (item: CatalogItem) => isForWeather(item, wish),
      (item: CatalogItem) => isSuit || !wish.season || isInSeason(item, wish.season),
      (item: CatalogItem) => isSuit || !wish.season || !isInSeason(item, otherSeason[wish.season]), // boots, rather than any shoes
      (item: CatalogItem) => isAsFormal(item, wish),
      (item: CatalogItem) => kind !== undefined || suits(item),
      (item: CatalogItem) => !wish.isCheap || scoreOf(item, profile).details.color !== false,
    ].reduce<CatalogItem[]>((items, test) => preferably(items, test), all);
    const worth = (item: CatalogItem) =>
      wish.isCheap
        ? -item.price
        : (suits(item) ? 1 : 0) - shades.indexOf(item.color) / (shades.length || 1) - isDear(item);
    return isSuit ? inPairs(best(fitting, worth)) : best(fitting, worth);
  });
  const all = [...new Set(inTurn(found))];
  const isSorted = wish.isCheap && found.length > 1;
  return first(someOfEach(isSorted ? all.sort((a, b) => a.price - b.price) : all, count));
}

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

/** The user's own garment with these traits that suits them best. */
const bestOwn = (user: User, traits: Traits) => {
  const scoreFor = (garment: OwnGarment) => scoreOf(garment, user.profile).score;
  return ownWith(user, traits)
    .sort((a, b) => scoreFor(b) - scoreFor(a))
    .at(0);
};

/** The garment that a text names: the user's own, or else the shops' item with the closest color. */
export function garmentNamed(user: User, { kind, color = [] }: Traits): Talk['garment'] {
  if (!kind) return undefined;
  const wanted = { kind, ...(color.length && { color }) };
  const items = catalogItems.filter((item) => item.gender === user.profile.gender && has(item, { kind }));
  const shades = color.flatMap(shadesOf);
  const distanceTo = (item: CatalogItem) =>
    Math.min(...shades.map((shade) => colorDistance(colorValue(item.color), colorValue(shade))));
  const closest = shades.length ? [...items].sort((a, b) => distanceTo(a) - distanceTo(b)) : items;
  return bestOwn(user, wanted) ?? items.find((item) => has(item, wanted)) ?? closest.at(0);
}
