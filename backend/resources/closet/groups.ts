import type { Garment } from '../../content/catalog';
import { sold } from '../../items/photo/find';
import type { User } from '../../users';

interface Placed extends Garment {
  subcategoryId: number;
}

/** Moves a garment to the group that the user has named. A subcategory of another group gives way to the usual one. */
export function inGroup<T extends Placed>(user: User, garment: T, groupId?: number): T & { groupId?: number } {
  if (!groupId) return garment;
  const isThere = sold(
    user,
    (item) => item.mlCategoryGroupId === groupId && item.subcategory.clothing_subcategory_id === garment.subcategoryId,
  );
  const usual = isThere ? undefined : sold(user, (item) => item.mlCategoryGroupId === groupId);
  return usual
    ? { ...garment, groupId, cut: usual.cut, subcategoryId: usual.subcategory.clothing_subcategory_id }
    : { ...garment, groupId };
}
