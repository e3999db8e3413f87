import { outfitPicture, quizPicture, styleTypePicture } from '../../art/figures';
import { collage, garment, type Item, type KindName, type Pattern } from '../../art/garments';
import { brandBadge, colorTypePicture, portrait, scene } from '../../art/people';
import { colorValue } from '../content/catalog';
import { type Thing, thingsOf } from './names';
import { pictureTable } from './pictureTable';

/** The drawing functions by their names in the content's tables: ["garment", "coat", {…}] is garment('coat', {…}). */
const functions = {
  garment,
  collage: (items: Item[]) => collage(items).svg,
  outfitPicture,
  quizPicture,
  styleTypePicture,
  colorTypePicture,
  portrait,
  scene,
  brandBadge,
};
type Functions = typeof functions;
export type Drawing = { [F in keyof Functions]: [F, ...Parameters<Functions[F]>] }[keyof Functions];

const draw = ([name, ...values]: Drawing): string => (functions[name] as (...args: unknown[]) => string)(...values);

/** Translates a thing of an outfit into the words of the drawing functions. */
export function itemOf(thing: Thing): Item {
  if ('photo' in thing) return { kind: thing.kind, color: '#cccccc', photo: thing.photo };
  const { cut, color, accent, pattern } = thing;
  const [kind, variant] = cut.split('/');
  return {
    kind: kind as KindName,
    variant,
    color: `#${colorValue(color)}`,
    ...(accent && { accent: `#${colorValue(accent)}` }),
    ...(pattern && { pattern: pattern as Pattern }),
  };
}

/** The SVG of the picture with that name. Photos in it are only addresses so far (see embedPhotos.ts). */
export function drawingOf(name: string): string | undefined {
  const drawing = pictureTable.get(name);
  if (drawing) return draw(drawing);
  const items = thingsOf(name)?.map(itemOf);
  if (!items) return undefined;
  return name.startsWith('garments/') ? garment(items[0].kind, items[0]) : collage(items).svg;
}
