import { toLab } from '../../../art/people/color';
import { colorTypePortraits } from '../../../art/people/colorTypes';
import type { FaceColors } from './task';

/** How much each part of the face counts for the color type. */
const weights: Record<keyof FaceColors, number> = { skin: 2, hair: 1.5, eyes: 1, lips: 1 };

const apart = (one: string, other: string) => {
  const [a, b] = [toLab(one), toLab(other)];
  // hue and saturation differ less than lightness does, but say more about the type
  return Math.hypot(a[0] - b[0], 3 * (a[1] - b[1]), 3 * (a[2] - b[2]));
};

/** The color type whose drawn portrait has the most similar colors. */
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
