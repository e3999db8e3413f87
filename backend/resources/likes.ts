import type { Resource } from '../resource';
import { userPart } from '../users';

/** What a user likes, in the order in which they liked it. */
export const likesOf = userPart<Record<'clothingItems' | 'looks', number[]>>('likes', {
  start: () => ({ clothingItems: [], looks: [] }),
  takeIn(own, guest) {
    own.clothingItems = [...new Set([...own.clothingItems, ...guest.clothingItems])];
    own.looks = [...new Set([...own.looks, ...guest.looks])];
  },
});

export const likes: Resource = (app) => {
  app.get('/api/profiles/me/like_state', (c) => {
    const { user } = c.var;
    const { clothingItems, looks } = likesOf(user);
    return c.json({ liked_clothing_item_ids: clothingItems, liked_look_ids: looks });
  });
};
