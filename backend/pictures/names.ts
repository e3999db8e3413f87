import type { KindName } from '../../art/garments';
import { colorValue, type Garment } from '../content/catalog';
import catalog from '../content/catalog.json';

/**
 * The name of a garment's or outfit's picture says all that is needed to draw it, so nothing else has to be stored:
 *   garments/coat.trench.navy.cognac.stripes.jpeg   cut, color, accent, print; the last two may be missing
 *   outfits/<thing>+<thing>/looks/42.jpeg           the things of look 42; another thing gives another name
 */

/** A garment that the user took a photo of, as a part of an outfit's picture. */
export interface Photographed {
  /** The address of the uploaded photo. */
  photo: string;
  kind: KindName;
}
export type Thing = Garment | Photographed;

const kinds = new Set(Object.keys(catalog.cuts).map((cut) => cut.split('/')[0]));
const isKind = (word: string): word is KindName => kinds.has(word);

function wordOf(thing: Thing) {
  if ('photo' in thing) return `photo.${thing.kind}.${Buffer.from(thing.photo).toString('base64url')}`;
  const { cut, color, accent = '', pattern = '' } = thing;
  return [cut.replace('/', '.'), color, accent, pattern].join('.').replaceAll(' ', '_').replace(/\.+$/, '');
}

function thingOf(word: string): Thing | undefined {
  const [kind, variant, color = '', accent, pattern] = word.replaceAll('_', ' ').split('.');
  if (kind === 'photo') {
    const photo = Buffer.from(word.split('.')[2] ?? '', 'base64url').toString();
    return isKind(variant) && /^\/storage\/[\w./]+$/.test(photo) ? { photo, kind: variant } : undefined;
  }
  return isKind(kind) && colorValue(color) ? { cut: `${kind}/${variant}`, color, accent, pattern } : undefined;
}

export const garmentName = (garment: Garment) => `garments/${wordOf(garment)}.jpeg`;
export const outfitName = (lookId: number, things: readonly Thing[]) =>
  `outfits/${things.map(wordOf).join('+')}/looks/${lookId}.jpeg`;

/** The things in the picture with that name: one garment, or those of an outfit. */
export function thingsOf(name: string): Thing[] | undefined {
  const words = /^garments\/(.+)\.jpeg$/.exec(name)?.[1] ?? /^outfits\/(.+)\/looks\/\d+\.jpeg$/.exec(name)?.[1];
  const things = words?.split('+').map(thingOf);
  return things?.every((thing) => thing !== undefined) ? things : undefined;
}
