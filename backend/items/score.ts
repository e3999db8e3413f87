import { toLab } from '../../art/people/color';
import { colorValue, type Garment, materialOf, roleOf } from '../content/catalog';
import catalog from '../content/catalog.json';
import { stylesOfCuts, stylesOfMaterials, stylesOfPrints } from '../content/clothesStyles';
import { colorTypes } from '../content/colorTypes';
import type { Score, StyleElement } from '../records';
import { wholePalette } from '../reference/colors';
import { archetypes } from '../reference/handbooks';
import type { Profile, User } from '../users';

/** The parts of a profile on which a verdict depends. */
export type Types = Pick<Profile, 'color_type_id' | 'archetype_id'>;

type Lab = ReturnType<typeof toLab>;
const labs = new Map<string, Lab>();
const labOf = (color: string) => {
  const known = labs.get(color) ?? toLab(`#${color}`);
  labs.set(color, known);
  return known;
};
const palettes = new Map(colorTypes.map(({ id, palette }) => [id, wholePalette(palette).map(labOf)]));

/** How different two colors look to the eye: hue and saturation count more than lightness. */
const apart = (a: Lab, b: Lab) => Math.hypot(a[0] - b[0], 3 * (a[1] - b[1]), 3 * (a[2] - b[2]));
const nearest = (color: string, others: readonly Lab[]) => Math.min(...others.map((lab) => apart(labOf(color), lab)));
export const colorDistance = (one: string, other: string) => nearest(one, [labOf(other)]);

/** Whether a color is in a palette. White shows at once whether it's warm or cool, a strong color doesn't. */
function isIn(palette: readonly Lab[], color: string) {
  const [, a, b] = labOf(color);
  return nearest(color, palette) < 0.07 + Math.hypot(a, b) / 2;
}

const letters: { [table in 'cuts' | 'prints' | 'materials']: Partial<Record<string, string>> } = {
  cuts: stylesOfCuts,
  prints: stylesOfPrints,
  materials: stylesOfMaterials,
};

/** Whether each element of a garment suits a user of these types; null = not judged. */
function judge(garment: Garment, { color_type_id, archetype_id }: Types): Score['details'] {
  const palette = palettes.get(color_type_id ?? 0);
  const style = archetypes.find((type) => type.archetype_id === archetype_id)?.code;
  const suits = (table: keyof typeof letters, name = '') =>
    style ? [...(letters[table][name] ?? style)].some((letter) => style.includes(letter)) : null;
  const isMakeUp = !roleOf(garment);
  return {
    color: palette ? isIn(palette, colorValue(garment.color)) : null,
    shape: isMakeUp ? null : suits('cuts', garment.cut),
    print: suits('prints', garment.pattern),
    fabric: isMakeUp ? null : suits('materials', materialOf(garment)),
  };
}

const weights = {
  clothes: { color: 40, shape: 25, print: 20, fabric: 15 },
  makeUp: { color: 70, shape: 0, print: 30, fabric: 0 },
};
const elements = Object.keys(weights.clothes) as StyleElement[];

/** How well a garment suits a user of these types. The same garment always gets the same score. */
export function scoreOf(garment: Garment, types: Types): Score & { match: boolean } {
  const details = judge(garment, types);
  const weight = weights[roleOf(garment) ? 'clothes' : 'makeUp'];
  const score = elements.reduce((sum, element) => sum + (details[element] ? weight[element] : 0), 0);
  const match = score >= 50;
  const { verdicts } = catalog;
  const phrases = match ? verdicts.match : verdicts.no_match;
  // the element with the most weight that speaks for the verdict
  const reason = elements.find((element) => details[element] === match) ?? 'color';
  return {
    score,
    match,
    weights: weight,
    details,
    message_1: phrases[(score / 5) % phrases.length],
    message_4: verdicts.reasons[reason][`${match}`],
  };
}

/** The score of a garment for this user; undefined until both of the user's types are known. */
export const verdictFor = ({ profile }: User, garment: Garment) =>
  profile.color_type_id === null || profile.archetype_id === null ? undefined : scoreOf(garment, profile);

/** Whether the judged elements speak for a garment: those that suit have at least half of the weight. */
export function speakFor({ details, weights }: Score, counted: readonly StyleElement[] = elements) {
  const judged = counted.filter((element) => details[element] !== null);
  const weightOf = (some: readonly StyleElement[]) => some.reduce((sum, element) => sum + weights[element], 0);
  return 2 * weightOf(judged.filter((element) => details[element])) >= weightOf(judged);
}
