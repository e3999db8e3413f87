import { catalogItem, catalogItems } from '../../content/catalog';
import { notFound } from '../../general/errors';
import { pageOf } from '../../general/lists';
import { shopItemFor, wholeShopItemFor } from '../../items/shopItem';
import type { Resource } from '../../resource';
import { testFor } from './filters';
import { placeIn } from './order';

/** The items of all partner shops. */
export const shop: Resource = (app, { clock }) => {
  app.get('/api/v2/clothing_items', (c) => {
    const { user } = c.var;
    const place = placeIn(user, (name) => c.req.query(name) ?? '', clock.now());
    const found = catalogItems
      .filter(testFor(c))
      .map((item) => ({ item, place: place(item) }))
      .sort((a, b) => a.place - b.place);
    const page = pageOf(c, found, 20);
    return c.json({ ...page, items: page.items.map(({ item }) => shopItemFor(user, item)) });
  });

  app.get('/api/v2/clothing_items/:id', (c) => {
    const item = catalogItem(Number(c.req.param('id')));
    if (!item) throw notFound('This item is sold out');
    return c.json(wholeShopItemFor(c.var.user, item));
  });
};
