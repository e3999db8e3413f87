import { toLab } from '../../art/people/color';
import { colorValue, type Garment, roleOf } from '../content/catalog';
import catalog from '../content/catalog.json';

const neutrals = new Set(catalog.neutrals);

/** A color's place on the color wheel, in degrees. */
function hueOf(color: string) {
  const [, a, b] = toLab(`#${colorValue(color)}`);
  return (Math.atan2(b, a) * 180) / Math.PI;
}

export const isNeutral = (color: string) => neutrals.has(color);

/** Neutral colors go with all others. The rest go with colors near them on the color wheel, and opposite. */
export function harmonyOf(one: string, other: string): 'neutral' | 'near' | 'opposite' | 'apart' {
  if (isNeutral(one) || isNeutral(other)) return 'neutral';
  const turn = Math.abs(hueOf(one) - hueOf(other));
  const angle = Math.min(turn, 360 - turn);
  return angle < 40 ? 'near' : angle > 150 ? 'opposite' : 'apart';
}

const covers: Partial<Record<string, string[]>> = { dress: ['top', 'bottom'] };

/** Whether two garments can be worn together and look good. */
export function goTogether(one: Garment, other: Garment) {
  const [a, b] = [roleOf(one), roleOf(other)];
  if (!a || !b || a === b || covers[a]?.includes(b) || covers[b]?.includes(a)) return false;
  return !(one.pattern && other.pattern) && harmonyOf(one.color, other.color) !== 'apart';
}
