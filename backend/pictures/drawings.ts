import { outfitPicture, quizPicture, styleTypePicture } from '../../art/figures';
import { collage, garment, type Item, type KindName, type Pattern } from '../../art/garments';
import { brandBadge, colorTypePicture, portrait, scene } from '../../art/people';
import { colorValue } from '../content/catalog';
import { type Thing, thingsOf } from './names';
import { pictureTable } from './pictureTable';

/** The drawing functions that the content's tables name: ["garment", "coat", {…}] is garment('coat', {…}). */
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

/** A thing in the drawing's own words. */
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

/** The picture of that name as SVG. Photos in it still stand as addresses. */
export function drawingOf(name: string): string | undefined {
  const drawing = pictureTable.get(name);
  if (drawing) return draw(drawing);
  const items = thingsOf(name)?.map(itemOf);
  if (!items) return undefined;
  return name.startsWith('garments/') ? garment(items[0].kind, items[0]) : collage(items).svg;
}
