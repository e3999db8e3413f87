import { loadSharp } from '../../photos';
import type { Found } from './garmentsIn';
import { foreground } from './ground';
import { readPixels } from './pixels';

const longSide = 900;

/** Cuts one garment out of its photo. If it lies there alone, the background becomes transparent. */
export async function cutOut(photo: Buffer, { box, isAlone }: Found): Promise<{ picture: Buffer; extension: string }> {
  const pixels = await readPixels(photo, longSide);
  const { width, height, data } = pixels;
  const [left, top] = [Math.floor(box.left * width), Math.floor(box.top * height)];
  const area = {
    left,
    top,
    width: Math.max(1, Math.min(width, Math.ceil(box.right * width)) - left),
    height: Math.max(1, Math.min(height, Math.ceil(box.bottom * height)) - top),
  };
  const sharp = await loadSharp();
  if (!isAlone) {
    const whole = sharp(data, { raw: { width, height, channels: 3 } });
    return { picture: await whole.extract(area).jpeg({ quality: 88 }).toBuffer(), extension: 'jpg' };
  }
  const { inside } = foreground(pixels);
  const seeThrough = Buffer.alloc(width * height * 4);
  for (let at = 0; at < inside.length; at++) {
    seeThrough.set(data.subarray(3 * at, 3 * at + 3), 4 * at);
    seeThrough[4 * at + 3] = inside[at] * 255;
  }
  const whole = sharp(seeThrough, { raw: { width, height, channels: 4 } });
  // scaling down softens the edge
  const picture = await whole
    .extract(area)
    .resize(Math.ceil(area.width * 0.75))
    .png()
    .toBuffer();
  return { picture, extension: 'png' };
}
