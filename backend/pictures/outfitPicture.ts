import { collage } from '../../art/garments';
import { itemOf } from './drawings';
import { outfitName, type Thing } from './names';
import { withHeight } from './pictures';

/** Left, top, right, bottom as fractions of the picture. */
type Place = [number, number, number, number];

/** The places of things by the picture's name: arranging them takes a while, and lists of outfits are read often. */
const known = new Map<string, Place[]>();

/** An outfit's picture, and where in it each thing lies. */
export function outfitPicture(lookId: number, things: readonly Thing[]) {
  const name = outfitName(lookId, things);
  const coordinates = known.get(name) ?? collage(things.map(itemOf)).boxes;
  known.set(name, coordinates);
  return { preview: withHeight(name, 1), coordinates };
}
