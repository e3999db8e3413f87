import { type CatalogItem, catalogItem, catalogItems } from '../content/catalog';
import shops from '../content/shops.json';
import { notFound } from '../general/errors';
import { garmentName } from '../pictures/names';
import { pictureAddress } from '../pictures/pictures';
import type { Resource } from '../resource';

const wordOf = (title: string) => title.toLowerCase().replaceAll(' ', '-');

/** Each shop by the word in its address, with what it sells. Web shops of the badge have some of everything. */
const open = new Map([
  ...shops.partners.map(({ title }): [string, { title: string; items: CatalogItem[] }] => [
    wordOf(title),
    { title, items: catalogItems.filter(({ partner }) => partner.title === title) },
  ]),
  ...shops.widget_stores.map(({ name, title }, i): [string, { title: string; items: CatalogItem[] }] => [
    name,
    { title, items: catalogItems.filter(({ id, role }) => role && id % shops.widget_stores.length === i) },
  ]),
]);

/** An item's page in the shop that sells it. */
export const shopPage = ({ id, partner }: CatalogItem) => `/shops/${wordOf(partner.title)}/${id}`;

const page = (title: string, home: string, body: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; font: 0.875rem/1.4 system-ui, sans-serif; color: #1f1c24; }
  a { color: inherit; text-decoration: none; }
  header { padding: 1.25rem; text-align: center; font-size: 1.25rem; letter-spacing: 0.3em; text-transform: uppercase; }
  ul { display: grid; grid-template-columns: repeat(auto-fill, minmax(10rem, 1fr)); gap: 1.5rem 0.5rem; margin: 0; padding: 0 0.5rem; list-style: none; }
  div { position: relative; }
  img { display: block; width: 100%; aspect-ratio: 3 / 4; background: #f4f2ef; }
  .small img { width: 3.5rem; }
  .small { display: flex; gap: 0.5rem; padding: 0.5rem; }
  h1 { margin: 0; font-size: 1.25rem; }
  main, footer { padding: 1rem; }
  s { color: #8d9099; }
  footer { color: #6b6872; text-align: center; }
</style>
<header><a href="${home}">${title}</a></header>
${body}
<footer>A shop of the Orvelle demo. Nothing here can be bought.</footer>
</html>`;

const priceOf = ({ price, oldPrice }: CatalogItem) => `$${price}${oldPrice ? ` <s>$${oldPrice}</s>` : ''}`;
const pictureOf = (item: CatalogItem, size: 'small' | 'middle' | 'large') =>
  `<img src="${pictureAddress(garmentName(item), size)}" alt="${item.title}" loading="lazy">`;

const tiles = (items: readonly CatalogItem[], home: string) =>
  `<ul>${items
    .map(
      (item) =>
        `<li><div><a href="${home}/${item.id}"><div>${pictureOf(item, 'middle')}</div><p>${item.title}<br>${priceOf(item)}</p></a></div></li>`,
    )
    .join('')}</ul>`;

/** The shops' own web sites: lists and product pages with large and small pictures, as the web shop's badge meets them. */
export const shopSites: Resource = (app) => {
  app.get('/shops/:shop/:id?', (c) => {
    const { shop: word, id } = c.req.param();
    const shop = open.get(word);
    if (!shop) throw notFound('There is no such shop');
    const home = `/shops/${word}`;
    if (!id) return c.html(page(shop.title, home, tiles(shop.items, home)));

    const item = catalogItem(Number(id));
    if (!item) throw notFound('This item is sold out');
    const more = shop.items.filter((other) => other.subcategory === item.subcategory && other !== item).slice(0, 4);
    const small = more.map((other) => `<a href="${home}/${other.id}">${pictureOf(other, 'small')}</a>`).join('');
    return c.html(
      page(
        shop.title,
        home,
        `<div>${pictureOf(item, 'large')}</div>
<main><h1>${item.title}</h1><p>${item.brand.title} · ${priceOf(item)}</p><p>${item.description}</p></main>
<div class="small">${small}</div>`,
      ),
    );
  });
};
