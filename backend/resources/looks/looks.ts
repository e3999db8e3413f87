import { catalogItem } from '../../content/catalog';
import { readJson, readPayload } from '../../general/body';
import { badRequest, notFound } from '../../general/errors';
import { pageOf } from '../../general/lists';
import { closetOf } from '../../items/closet';
import type { Resource } from '../../resource';
import type { User } from '../../users';
import { like, likesOf, unlike } from '../likes';
import { listLooks } from './lists';
import { type Look, looksOf } from './look';
import { ownPiece, shopPiece } from './pieces';
import { lookRecord } from './record';
import { lookRequest, makeRequested } from './requested';

const example = {
  disliked_by_client: true,
  look_item_to_replace_id: 0,
  replacement_clothing_item_id: 0,
  replacement_image_id: 0,
};
type Change = typeof example;

function lookWith(user: User, id: string): Look {
  const look = looksOf(user).find(({ look_id }) => look_id === Number(id));
  if (!look) throw notFound('No such look');
  return look;
}

/** Replaces one thing of a look by another. The look's picture changes with it. */
function replace(user: User, look: Look, change: Partial<Change>) {
  const { look_item_to_replace_id, replacement_clothing_item_id, replacement_image_id } = change;
  const item = catalogItem(replacement_clothing_item_id ?? 0);
  const garment = closetOf(user).find(({ image_id }) => image_id === replacement_image_id);
  const piece = garment ? ownPiece(garment) : item && shopPiece(item);
  if (!piece) throw badRequest('Nothing to put in its place');
  if (!look.items.some((old) => old.look_clothing_item_id === look_item_to_replace_id))
    throw notFound('The look has no such item');
  look.items = look.items.map((old) =>
    old.look_clothing_item_id === look_item_to_replace_id
      ? { ...piece, look_clothing_item_id: look_item_to_replace_id }
      : old,
  );
}

/** Outfits. All versions of the lists return the same. */
export const looks: Resource = (app, world) => {
  const versions = ['', 'v2/', 'v3/', 'v4/'].map((version) => `/api/${version}profiles/me/looks`);

  app.on('GET', versions, async (c) => {
    const { items, ...page } = pageOf(c, await listLooks(world, c), 10);
    return c.json({ items: items.map((look) => lookRecord(world, c.var.user, look)), ...page });
  });

  app.get('/api/v4/profiles/me/looks/style_stat', async (c) => {
    const counts: Record<number, number> = {};
    for (const { look_style_id } of await listLooks(world, c)) counts[look_style_id] = (counts[look_style_id] ?? 0) + 1;
    return c.json(counts);
  });

  app.get('/api/looks/:id', (c) => c.json(lookRecord(world, c.var.user, lookWith(c.var.user, c.req.param('id')))));

  app.post('/api/profiles/me/looks', async (c) => {
    const { user } = c.var;
    const { payload, image } = await readPayload(c, lookRequest);
    const made = await makeRequested(world, user, payload, image);
    return c.json(made.map((look) => lookRecord(world, user, look)));
  });

  app.patch('/api/profiles/me/looks/:id', async (c) => {
    const { user } = c.var;
    const look = lookWith(user, c.req.param('id'));
    const change = await readJson(c, example);
    if (change.disliked_by_client) look.isDisliked = true;
    if (change.look_item_to_replace_id) replace(user, look, change);
    return c.json(lookRecord(world, user, look));
  });

  app.post('/api/profiles/me/looks/:id/likes', (c) => {
    const { look_id } = lookWith(c.var.user, c.req.param('id'));
    like(likesOf(c.var.user).looks, look_id);
    return c.json({ liked: true });
  });

  app.delete('/api/profiles/me/looks/:id/likes', (c) => {
    unlike(likesOf(c.var.user).looks, Number(c.req.param('id')));
    return c.body(null, 204);
  });
};
