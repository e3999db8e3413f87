import { type CatalogItem, catalogItem, catalogItems } from '../content/catalog';
import { currencyFor, currencyOf } from '../content/prices';
import shops from '../content/shops.json';
import { notFound } from '../general/errors';
import type { Resource } from '../resource';
import { framesOf, itemPage, listPage, type Shop } from './shopPages';

const wordOf = (title: string) => title.toLowerCase().replaceAll(' ', '-');
const badges: Record<string, unknown[]> = shops.pictures;
const colorOf = (picture = '') => String(badges[picture]?.[2] ?? '#1f1c24');

/** `isLocal`: the shop sells in the visitor's currency. Other shops sell in their own. */
type Site = Shop & { isLocal?: true };

/** All shops by the word in their address. Partners sell their own items, those with a badge a share of all items. */
const open = new Map<string, Site>([
  ...shops.partners.map(({ title, static_resource }): [string, Site] => [
    wordOf(title),
    {
      title,
      home: `/shops/${wordOf(title)}/`,
      color: colorOf(static_resource?.[0].uri),
      items: catalogItems.filter(({ partner }) => partner.title === title),
    },
  ]),
  ...shops.widget_stores.map(({ name, title, link, icon_url }, i): [string, Site] => [
    name,
    {
      title,
      home: link,
      color: colorOf(icon_url),
      items: catalogItems.filter(({ id, role }) => role && ((id * 37) % 101) % shops.widget_stores.length === i),
      frames: framesOf[name],
      isLocal: true,
    },
  ]),
]);

/** An item's page in the shop that sells it. */
export const shopPage = ({ id, partner }: CatalogItem) => `/shops/${wordOf(partner.title)}/${id}`;

/** The shops' web sites: lists and item pages. The badge of the app's web shop appears on them. */
export const shopSites: Resource = (app) => {
  app.get('/shops/:shop/:id?', (c) => {
    const { shop: word, id } = c.req.param();
    const shop = open.get(word);
    if (!shop) throw notFound('There is no such shop');
    const visitors = currencyFor(c.req.header('Accept-Language'));
    const currency = (item: CatalogItem) => (shop.isLocal ? visitors : currencyOf(item));

    const item = id ? catalogItem(Number(id)) : undefined;
    const page = id ? item && itemPage(shop, item, currency) : listPage(shop, currency, c.req.query('section'));
    if (!page) throw notFound('This is sold out');
    return c.html(page);
  });
};
