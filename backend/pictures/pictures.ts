import type { Garment } from '../content/catalog';
import type { Pic, Slice } from '../records';
import { garmentName } from './names';
import { heights, pictureTable } from './pictureTable';

/** Pictures in the form that replies have. They are drawn when their address is first asked for (staticMedia.ts). */

/** The widths of every picture's four sizes. The order matters: some readers go by it. */
export const widths = { origin: 900, middle: 600, large: 900, small: 300 } as const;
export type Size = keyof typeof widths;

export const pictureAddress = (name: string, size: Size = 'middle') => `/static/drawn/${size}/${name}`;

export const withHeight = (name: string, height: number): Pic => ({
  slices_info: Object.entries(widths).map(
    ([title, width]): Slice => ({
      url: pictureAddress(name, title as Size),
      width,
      height: Math.round(width * height),
      title,
    }),
  ),
});

/** The picture that the content's tables mean by this name. */
export function namedPicture(name: string): Pic {
  const [drawnBy] = pictureTable.get(name) ?? [];
  const height = drawnBy && heights[drawnBy];
  if (!height) throw new Error(`No drawing is called ${name}`);
  return withHeight(name, height);
}

export const garmentPicture = (garment: Garment): Pic => withHeight(garmentName(garment), 4 / 3);
