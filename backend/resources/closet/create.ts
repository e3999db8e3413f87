import { catalogItem } from '../../content/catalog';
import { readPayload } from '../../general/body';
import { badRequest, notFound } from '../../general/errors';
import { addGarment, garmentOf, type OwnGarment } from '../../items/closet';
import { garmentsAt, garmentsFrom } from '../../items/photo/find';
import { shotOf } from '../../items/shot';
import { typeOf } from '../../photos';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import type { World } from '../../world';
import { makeRequested } from '../looks/requested';
import { inGroup } from './groups';
import { wardrobeStat } from './stat';

const example = {
  /** Either the id of a shop's item … */
  clothing_item_id: 0,
  /** … or the address of a picture. A photo may come along in the request instead. */
  url: '',
  ml_category_group_id: 0,
  is_liked: true,
  item_origin: '',
  app_screen: '',
  creation_flow: '',
  /** How many outfits to make with it. */
  generate_looks: 0,
};
type Creation = Partial<typeof example>;

async function fromPhoto(world: World, user: User, asked: Creation, image?: Buffer): Promise<OwnGarment> {
  const { url = '', ml_category_group_id: group, is_liked = false, item_origin, app_screen, creation_flow } = asked;
  if (image && !typeOf(image)) throw badRequest('This file is not a photo');
  const found = await (image ? garmentsFrom(world, user, image) : garmentsAt(world, user, url)).catch(() => []);
  if (!found.length) throw badRequest('No garment is to be seen in this photo');
  // the caller knows better than recognition which group it belongs to
  const inTheirGroup = found.map((garment) => inGroup(user, garment, group));
  const best = inTheirGroup.find((garment, i) => garment.subcategoryId === found[i].subcategoryId) ?? inTheirGroup[0];
  return addGarment(world, user, {
    ...best,
    isKept: is_liked,
    flow: creation_flow,
    info: { item_origin: item_origin ?? app_screen, ...(image && url && { source_url: url }) },
  });
}

/** Adds a garment to the user's own: from a shop's item or from a photo. */
export const create: Resource = (app, world) => {
  app.post('/api/user_clothing_items', async (c) => {
    const { user } = c.var;
    const { payload, image } = await readPayload(c, example);
    if (!image && !payload.url && !payload.clothing_item_id) throw badRequest('An item or a photo is needed');

    const item = catalogItem(payload.clothing_item_id ?? 0);
    if (payload.clothing_item_id && !item) throw notFound('There is no such item');
    const garment = item
      ? garmentOf(world, user, item, payload.is_liked ?? false)
      : await fromPhoto(world, user, payload, image);
    if (payload.generate_looks) {
      const { image_id } = garment;
      await makeRequested(world, user, {
        mode: 'PHOTO_ITEM',
        user_clothing_item_id: image_id,
        limit: payload.generate_looks,
      });
    }
    // for a photo, the app takes the verdict from this reply
    if (!item) await world.clock.until(garment.judged);
    const shot = shotOf(world, user, garment);
    return c.json({ ...shot, ...shot.compatibility, wardrobe_stats: wardrobeStat(world, user) });
  });
};
