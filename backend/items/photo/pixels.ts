import { loadSharp } from '../../photos';

export interface Pixels {
  width: number;
  height: number;
  /** Red, green and blue of each pixel, row by row. */
  data: Uint8Array;
}

/** In pixels. Enough to tell a shirt from a blouse. */
const longSide = 240;

/** The pixels of a photo, scaled down until its longer side has `size` pixels. */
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
