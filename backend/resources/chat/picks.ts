import { toLab } from '../../../art/people/color';
import { type CatalogItem, catalogItems, colorValue, type Garment, roleOf } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import { isInSeason } from '../../content/seasons';
import { closetOf, type OwnGarment, wardrobeOf } from '../../items/closet';
import { goTogether } from '../../items/matching';
import { colorDistance, scoreOf, speakFor } from '../../items/score';
import { fitsWishes } from '../../items/wishes';
import type { User } from '../../users';
import { has, isWelcome, lookStyleOf, noWish, shadesOf, type Trait, type Traits, type Wish } from './wish';

/** What the stylist finds for a user: by their style, their words, or a garment. */

export type Pick = 'style' | 'wish' | 'item' | 'similar' | 'better' | 'wardrobe' | 'wardrobe_with_item' | 'shown';

export interface Talk {
  wish: Wish;
  /** The garment that the talk is about: their own, or one of a shop. */
  garment?: OwnGarment | CatalogItem;
  /** What they have seen last. */
  shown: readonly (OwnGarment | CatalogItem)[];
  /** What is to go with it; none = anything. */
  company?: Traits;
  /** Items that they have seen in this chat, alone or in outfits. */
  seen: ReadonlySet<number>;
  seenLooks: ReadonlySet<number>;
  /** The outfits that they want changed, and what they want another one of. */
  change?: Change;
}

export interface Change {
  lookIds: number[];
  another?: Traits;
}

const offeredTo = ({ profile }: User) =>
  catalogItems.filter((item) => item.gender === profile.gender && fitsWishes(item, profile.filters));

const isAffordable = ({ price }: CatalogItem, { most = Infinity }: Wish) => price <= most;

export const isInexpensive = ({ priceTier }: CatalogItem) => priceTier < 2;

const fulfills = (item: CatalogItem, wish: Wish) =>
  (wish.wanted.kind || item.role) && has(item, wish.wanted) && isWelcome(item, wish) && isAffordable(item, wish);

/** Whether something of the kind is worn on the occasion and in the season that they name. */
export const isFitting = (user: User, wish: Wish) =>
  offeredTo(user).some(
    (item) =>
      fulfills(item, wish) && isWornFor(lookStyleOf(wish), item) && (!wish.season || isInSeason(item, wish.season)),
  );

/**
 * The wish itself, or what is left of it when the shops lack something; undefined if they have nothing of the kind. An
 * occasion that was named before counts less than what is asked for now.
 */
export function withinReach(user: User, wish: Wish, kept: Wish, seen: Talk['seen']): Wish | undefined {
  const offered = offeredTo(user).filter((item) => !seen.has(item.id));
  const sold = wish.wanted.kind?.filter((name) => offered.some((item) => has(item, { kind: [name] })));
  if (sold?.length === 0) return undefined;
  const isSold = sold?.length === wish.wanted.kind?.length;
  const asked = isSold ? wish : { ...wish, wanted: { ...wish.wanted, kind: sold } };
  const without = (...traits: Trait[]): Wish => ({
    ...asked,
    wanted: Object.fromEntries(Object.entries(asked.wanted).filter(([trait]) => !traits.includes(trait as Trait))),
  });
  const atAnyPrice = { most: undefined, isCheap: wish.isCheap || wish.most !== undefined };
  return [
    asked,
    ...(wish.occasion === kept.occasion ? [{ ...asked, occasion: undefined }] : []),
    without('shape'),
    without('shape', 'print'),
    without('shape', 'print', 'material'),
    { ...without('shape', 'print', 'material'), ...atAnyPrice },
    without('shape', 'print', 'material', 'color'),
    { ...without('shape', 'print', 'material', 'color'), ...atAnyPrice },
    { ...without('shape', 'print', 'material', 'color'), ...atAnyPrice, unwanted: [] },
  ].find((less) => offered.some((item) => fulfills(item, less)));
}

/** What the least expensive one costs. */
export const lowestPrice = (user: User, wish: Wish) =>
  Math.min(...offeredTo(user).flatMap((item) => (fulfills(item, wish) ? item.price : [])));

const comfortable: Traits = { kind: ['sneakers', 'flats'] };

const shuffled = (id: number) => ((id * 2654435761) % 2 ** 32) / 2 ** 32;

/** Some of each subcategory, so that a row isn't all skirts. */
function mixed(items: CatalogItem[], count: number) {
  const idOf = ({ subcategory }: CatalogItem) => subcategory.clothing_subcategory_id;
  const ofEach = Math.max(2, Math.ceil(count / new Set(items.map(idOf)).size));
  const counts: Record<number, number> = {};
  return items.filter((item) => (counts[idOf(item)] = (counts[idOf(item)] ?? 0) + 1) <= ofEach);
}

/** Only those, if that leaves a choice. */
export function preferably<T>(things: T[], test: (thing: T) => boolean, least = 3) {
  const preferred = things.filter(test);
  return preferred.length >= least ? preferred : things;
}

const tones: Record<NonNullable<Wish['tone']>, (lab: readonly number[]) => boolean> = {
  bright: ([, a, b]) => Math.hypot(a, b) > 0.12,
  lively: ([, a, b]) => Math.hypot(a, b) > 0.12,
  dark: ([lightness]) => lightness < 0.5,
  light: ([lightness]) => lightness > 0.8,
};
export const isInTone = ({ color }: Garment, { tone }: Wish) => !tone || tones[tone](toLab(`#${colorValue(color)}`));

/** Whether outfits of that style have such a thing. */
export const isWornFor = (style: number | undefined, { cut }: Garment) =>
  !style ||
  catalog.outfits.some(
    ({ look_style_id, items }) => look_style_id === style && Object.values(items).some((cuts) => cuts.includes(cut)),
  );

const otherSeason = { winter: 'summer', summer: 'winter' } as const;

/** The first of each list, then the second of each … */
const inTurn = <T>(lists: T[][]) =>
  lists
    .flatMap((list, n) => list.map((one, i) => ({ one, place: i + n / lists.length })))
    .sort((a, b) => a.place - b.place)
    .map(({ one }) => one);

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
    const fitting = preferably(asked, (item) => goTogether(garment, item), 1);
    const found = best(preferably(preferably(fitting, isNew), suits));
    return first(mixed(found, count));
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
  const found = (wish.wanted.kind ?? [undefined]).map((kind) => {
    const one = kind ? { ...wish, wanted: { ...wish.wanted, kind: [kind] } } : wish;
    const isWorn = (item: CatalogItem) => isWornFor(lookStyleOf(wish), item);
    const all = preferably(
      offeredTo(user).filter((item) => fulfills(item, one)),
      isWorn,
      1,
    );
    const fitting = [
      (item: CatalogItem) => !wish.season || isInSeason(item, wish.season),
      (item: CatalogItem) => !wish.season || !isInSeason(item, otherSeason[wish.season]), // boots, rather than any shoes
      (item: CatalogItem) => isInTone(item, wish),
      (item: CatalogItem) => kind !== 'shoes' || wish.formality !== 'casual' || has(item, comfortable),
      (item: CatalogItem) => kind !== undefined || suits(item),
    ].reduce<CatalogItem[]>((items, test) => preferably(items, test), all.some(isNew) ? all.filter(isNew) : all);
    return best(fitting, (item) => (suits(item) ? 1 : 0) - shades.indexOf(item.color) / (shades.length || 1));
  });
  const all = [...new Set(inTurn(found))];
  return first(mixed(wish.isCheap ? all.sort((a, b) => a.price - b.price) : all, count));
}

/** Those of their garments that somebody asks for, the newest first. */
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

/** A garment as somebody names it: their own, or else one of the shops. */
export function garmentNamed(user: User, { kind, color }: Traits): Talk['garment'] {
  const wanted = { kind, ...(color && { color }) };
  if (!kind) return undefined;
  const items = catalogItems.filter((item) => item.gender === user.profile.gender);
  return (
    ownWith(user, wanted)[0] ?? items.find((item) => has(item, wanted)) ?? items.find((item) => has(item, { kind }))
  );
}
