import { loadSharp } from '../../photos';
import type { Found } from './garmentsIn';
import { readPixels } from './pixels';
import { partsOf } from './shapes';

/** In pixels. */
const longSide = 900;
const longSideOfMask = 480;
const softEdge = 3;
/** Around what is cut out, as a fraction of its longer side. */
const margin = 0.06;

/** Cuts one garment out of its photo. If it lies there alone, the background becomes transparent. */
export async function cutOut(photo: Buffer, { box, maskIn }: Found): Promise<{ picture: Buffer; extension: string }> {
  const { width, height, data } = await readPixels(photo, longSide);
  const [left, top] = [Math.floor(box.left * width), Math.floor(box.top * height)];
  const area = {
    left,
    top,
    width: Math.max(1, Math.min(width, Math.ceil(box.right * width)) - left),
    height: Math.max(1, Math.min(height, Math.ceil(box.bottom * height)) - top),
  };
  const sharp = await loadSharp();
  const whole = sharp(data, { raw: { width, height, channels: 3 } });
  if (!maskIn) return { picture: await whole.extract(area).jpeg({ quality: 88 }).toBuffer(), extension: 'jpg' };

  const mask = await maskIn(await readPixels(photo, longSideOfMask));
  const shown = Buffer.alloc(mask.width * mask.height);
  for (const { inside } of partsOf(mask)) for (const at of inside) shown[at] = 255;
  const opacity = await sharp(shown, { raw: { width: mask.width, height: mask.height, channels: 1 } })
    .resize(width, height, { fit: 'fill' })
    .blur(softEdge)
    .linear(2.8, -310) // the outermost pixels have something of the background's color: they go, too
    .toColorspace('b-w')
    .raw()
    .toBuffer();
  const cut = await whole
    .joinChannel(opacity, { raw: { width, height, channels: 1 } })
    .png()
    .toBuffer();
  const space = Math.round(margin * Math.max(area.width, area.height));
  const picture = await sharp(cut)
    .extract(area)
    .extend({ top: space, bottom: space, left: space, right: space, background: '#00000000' })
    .png()
    .toBuffer();
  return { picture, extension: 'png' };
}
