import { type CatalogItem, catalogItems, type Garment } from '../../content/catalog';
import { withoutHost } from '../../general/addresses';
import { publicFile } from '../../general/publicFile';
import { keepPhoto, photoPicture, readPhoto } from '../../photos';
import { thingsOf } from '../../pictures/names';
import { garmentPicture } from '../../pictures/pictures';
import type { Pic } from '../../records';
import { newUpload } from '../../resources/uploads';
import type { User } from '../../users';
import type { World } from '../../world';
import { cutOut } from './cutOut';
import { garmentsIn } from './garmentsIn';

/** A garment found in a picture, with a picture of its own. */
export interface FoundGarment extends Garment {
  subcategoryId: number;
  picture: Pic;
  photo?: string;
}

/** An item of the shops that passes the test, for the user's gender if there is one. */
export function sold(user: User, fits: (item: CatalogItem) => boolean) {
  const items = catalogItems.filter(fits);
  return items.find(({ gender }) => gender === user.profile.gender) ?? items.at(0);
}

/** Adds to a garment its drawing and the subcategory in which this user would look for it. */
export const placed = (user: User, garment: Garment): FoundGarment => ({
  ...garment,
  subcategoryId: sold(user, ({ cut }) => cut === garment.cut)?.subcategory.clothing_subcategory_id ?? 1,
  picture: garmentPicture(garment),
});

/** The garments in one of our own drawings, whose names list them. Undefined for other pictures. */
function drawnIn(address: string): Garment[] | undefined {
  const [, name] = /^\/static\/drawn\/\w+\/(.+)$/.exec(decodeURI(withoutHost(address))) ?? [];
  return name ? thingsOf(name)?.filter((thing) => 'cut' in thing) : undefined;
}

/** Finds the garments in a photo, and stores a picture of each. */
export async function garmentsFrom(world: World, user: User, photo: Buffer): Promise<FoundGarment[]> {
  const found = await garmentsIn(photo, user.profile.gender);
  return Promise.all(
    found.map(async (one) => {
      const { picture, extension } = await cutOut(photo, one);
      const address = newUpload(user, 'one_to_many', extension);
      await keepPhoto(world, address, picture);
      const { cut, color } = one;
      return { ...placed(user, { cut, color }), photo: address, picture: await photoPicture(world, address) };
    }),
  );
}

/** The garments in the picture at an address: a photo that the app uploaded, a drawing of ours, or one from the web. */
export async function garmentsAt(world: World, user: User, address: string): Promise<FoundGarment[]> {
  const drawn = drawnIn(address);
  if (drawn) return drawn.map((garment) => placed(user, garment));
  const photo = (await readPhoto(world, address)) ?? (await publicFile(address));
  return garmentsFrom(world, user, photo);
}
