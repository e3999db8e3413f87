import type { Garment } from '../../content/catalog';
import type { Profile } from '../../users';
import { foreground } from './ground';
import { chinOf } from './person';
import { type Pixels, readPixels } from './pixels';
import { certain, recognizerFor } from './recognizer';
import { type Box, boxAround, type Mask, partsOf } from './shapes';
import { standingOut } from './standingOut';
import { hasSubject } from './subject';
import { worn } from './worn';

/** A garment in a photo. */
export interface Found extends Garment {
  /** Its place in the photo, as fractions. */
  box: Box;
  /** Tells it from the background, which can then be removed. Undefined if somebody wears it. */
  maskIn?: (pixels: Pixels) => Mask | Promise<Mask>;
}

const hasCenter = ({ left, top, right, bottom }: Box, { width, height }: Pixels) =>
  left < width / 2 && right > width / 2 && top < height / 2 && bottom > height / 2;

/** What comes near the photo's edge isn't what the photo is of: a pillow on the bed, say. */
function isInTheMiddle(box: Box, pixels: Pixels) {
  const { width, height } = pixels;
  const margin = 0.03 * Math.max(width, height);
  const { left, top, right, bottom } = box;
  const isFree = left > margin && top > margin && right < width - margin && bottom < height - margin;
  return isFree || hasCenter(box, pixels);
}

/** The things that lie in the middle of a photo, on any ground. */
async function thingsIn(pixels: Pixels) {
  const mask = await standingOut(pixels);
  const all = partsOf(mask);
  const inTheMiddle = all.filter((thing) => isInTheMiddle(thing, pixels));
  return { mask, things: inTheMiddle.length ? inTheMiddle : all };
}

async function look(pixels: Pixels, gender: Profile['gender']): Promise<Found[]> {
  const plain = foreground(pixels);
  const parts = partsOf(plain);
  if (!parts.length) return [];

  const { garmentIn, garmentsOf } = await recognizerFor(pixels, gender, plain.isGround);
  const all = boxAround(parts);
  const whole = { ...garmentIn(plain, all), maskIn: foreground };
  const { mask, things } = await thingsIn(pixels);
  const lying = garmentsOf(mask, things).map((found) => ({ ...found, maskIn: standingOut }));

  // what is certain comes before the look for a person: wooden floors have the color of skin
  const single = things.length === 1 && hasCenter(things[0], pixels) ? [whole, ...lying] : [whole];
  const best = single.reduce((best, other) => (other.likeness > best.likeness ? other : best));
  if (best.likeness > certain) return [best];
  const isPerson = chinOf(pixels, all) !== undefined;
  if (lying.length && !isPerson) return lying;

  const isRoom = all.left === 0 && all.right === pixels.width && all.bottom === pixels.height;
  if (isRoom && !hasSubject(pixels)) return [];
  const found = isRoom || isPerson ? [] : garmentsOf(plain, parts);
  if (found.length) return found.map((one) => ({ ...one, maskIn: foreground }));
  return worn(pixels, all, (at) => plain.inside[at] === 1 && !plain.isGround(at), gender);
}

/**
 * Finds the garments in a photo. What lies there by itself is recognized by its shape; a person in the photo gets a top
 * and a bottom. Returns none for a landscape or an empty background.
 */
export async function garmentsIn(photo: Buffer, gender: Profile['gender']): Promise<Found[]> {
  const pixels = await readPixels(photo);
  const { width, height } = pixels;
  return (await look(pixels, gender)).map(({ cut, color, maskIn, box }) => ({
    cut,
    color,
    maskIn,
    box: { left: box.left / width, top: box.top / height, right: box.right / width, bottom: box.bottom / height },
  }));
}
