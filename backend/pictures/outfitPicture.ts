import { collage } from '../../art/garments';
import { itemOf } from './drawings';
import { outfitName, type Thing } from './names';
import { withHeight } from './pictures';

/** An outfit's picture, and where in it each thing lies: left, top, right, bottom as fractions. */
export const outfitPicture = (lookId: number, things: readonly Thing[]) => ({
  preview: withHeight(outfitName(lookId, things), 1),
  coordinates: collage(things.map(itemOf)).boxes,
});
