import type { Garment } from '../../content/catalog';
import type { Profile } from '../../users';
import { knownCuts } from './cutShapes';
import { foreground } from './ground';
import { mainColor } from './mainColor';
import { chinOf } from './person';
import { type Pixels, readPixels } from './pixels';
import { type Box, boxAround, likeness, partsOf, shapeIn } from './shapes';
import { hasSubject } from './subject';

type Gender = Profile['gender'];

/** A garment in a photo. */
export interface Found extends Garment {
  /** Its place in the photo, as fractions. */
  box: Box;
  /** Whether it lies there by itself, not worn by anybody: then the background can be removed. */
  isAlone: boolean;
}

/** How much a shape resembles that of a cut: above `certain` it is this cut, below `likely` it is something else. */
const certain = 0.86;
const likely = 0.55;

/** The main color of a garment. If all of it looks like the background, it has the background's color. */
const colorIn = (pixels: Pixels, box: Box, isCloth: (at: number) => boolean) =>
  mainColor(pixels, box, isCloth) || mainColor(pixels, box, () => true);

/** The garments on a person: a top and, unless the photo is a portrait, a bottom. */
function worn(pixels: Pixels, person: Box, isCloth: (at: number) => boolean, gender: Gender): Found[] {
  const chin = chinOf(pixels, person) ?? person.top;
  const body = person.bottom - chin;
  const middle = (person.left + person.right) / 2;
  const find = (cut: string, [top, bottom]: number[], [from, to]: number[]): Found => {
    const place = {
      left: Math.max(person.left, middle - 0.3 * body),
      right: Math.min(person.right, middle + 0.3 * body),
      top: chin + top * body,
      bottom: chin + bottom * body,
    };
    const seen = { ...place, top: chin + from * body, bottom: chin + to * body };
    return { cut, color: colorIn(pixels, seen, isCloth), box: place, isAlone: false };
  };
  const [top, bottom] = ['t-shirt/crew', gender === 'MALE' ? 'trousers/chinos' : 'trousers/wide'];
  // a portrait ends below the shoulders
  if (chin - person.top > body)
    return [{ ...find(top, [0, 1], [0.4, 1]), box: { ...person, top: person.bottom - person.right + person.left } }];
  return [find(top, [0, 0.5], [0.15, 0.35]), find(bottom, [0.42, 1], [0.5, 0.7])];
}

async function look(pixels: Pixels, gender: Gender): Promise<Found[]> {
  const mask = foreground(pixels);
  const parts = partsOf(mask);
  if (!parts.length) return [];

  // not where the background shows through, as inside a belt
  const isCloth = (at: number) => mask.inside[at] === 1 && !mask.isGround(at);
  const cuts = (await knownCuts()).filter(({ genders }) => genders.has(gender));
  const alone = (box: Box) => {
    const shape = shapeIn(mask, box);
    const known = cuts.map((known) => ({ cut: known.cut, likeness: likeness(shape, known.shape) }));
    const best = known.reduce((best, other) => (other.likeness > best.likeness ? other : best));
    return { ...best, color: colorIn(pixels, box, isCloth), box, isAlone: true };
  };

  const all = boxAround(parts);
  const whole = alone(all);
  if (whole.likeness > certain) return [whole];
  const isRoom = all.left === 0 && all.right === pixels.width && all.bottom === pixels.height;
  if (isRoom && !hasSubject(pixels)) return [];
  if (isRoom || chinOf(pixels, all) !== undefined) return worn(pixels, all, isCloth, gender);
  const laidOut = parts.map(alone).filter((found) => found.likeness > likely);
  if (laidOut.some((found) => found.likeness > certain)) return laidOut;
  return whole.likeness > likely ? [whole] : worn(pixels, all, isCloth, gender);
}

/**
 * Finds the garments in a photo. On a plain background they are recognized by their shape; a person in the photo gets a
 * top and a bottom. Returns none for a landscape or an empty background.
 */
export async function garmentsIn(photo: Buffer, gender: Gender): Promise<Found[]> {
  const pixels = await readPixels(photo);
  const { width, height } = pixels;
  return (await look(pixels, gender)).map(({ cut, color, isAlone, box }) => ({
    cut,
    color,
    isAlone,
    box: { left: box.left / width, top: box.top / height, right: box.right / width, bottom: box.bottom / height },
  }));
}
