import { readJson } from '../../general/body';
import { notFound } from '../../general/errors';
import { pageOf } from '../../general/lists';
import { closetOf, type OwnGarment, wardrobeOf } from '../../items/closet';
import { shotOf } from '../../items/shot';
import { localeOf, titlesIn } from '../../reference/translate';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import { inGroup } from './groups';
import { collectionOf, garmentsFor, newestFirst } from './lists';

function garmentWith(user: User, id: string): OwnGarment {
  const garment = closetOf(user).find(({ image_id }) => String(image_id) === id);
  if (!garment) throw notFound('There is no such garment');
  return garment;
}

const texts = { item_title: null, item_brand_name: null, item_description: null };
const change = { is_liked: true, ml_category_group_id: 0, long_polling_classify: true, ...texts };

/** The user's own garments. */
export const closet: Resource = (app, world) => {
  const { clock } = world;

  app.get('/api/user_clothing_items', (c) => {
    const { items, ...page } = pageOf(c, garmentsFor(c), 20);
    return c.json({ items: items.map((garment) => shotOf(world, c.var.user, garment)), ...page });
  });

  app.get('/api/user_clothing_items/how_to_style', (c) => {
    const { user } = c.var;
    const { items, ...page } = pageOf(c, newestFirst(wardrobeOf(user)), 20);
    return c.json({ items: items.map((garment) => collectionOf(user, garment)), ...page });
  });

  app.get('/api/user_clothing_items/:id', async (c) => {
    const garment = garmentWith(c.var.user, c.req.param('id'));
    // the caller asks only once, so the verdict has to be ready
    if (c.req.query('with_style_formula')) await clock.until(garment.judged);
    const shot = shotOf(world, c.var.user, garment);
    const { score_compatibility_v2: score } = shot.compatibility;
    if (score) score.message_4 = titlesIn(localeOf(c))(score.message_4);
    return c.json(shot);
  });

  app.patch('/api/user_clothing_items/:id', async (c) => {
    const { user } = c.var;
    const garment = garmentWith(user, c.req.param('id'));
    const { is_liked, ml_category_group_id, long_polling_classify, ...rest } = await readJson(c, change);
    if (is_liked !== undefined) garment.isKept = is_liked;
    Object.assign(garment, inGroup(user, garment, ml_category_group_id));
    for (const name of Object.keys(texts) as (keyof typeof texts)[])
      if (rest[name] !== undefined) garment.info[name] = rest[name];
    if (rest.item_brand_name !== undefined) delete garment.info.item_brand_id; // the typed name replaces it
    if (long_polling_classify) await clock.until(garment.judged);
    return c.json(shotOf(world, user, garment));
  });

  app.delete('/api/user_clothing_items/:id', (c) => {
    const garments = closetOf(c.var.user);
    garments.splice(garments.indexOf(garmentWith(c.var.user, c.req.param('id'))), 1);
    return c.json({});
  });
};
