import { toLab } from '../../../art/people/color';
import { colorTypePortraits } from '../../../art/people/colorTypes';
import type { FaceColors } from './task';

/** How much each part of a face says about its color type. */
const weights: Record<keyof FaceColors, number> = { skin: 2, hair: 1.5, eyes: 1, lips: 1 };

const apart = (one: string, other: string) => {
  const [a, b] = [toLab(one), toLab(other)];
  // hue and clearness differ by less than lightness does, but say more
  return Math.hypot(a[0] - b[0], 3 * (a[1] - b[1]), 3 * (a[2] - b[2]));
};

/** The type whose own face comes closest: in warmth, depth and clearness at once. */
export function colorTypeOf(face: FaceColors) {
  const distances = colorTypePortraits.map(({ id, look }) => {
    const parts = Object.entries(weights) as [keyof FaceColors, number][];
    return {
      id,
      distance: parts.reduce((sum, [part, weight]) => sum + weight * apart(face[part].base[0], look[part]), 0),
    };
  });
  return distances.reduce((best, other) => (other.distance < best.distance ? other : best)).id;
}
