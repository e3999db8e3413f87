import { collage } from '../../art/garments';
import type { Garment } from '../content/catalog';
import type { Pic, Slice } from '../records';
import { drawingOf, itemOf } from './drawings';
import { garmentName, outfitName, type Thing } from './names';

/** Pictures as replies carry them. They are drawn when somebody asks for the first time (drawnPictures.ts). */

/** The four sizes of every picture, in the order that all readers rely on. */
export const widths = { origin: 900, middle: 600, large: 900, small: 300 } as const;
export type Size = keyof typeof widths;

export const pictureAddress = (name: string, size: Size = 'middle') => `/static/drawn/${size}/${name}`;

const withHeight = (name: string, height: number): Pic => ({
  slices_info: Object.entries(widths).map(
    ([title, width]): Slice => ({
      url: pictureAddress(name, title as Size),
      width,
      height: Math.round(width * height),
      title,
    }),
  ),
});

const heights = new Map<string, number>();

/** A picture that a table of the content names. */
export function namedPicture(name: string): Pic {
  let height = heights.get(name);
  if (!height) {
    const [, w, h] = /viewBox="0 0 (\S+) (\S+)"/.exec(drawingOf(name) ?? '') ?? [];
    if (!h) throw new Error(`No drawing is called ${name}`);
    height = Number(h) / Number(w);
    heights.set(name, height);
  }
  return withHeight(name, height);
}

export const garmentPicture = (garment: Garment): Pic => withHeight(garmentName(garment), 4 / 3);

/** An outfit's picture, and where in it each thing lies: left, top, right, bottom as fractions. */
export function outfitPicture(lookId: number, things: readonly Thing[]) {
  return { preview: withHeight(outfitName(lookId, things), 1), coordinates: collage(things.map(itemOf)).boxes };
}
