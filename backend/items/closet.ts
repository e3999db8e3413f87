import { type CatalogItem, catalogItems, type Garment, subcategoryWith } from '../content/catalog';
import { demoAccount } from '../demoUsers';
import { garmentPicture } from '../pictures/pictures';
import type { Pic, UserItem } from '../records';
import { type User, userPart } from '../users';
import type { World } from '../world';

/** A garment of a user as the server keeps it: one in their wardrobe, or one that was only found in a photo. */
export interface OwnGarment extends Garment {
  image_id: number;
  subcategoryId: number;
  /** The group that recognition has found, or that the user has chosen. */
  groupId: number;
  picture: Pic;
  /** The address of its uploaded photo. Garments without one are drawn. */
  photo?: string;
  /** In the wardrobe. */
  isKept: boolean;
  /** Unix seconds. */
  time_created: number;
  /** When the verdict is ready, in milliseconds. */
  judged: number;
  /** The id of the shop's item that it was made from. */
  shopItemId?: number;
  /** Why the app has created it: "outfit_photo", "match_check" … */
  flow?: string;
  /** A verdict staged by a test. It is held back for `reads` replies; `problem` says why there is none. */
  verdict?: { score?: number; match?: boolean; reads?: number; problem?: string };
  info: UserItem['additional_info'];
}

type Known = Omit<OwnGarment, 'image_id' | 'groupId' | 'picture' | 'time_created' | 'judged' | 'info'> &
  Partial<OwnGarment>;

/** The group that recognition puts a garment in. */
export const groupOf = ({ subcategoryId }: { subcategoryId: number }) =>
  subcategoryWith(subcategoryId)?.group.ml_category_group_id ?? 1;

const garmentWith = (known: Known & { image_id: number; time_created: number }): OwnGarment => ({
  groupId: groupOf(known),
  picture: garmentPicture(known),
  judged: 0,
  info: {},
  ...known,
});

function demoGarments(user: User): OwnGarment[] {
  const { user_id, gender, time_created } = user.profile;
  return (demoAccount(user)?.wardrobe ?? []).map(({ clothing_subcategory_id, from_catalog, ...garment }, n) => {
    const isSame = (item: Garment & { gender: string }) =>
      item.gender === gender && item.cut === garment.cut && item.color === garment.color;
    return garmentWith({
      ...garment,
      image_id: (Number(user_id) - 1000) * 100 + n,
      subcategoryId: clothing_subcategory_id,
      isKept: true,
      time_created: time_created + n * 3600,
      shopItemId: from_catalog ? catalogItems.find(isSame)?.id : undefined,
    });
  });
}

/** All garments of a user, oldest first. */
export const closetOf = userPart<OwnGarment[]>('closet', {
  start: demoGarments,
  takeIn(own, guest) {
    for (const garment of guest) {
      // the account may already have the same item of a shop
      const known = own.find(({ shopItemId }) => shopItemId && shopItemId === garment.shopItemId);
      if (known) known.isKept ||= garment.isKept;
      else own.push(garment);
    }
  },
});

/** The garments in a user's wardrobe, oldest first. */
export const wardrobeOf = (user: User) => closetOf(user).filter(({ isKept }) => isKept);

const judgementMs = 1000;

export function addGarment({ clock, newId, next }: World, user: User, known: Known) {
  const garment = garmentWith({
    image_id: newId(),
    time_created: clock.seconds(),
    judged: clock.after(judgementMs),
    verdict: next('classification'),
    ...known,
  });
  closetOf(user).push(garment);
  return garment;
}

/**
 * The user's garment for a shop's item, made if there is none yet: there is at most one. If it is in the wardrobe, it
 * stays there, whatever `isKept` says.
 */
export function garmentOf(world: World, user: User, item: CatalogItem, isKept: boolean) {
  const known = closetOf(user).find(({ shopItemId }) => shopItemId === item.id);
  if (known) return Object.assign(known, { isKept: known.isKept || isKept });
  const { cut, color, accent, material, pattern, subcategory } = item;
  return addGarment(world, user, {
    ...{ cut, color, accent, material, pattern, isKept },
    subcategoryId: subcategory.clothing_subcategory_id,
    shopItemId: item.id,
  });
}
