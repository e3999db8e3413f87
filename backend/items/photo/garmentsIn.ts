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

/** How much a thing must resemble a garment, so as not to be a person whose face can't be seen. */
const clear = 0.7;

const hasCenter = ({ left, top, right, bottom }: Box, { width, height }: Pixels) =>
  left < width / 2 && right > width / 2 && top < height / 2 && bottom > height / 2;

/** What touches the photo's edge or is close to it isn't what the photo is of: a pillow on the bed, say. */
function isInTheMiddle(box: Box, pixels: Pixels) {
  const { left, top, right, bottom } = box;
  const space = Math.min(left, top, pixels.width - right, pixels.height - bottom);
  return space > 0.03 * Math.max(pixels.width, pixels.height) || (space > 0 && hasCenter(box, pixels));
}

/** What a mask shows in the middle of the photo; all that it shows if there is nothing. */
function thingsIn(mask: Mask, pixels: Pixels) {
  const all = partsOf(mask);
  const inTheMiddle = all.filter((thing) => isInTheMiddle(thing, pixels));
  return inTheMiddle.length ? inTheMiddle : all;
}

async function look(pixels: Pixels, gender: Profile['gender']): Promise<Found[]> {
  const plain = foreground(pixels);
  const parts = partsOf(plain);
  if (!parts.length) return [];

  const { garmentIn, garmentsOf } = await recognizerFor(pixels, gender, plain.isGround);
  const all = boxAround(parts);
  const masks = [
    { mask: plain, maskIn: foreground },
    { mask: await standingOut(pixels), maskIn: standingOut },
  ].map((way) => ({ ...way, things: thingsIn(way.mask, pixels) }));

  // what is certain comes before the look for a person: wooden floors have the color of skin
  const single = masks
    .filter(({ things }) => things.length === 1 && hasCenter(things[0], pixels))
    .map(({ mask, maskIn, things }) => ({ ...garmentIn(mask, things[0]), maskIn }));
  const whole = { ...garmentIn(plain, all), maskIn: foreground };
  const best = [whole, ...single].reduce((best, other) => (other.likeness > best.likeness ? other : best));
  if (best.likeness > certain) return [best];

  const isRoom = all.left === 0 && all.right === pixels.width && all.bottom === pixels.height;
  if (isRoom && !hasSubject(pixels)) return [];
  if (chinOf(pixels, all) === undefined)
    for (const { mask, maskIn, things } of masks.reverse()) {
      const found = garmentsOf(mask, things);
      const isPlain = maskIn === foreground && !isRoom;
      // the first is the largest
      if (found.length && (isPlain || found[0].likeness > clear)) return found.map((one) => ({ ...one, maskIn }));
    }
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
