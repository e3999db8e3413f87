import { photoBlob } from './photo';
import type { Pixel } from './photoPixels';

const side = 24;

/** Resolves to the photo in 24 x 24 pixels. */
export async function photoPixels(uri: string): Promise<Pixel[]> {
  const bitmap = await createImageBitmap(await photoBlob(uri), { resizeWidth: side, resizeHeight: side });
  const canvas = new OffscreenCanvas(side, side);
  const context = canvas.getContext('2d');
  context?.drawImage(bitmap, 0, 0);
  const values = context?.getImageData(0, 0, side, side).data ?? [];
  return Array.from({ length: values.length / 4 }, (_, n) => [values[4 * n], values[4 * n + 1], values[4 * n + 2]]);
}
