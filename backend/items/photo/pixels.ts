import { loadSharp } from '../../photos';

export interface Pixels {
  width: number;
  height: number;
  /** Red, green and blue of each pixel, row by row. */
  data: Uint8Array;
}

/** Enough to tell a shirt from a blouse. */
const longSide = 240;

/** A photo's pixels, made small: `size` is the longer side. */
export async function readPixels(photo: Buffer, size = longSide): Promise<Pixels> {
  const sharp = await loadSharp();
  const { data, info } = await sharp(photo)
    .autoOrient()
    .resize({ width: size, height: size, fit: 'inside' })
    .flatten({ background: '#ffffff' })
    .toColorspace('srgb')
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height };
}
