import type { CatalogItem } from '../content/catalog';
import { priceTag } from '../content/prices';
import { garmentName } from '../pictures/names';
import { pictureAddress } from '../pictures/pictures';

/** A shop's own site, with what is particular about it. */
export interface Shop {
  title: string;
  home: string;
  color: string;
  items: readonly CatalogItem[];
  /** HTML of its own around pictures, as shops with a badge have it. */
  frames?: Frames;
}

/** The HTML around a picture: in a list, and on the item's own page. */
interface Frames {
  tile: string;
  item: string;
}

const plain: Frames = { tile: '<div><a href="{link}">{img}</a></div>', item: '<div>{img}</div>' };

/** The shops that the app's badge knows. Each has HTML of its own around the pictures, as the real one does. */
export const framesOf: Record<string, Frames> = {
  zara: {
    tile: '<div><a href="{link}"><picture>{img}</picture></a></div>',
    item: '<ul class="gallery"><li><picture>{img}</picture></li></ul>',
  },
  h2m: {
    tile: '<a class="item-link" href="{link}">{img}</a>',
    item: '<div class="product-detail-main-image-container">{img}</div>',
  },
  urbanOutfitters: {
    tile: '<div><a href="{link}"><span>{img}</span></a></div>',
    item: '<div><button class="zoom"><div class="c-pwa-image-viewer__img-outer">{img}</div></button></div>',
  },
  guess: {
    tile: '<div><section><div><a href="{link}">{img}</a></div></section></div>',
    item: '<div><section><div>{img}</div></section></div>',
  },
  bebe: {
    tile: '<div><a href="{link}"><span>{img}</span><span class="hidden">{img}</span></a></div>',
    item: '<div><a href="{link}">{img}</a></div>',
  },
  next: { tile: '<a class="produc-tile" href="{link}">{img}</a>', item: '<div>{img}</div>' },
  gap: { tile: '<div><a href="{link}">{img}</a></div>', item: '<div><a class="hover-zoom" href="#">{img}</a></div>' },
  marlovine: { tile: '<div><a href="{link}">{img}</a></div>', item: '<div><button class="zoom">{img}</button></div>' },
  sorrelby: { tile: plain.tile, item: '<div class="swiper-zoom-container">{img}</div>' },
  tindrelle: { tile: '<div class="product-item-photo"><a href="{link}">{img}</a></div>', item: '<div>{img}</div>' },
  ostrelle: { tile: '<div class="image-panel"><a href="{link}">{img}</a></div>', item: '<div>{img}</div>' },
  pellicot: {
    tile: '<ul class="gallery"><li class="products__item"><a href="{link}">{img}</a></li></ul>',
    item: plain.item,
  },
  varmonte: { tile: plain.tile, item: '<ul class="gallery"><li class="slide">{img}</li></ul>' },
};

const pictureOf = (item: CatalogItem, size: 'small' | 'middle' | 'large') =>
  `<img src="${pictureAddress(garmentName(item), size)}" alt="${item.title}" loading="lazy">`;

/** Returns the currency in which a page shows an item's price. */
type Currency = (item: CatalogItem) => number;

const priceOf = (item: CatalogItem, currency: Currency) => {
  const { price, oldPrice } = item;
  const old = oldPrice ? ` <s>${priceTag(oldPrice, currency(item))}</s>` : '';
  return `<b${old && ' class="sale"'}>${priceTag(price, currency(item))}</b>${old}`;
};

const framed = (frame: string, img: string, link: string) => frame.replaceAll('{img}', img).replace('{link}', link);

const tiles = ({ home, frames = plain }: Shop, items: readonly CatalogItem[], currency: Currency) =>
  `<ul class="tiles">${items
    .map((item) => {
      const link = `${home}${item.id}`;
      const note = item.oldPrice ? 'Sale' : item.isNew ? 'New' : '';
      return `<li>${framed(frames.tile, pictureOf(item, 'middle'), link)}
<a class="words" href="${link}">${note && `<small>${note}</small>`}${item.title}<br>${priceOf(item, currency)}</a></li>`;
    })
    .join('')}</ul>`;

/** The category as the shop's menu names it; men's categories begin with "Men: ". */
const sectionOf = ({ subcategory, gender }: CatalogItem) => `${gender === 'MALE' ? 'Men: ' : ''}${subcategory.title}`;

function page(shop: Shop, body: string) {
  const { title, home, color, items } = shop;
  const menu = [...new Set(items.map(sectionOf))].map(
    (section) => `<a href="${home}?section=${encodeURIComponent(section)}">${section}</a>`,
  );
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; font: 0.875rem/1.45 "Helvetica Neue", Roboto, system-ui, sans-serif; color: #1f1c24; }
  a { color: inherit; text-decoration: none; }
  ul { margin: 0; padding: 0; list-style: none; }
  header { padding: 1.25rem 1.25rem 0.75rem; text-align: center; font-size: 1.375rem; letter-spacing: 0.3em; text-transform: uppercase; color: ${color}; }
  nav { display: flex; gap: 1.25rem; padding: 0.75rem 1rem; overflow-x: auto; scrollbar-width: none; white-space: nowrap; border-bottom: 1px solid #ebe7e2; }
  .news { display: block; margin: 1rem; padding: 2rem 1.25rem; color: white; background: ${color}; border-radius: 0.25rem; }
  .news b { display: block; font-size: 1.75rem; font-weight: 500; line-height: 1.2; }
  h1, h2 { margin: 0 0 0.5rem; font-size: 1.25rem; font-weight: 500; line-height: 1.3; }
  h2 { margin: 1.5rem 1rem 1rem; }
  .tiles { display: grid; grid-template-columns: repeat(auto-fill, minmax(10rem, 1fr)); gap: 1.5rem 0.5rem; padding: 0 0.5rem; }
  .tiles > li { position: relative; }
  .tiles a, .tiles section, .tiles span { display: block; position: relative; }
  div, .gallery li { position: relative; }
  .hidden { position: absolute !important; inset: 0; opacity: 0; }
  .zoom { display: block; width: 100%; padding: 0; border: 0; background: none; cursor: zoom-in; }
  .words { padding: 0.5rem 0.25rem 0; }
  small { display: block; color: ${color}; }
  b { font-weight: 600; }
  .sale { color: #c4002f; }
  s { color: #75727c; }
  img { display: block; width: 100%; aspect-ratio: 3 / 4; object-fit: cover; background: #f4f2ef; }
  .sizes { display: flex; gap: 0.5rem; margin: 1rem 0; }
  .sizes li { min-width: 1.5rem; padding: 0.5rem; text-align: center; border: 1px solid #d8d4cf; border-radius: 0.25rem; }
  main, footer { padding: 1.25rem 1rem; }
  footer { margin-top: 2rem; color: #6b6872; text-align: center; background: #f8f6f3; }
</style>
<header><a href="${home}">${title}</a></header>
<nav>${menu.join('')}</nav>
${body}
<footer>A shop of the Orvelle demo. Nothing here can be bought.</footer>
</html>`;
}

/** The start page with new and reduced items, or one section of the range. */
export function listPage(shop: Shop, currency: Currency, section?: string) {
  if (section) {
    const items = shop.items.filter((item) => sectionOf(item) === section);
    return items.length > 0 && page(shop, `<h2>${sectionOf(items[0])}</h2>${tiles(shop, items, currency)}`);
  }
  const [news, sale] = [shop.items.filter(({ isNew }) => isNew), shop.items.filter(({ oldPrice }) => oldPrice)];
  const rest = shop.items.filter((item) => !news.includes(item) && !sale.includes(item));
  return page(
    shop,
    `<div class="news"><b>New season,<br>new favorites</b>${news.length + rest.length} pieces to live in.</div>
<h2>New in</h2>${tiles(shop, [...news, ...rest].slice(0, 12), currency)}
${sale.length > 0 ? `<h2>Sale</h2>${tiles(shop, sale.slice(0, 12), currency)}` : ''}`,
  );
}

const sizes: Partial<Record<string, string[]>> = {
  top: ['XS', 'S', 'M', 'L', 'XL'],
  shoes: ['37', '38', '39', '40', '41'],
};

export function itemPage(shop: Shop, item: CatalogItem, currency: Currency) {
  const { home, frames = plain } = shop;
  const isSized = item.role && !['bag', 'small'].includes(item.role);
  const fits = isSized ? (sizes[item.role!] ?? sizes.top!) : [];
  const more = shop.items.filter((other) => other !== item && other.subcategory === item.subcategory).slice(0, 4);
  return page(
    shop,
    `${framed(frames.item, pictureOf(item, 'large'), `${home}${item.id}`)}
<main><h1>${item.title}</h1>${item.brand.title} · ${priceOf(item, currency)}
<ul class="sizes">${fits.map((size) => `<li>${size}</li>`).join('')}</ul>
<p>${item.description}</p></main>
${more.length > 0 ? `<h2>Goes well with your style, too</h2>${tiles(shop, more, currency)}` : ''}`,
  );
}
