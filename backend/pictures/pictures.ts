import type { Garment } from '../content/catalog';
import type { Pic, Slice } from '../records';
import { garmentName } from './names';
import { heights, pictureTable } from './pictureTable';

/** Pictures as replies carry them. They are drawn when somebody asks for the first time (staticMedia.ts). */

/** The four sizes of every picture, in the order that all readers rely on. */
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

/** A picture that a table of the content names. */
export function namedPicture(name: string): Pic {
  const [drawnBy] = pictureTable.get(name) ?? [];
  const height = drawnBy && heights[drawnBy];
  if (!height) throw new Error(`No drawing is called ${name}`);
  return withHeight(name, height);
}

export const garmentPicture = (garment: Garment): Pic => withHeight(garmentName(garment), 4 / 3);
