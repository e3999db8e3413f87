import { toLab } from '../../../../art/people/color';
import { catalogItems, colorNames, colorValue } from '../../../content/catalog';
import type chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import colorTexts from '../../../content/colorTexts.json';
import { colorTypes } from '../../../content/colorTypes';
import { harmonyOf, isNeutral } from '../../../items/matching';
import { colorDistance, scoreOf } from '../../../items/score';
import type { User } from '../../../users';
import { has, shadesOf, type Traits, type Wish } from '../wish/wish';
import { preferably } from './offers';
import { isInTone } from './tones';

/** Which colors suit a user, by their color type, and what is wrong with the others. */

export type Flaw = keyof typeof chat.color.flaws;

/** "Petrol" is one color, but "blue" has many shades, the most typical first. */
const shadesMeant = (name: string) => (name in chatWords.colors ? shadesOf(name) : [name]);

export const isOwn = ({ profile }: User, shade: string) =>
  scoreOf({ cut: 't-shirt/crew', color: shade }, profile).details.color === true;

/** The colors of one type get on with each other, wherever they stand on the color wheel. */
export const areApart = (user: User, one: string, other: string) =>
  harmonyOf(one, other) === 'apart' && !(isOwn(user, one) && isOwn(user, other));

/** How far a color is from all that a name can mean. */
function distanceFrom(name: string) {
  const shades = shadesMeant(name).map(colorValue);
  return (color: string) =>
    shades.reduce((sum, shade) => sum + colorDistance(shade, colorValue(color)), 0) / shades.length;
}

const told: Partial<Record<string, string>> = colorTexts;
const plainColors = /\b(?:white|gray|brown|beige|red|orange|yellow|green|blue|purple|pink)\b/g;
/** What a color is a kind of: "lagoon" has blue and green in it. */
const plainOf = (name: string): string[] => `${name} ${told[name]}`.match(plainColors) ?? [];

/** The user's own colors that come closest to another: petrol in place of navy, and peach in place of a cool pink. */
export function ownColorsLike(user: User, name: string): string[] {
  const distance = distanceFrom(name);
  const [kind = ''] = plainOf(name);
  const own = colorNames
    .filter((color) => isOwn(user, color) && !color.includes('black')) // "black coffee" would be taken for black
    .sort((a, b) => distance(a) - distance(b));
  return preferably(own, (color) => plainOf(color).includes(kind), 2).slice(0, 2);
}

const strengthOf = ([, a, b]: ReturnType<typeof toLab>) => Math.hypot(a, b);
const labOf = (shade: string) => toLab(`#${colorValue(shade)}`);

/** The user's own colors among the bright ones, or the dark ones, the strongest first. */
export const ownColorsIn = (user: User, tone: Wish['tone']) =>
  colorNames
    .filter((color) => isOwn(user, color) && isInTone({ cut: '', color }, { tone }))
    .sort((a, b) => strengthOf(labOf(b)) - strengthOf(labOf(a)))
    .slice(0, 3);

/** The colors that the user's type is known by, as far as the shops have such things in them. */
export function bestColorsFor({ profile }: User, wanted: Traits): string[] {
  const palette = colorTypes.find(({ id }) => id === profile.color_type_id)?.palette ?? [];
  const isSold = (color: string) =>
    catalogItems.some((item) => item.gender === profile.gender && has(item, { ...wanted, color: [color] }));
  return palette
    .flatMap((value) => colorNames.find((name) => colorValue(name) === value) ?? [])
    .filter(isSold)
    .slice(0, 3);
}

export interface ColorVerdict {
  name: string;
  fits: 'well' | 'partly' | 'badly';
  /** The shades of it that suit the user, or else other colors that do. */
  shades: string[];
}

export function judgeColor(user: User, name: string): ColorVerdict {
  const meant = shadesMeant(name);
  const shades = meant.filter((shade) => isOwn(user, shade));
  if (!shades.length) return { name, fits: 'badly', shades: ownColorsLike(user, name) };
  return { name, fits: shades.includes(meant[0]) ? 'well' : 'partly', shades: shades.slice(0, 3) };
}

const isWarm = ([, a, b]: ReturnType<typeof toLab>) => b > 0.02 && b > 0.6 * a;

/** What keeps a color from suiting the user, or the worst shade of it, compared with the closest one that does. */
export function flawOf(user: User, name: string): Flaw {
  const [close] = ownColorsLike(user, name);
  const distance = (shade: string) => colorDistance(colorValue(shade), colorValue(close));
  const [worst] = shadesMeant(name)
    .filter((shade) => !isOwn(user, shade))
    .sort((a, b) => distance(b) - distance(a));
  const [color, own] = [worst ?? name, close].map(labOf);
  const type = colorTypes.find(({ id }) => id === user.profile.color_type_id);
  const isWarmType = /Spring|Autumn/.test(type?.title ?? '');
  if (isWarm(color) !== isWarmType) return isWarmType ? 'cool' : 'warm';
  const [strength, usual] = [color, own].map(strengthOf);
  const isStrong = strength > 0.12; // coral is light, but nobody calls it pale
  if (3 * Math.abs(strength - usual) > Math.abs(color[0] - own[0])) return strength > usual ? 'strong' : 'dusty';
  return color[0] < own[0] ? 'dark' : isStrong ? 'strong' : 'pale';
}

/** What nearly everybody owns, and what is seen from afar. */
const everyday = ['black', 'white', 'gray', 'navy', 'beige', 'brown'];
const special = [
  'hot pink',
  'light pink',
  'lilac',
  'purple',
  'royal blue',
  'light blue',
  'mint',
  'lime',
  'lemon',
].concat(['mustard', 'orange', 'coral', 'olive', 'camel']);

/** The colors that the user had better leave to others: some that they may well own, and the worst. */
export function worstColors(user: User): string[] {
  const areBad = (names: readonly string[]) => names.filter((name) => judgeColor(user, name).fits === 'badly');
  const distance = (name: string) => distanceFrom(name)(ownColorsLike(user, name)[0]);
  const worst = areBad(special).sort((a, b) => distance(b) - distance(a));
  return [...areBad(everyday).slice(0, 2), ...worst].slice(0, 4);
}

/** One color of each kind that suits the user: a green, a red, a yellow … */
export const varietyFor = (user: User): string[] =>
  ['teal', 'green', 'burgundy', 'yellow', 'orange', 'blue', 'pink', 'purple'].flatMap(
    (name) => shadesMeant(name).find((shade) => isOwn(user, shade)) ?? [],
  );

/** A dark, a medium, and a light one. */
export function neutralsFor(user: User): string[] {
  const own = colorNames.filter((color) => isNeutral(color) && isOwn(user, color) && !color.includes('black'));
  const byLight = own.sort((a, b) => labOf(a)[0] - labOf(b)[0]);
  return [0, 0.5, 0.9].flatMap((part) => byLight[Math.floor(part * byLight.length)] ?? []);
}
