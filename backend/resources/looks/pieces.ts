import type { KindName } from '../../../art/garments';
import { type CatalogItem, colorValue, type Garment, type Role, roleOf } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import { groupOf, type OwnGarment } from '../../items/closet';
import type { FoundGarment } from '../../items/photo/find';
import type { Thing } from '../../pictures/names';

/** One thing of an outfit: a shop's item, or a garment of the user's own. */
export interface Piece extends Garment {
  role: Role;
  subcategoryId: number;
  groupId: number;
  clothingItemId?: number;
  /** The id of the user's own garment, and its photo if it has one. */
  imageId?: number;
  photo?: string;
}

/** Undefined for make-up and the like, which belong to no outfit. */
const pieceOf = (
  { cut, color, accent, material, pattern }: Garment,
  place: Omit<Piece, keyof Garment | 'role'>,
): Piece | undefined => {
  const role = roleOf({ cut, color });
  return role && { cut, color, accent, material, pattern, role, ...place };
};

export const shopPiece = (item: CatalogItem) =>
  pieceOf(item, {
    subcategoryId: item.subcategory.clothing_subcategory_id,
    groupId: item.mlCategoryGroupId,
    clothingItemId: item.id,
  });

/** A garment of the user's, or one that so far was only found in a photo. */
export const ownPiece = (garment: FoundGarment & Partial<OwnGarment>) =>
  pieceOf(garment, {
    subcategoryId: garment.subcategoryId,
    groupId: garment.groupId ?? groupOf(garment),
    imageId: garment.image_id,
    photo: garment.photo,
  });

/** The thing in the form that pictures of outfits take. */
export const thingOf = ({ photo, ...garment }: Piece): Thing =>
  photo ? { photo, kind: garment.cut.split('/')[0] as KindName } : garment;

export const isSame = (a: Piece, b: Piece) => a.clothingItemId === b.clothingItemId && a.imageId === b.imageId;

const neutrals = new Set(catalog.neutrals);
/** The "RRGGBB" value of its color. */
export const colorOf = ({ color }: Piece) => colorValue(color);
export const isColorful = ({ color, cut }: Piece) => !neutrals.has(color) && !cut.startsWith('jeans');
export const isPrinted = ({ pattern = '' }: Piece) => pattern in catalog.prints;

const ranges: Partial<Record<string, { prices: unknown; role?: string }>> = catalog.range;
/** The subcategories where a replacement can be found: all with the same place in an outfit, for the same gender. */
export const replacementsFor = ({ role, subcategoryId }: Piece) => {
  const own = catalog.clothing_subcategories.find((one) => one.clothing_subcategory_id === subcategoryId);
  return catalog.clothing_subcategories
    .filter((one) => one.gender === own?.gender && ranges[one.clothing_subcategory_id]?.role === role)
    .map((one) => one.clothing_subcategory_id);
};
