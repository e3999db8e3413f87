import { catalogItem } from '../content/catalog';
import { demoAccount } from '../demoUsers';
import { readJson } from '../general/body';
import { badRequest, notFound } from '../general/errors';
import type { Resource } from '../resource';
import { userPart } from '../users';
import { firstLookIds } from './looks/firstLooks';

/** What a user likes, in the order in which they liked it. */
export const likesOf = userPart<Record<'clothingItems' | 'looks', number[]>>('likes', {
  start: (user) => ({ clothingItems: [], looks: firstLookIds(user).slice(0, demoAccount(user)?.liked_looks ?? 0) }),
  takeIn(own, guest) {
    own.clothingItems = [...new Set([...own.clothingItems, ...guest.clothingItems])];
    own.looks = [...new Set([...own.looks, ...guest.looks])];
  },
});

/** Adds an id to the end of the user's likes, unless it is there already. */
export const like = (liked: number[], id: number) => void (liked.includes(id) || liked.push(id));

export function unlike(liked: number[], id: number) {
  const at = liked.indexOf(id);
  if (at >= 0) liked.splice(at, 1);
}

export const likes: Resource = (app) => {
  app.get('/api/profiles/me/like_state', (c) => {
    const { user } = c.var;
    const { clothingItems, looks } = likesOf(user);
    return c.json({ liked_clothing_item_ids: clothingItems, liked_look_ids: looks });
  });

  app.post('/api/clothing_items/likes/bulk', async (c) => {
    const { item_ids: ids } = await readJson(c, { item_ids: [] as unknown[] });
    if (!ids) throw badRequest('Name the items');
    for (const id of ids.map(Number)) if (catalogItem(id)) like(likesOf(c.var.user).clothingItems, id);
    return c.json({});
  });

  app.post('/api/clothing_items/:id/likes', (c) => {
    const id = Number(c.req.param('id'));
    if (!catalogItem(id)) throw notFound('There is no such item');
    like(likesOf(c.var.user).clothingItems, id);
    return c.json({ liked: true });
  });

  app.delete('/api/clothing_items/:id/likes', (c) => {
    unlike(likesOf(c.var.user).clothingItems, Number(c.req.param('id')));
    return c.body(null, 204);
  });
};
