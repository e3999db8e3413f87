import type { Garment } from '../../content/catalog';
import type { Profile } from '../../users';
import { type KnownCut, knownCuts } from './cutShapes';
import { colorIn } from './mainColor';
import type { Pixels } from './pixels';
import { type Box, boxAround, likeness, type Mask, mirrored, type Part, shapeIn } from './shapes';

/** How much a shape resembles that of a cut: above `certain` it is this cut, below `likely` it is something else. */
export const certain = 0.86;
const likely = 0.55;

/** In degrees: nobody lays clothes down quite straight. */
const turns = [-8, -4, 0, 4, 8];

export interface Recognized extends Garment {
  box: Box;
  likeness: number;
}

/**
 * Recognizes garments by their shapes. `isGround` marks pixels that look like the background, as inside a belt: they
 * don't count for the color.
 */
export async function recognizerFor(pixels: Pixels, gender: Profile['gender'], isGround: (at: number) => boolean) {
  const cuts = await knownCuts();
  const ownCuts = cuts.filter(({ genders }) => genders.has(gender));

  /** What the thing in a box looks like most. */
  const garmentIn = (mask: Mask, box: Box): Recognized => {
    const shapes = turns.map((degrees) => shapeIn(mask, box, degrees)).flatMap((shape) => [shape, mirrored(shape)]);
    const nearest = (cuts: readonly KnownCut[]) =>
      cuts
        .map(({ cut, shape }) => ({ cut, likeness: Math.max(...shapes.map((seen) => likeness(seen, shape))) }))
        .reduce((best, other) => (other.likeness > best.likeness ? other : best));
    const own = nearest(ownCuts);
    // a man may own a handbag, if it clearly is one
    const any = own.likeness > certain ? own : nearest(cuts);
    const best = any.likeness > certain ? any : own;
    return { ...best, color: colorIn(pixels, box, (at) => mask.inside[at] === 1 && !isGround(at)), box };
  };

  /** The garments that the parts of a mask look like: one that they form together, or one each. */
  const garmentsOf = (mask: Mask, parts: readonly Part[]): Recognized[] => {
    if (!parts.length) return [];
    const whole = garmentIn(mask, boxAround(parts));
    if (whole.likeness > certain) return [whole];
    const each = parts.map((part) => garmentIn(mask, part)).filter(({ likeness }) => likeness > likely);
    const areClearer = each.reduce((sum, { likeness }) => sum + likeness, 0) / parts.length > whole.likeness;
    if (areClearer || each.some(({ likeness }) => likeness > certain)) return each;
    return whole.likeness > likely ? [whole] : [];
  };
  return { garmentIn, garmentsOf };
}
