import { catalogItems, type Garment, type Role, roleOf } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import type chat from '../../../content/chat.json';
import { isInSeason } from '../../../content/seasons';
import { scoreOf } from '../../../items/score';
import type { User } from '../../../users';
import { has, inNeed, isWelcome, lookStyleOf, type Traits, type Wish } from '../wish/wish';
import { fitOf } from './harmony';
import { isWornFor } from './offers';
import { areApart } from './ownColors';
import { thingOf } from './things';

/** Which of the user's own things are right for an occasion, or beside other things, and what speaks against the rest. */

export interface Purpose {
  wish: Wish;
  beside: readonly Garment[];
}

export type Objection = keyof typeof chat.own.objections;

/** For each style of outfits, the styles whose garments are right for it, too: loafers for a wedding, but no sneakers. */
const alsoRight: Partial<Record<number, number[]>> = { 1: [1, 2, 3], 2: [1, 2, 3], 4: [3, 4] };

export function objectionTo(user: User, garment: Garment, { wish, beside }: Purpose): Objection | undefined {
  if (wish.season && !isInSeason(garment, wish.season)) return 'season';
  const style = lookStyleOf(wish) ?? 0;
  const styles = wish.occasion === 'work' ? [2, 3] : (alsoRight[style] ?? [style]); // for an interview, no jeans
  const { kind } = inNeed(wish)?.wanted ?? {};
  // sneakers for the gym
  const isForIt = has(garment, { kind: kind ?? ['jewelry'] }) || styles.some((one) => isWornFor(one, garment));
  if (!isForIt || !isWelcome(garment, wish)) return 'occasion';
  if (beside.some(({ pattern }) => pattern && garment.pattern)) return 'prints';
  return beside.some(({ color }) => areApart(user, color, garment.color)) ? 'colors' : undefined;
}

/** Sorts so that every kind comes once before any comes twice. */
export function mixed<T extends Garment>(
  garments: readonly T[],
  kindOf: (garment: T) => string | undefined = ({ cut }) => cut.split('/')[0],
): T[] {
  const turnOf = (garment: T) => garments.filter((other) => kindOf(other) === kindOf(garment)).indexOf(garment);
  return [...garments].sort((a, b) => turnOf(a) - turnOf(b));
}

/** In how many kinds of outfits it can be worn. */
const usesOf = ({ cut }: Garment) =>
  catalog.outfits.filter(({ items }) => Object.values(items).some((cuts) => cuts.includes(cut))).length;

/** Sorts by how well the garments suit the user, go with `beside`, and can be used. */
export function bestFirst<T extends Garment>(
  { profile }: User,
  garments: readonly T[],
  beside: readonly Garment[] = [],
) {
  const worth = (garment: Garment) =>
    scoreOf(garment, profile).score / 100 +
    usesOf(garment) / 100 +
    beside.reduce((sum, other) => sum + fitOf(thingOf(garment), thingOf(other)), 0) / (beside.length || 1);
  return garments
    .map((garment) => ({ garment, worth: worth(garment) }))
    .sort((a, b) => b.worth - a.worth)
    .map(({ garment }) => garment);
}

const places: (Role | undefined)[] = ['top', 'bottom', 'outer', 'dress', 'shoes', 'bag', 'small'];

/** Sorts from head to toe: one top, one pair of trousers, one coat … then the next top. */
export const fromHeadToToe = <T extends Garment>(garments: readonly T[]) =>
  mixed(
    [...garments].sort((a, b) => places.indexOf(roleOf(a)) - places.indexOf(roleOf(b))),
    roleOf,
  );

const covers = (garment: Garment): (Role | undefined)[] =>
  roleOf(garment) === 'dress' ? ['dress', 'top', 'bottom'] : [roleOf(garment)];

/** What a cardigan or a hoodie is worn over. */
const underCardigans: Traits = { kind: ['T-shirt', 'shirt', 'blouse', 'polo shirt', 'dress'] };
const areLayers = (one: Garment, other: Garment) =>
  (has(one, { kind: ['cardigan'] }) && has(other, underCardigans)) ||
  (has(one, { kind: ['hoodie'] }) && has(other, { kind: ['T-shirt'] }));

/** Earrings and a scarf can be worn together, too. */
const areOtherExtras = (one: Garment, other: Garment) =>
  roleOf(one) === 'small' && one.cut.split('/')[0] !== other.cut.split('/')[0];

/** Whether only one of them can be worn at a time. */
export const isSamePlace = (one: Garment, other: Garment) =>
  covers(one).some((role) => covers(other).includes(role)) &&
  !areLayers(one, other) &&
  !areLayers(other, one) &&
  !areOtherExtras(one, other);

/** The same for things of these kinds: a skirt and trousers, or a dress. */
export function areSamePlace(one: Traits, other: Traits) {
  const [first, second] = [one, other].map(({ kind }) => kind && catalogItems.find((item) => has(item, { kind })));
  return Boolean(first && second && isSamePlace(first, second));
}

/** The first garment for each place: of two skirts, only one can be worn. */
export const onePerPlace = <T extends Garment>(garments: readonly T[]) =>
  garments.reduce<T[]>((worn, one) => (worn.some((other) => isSamePlace(one, other)) ? worn : [...worn, one]), []);
