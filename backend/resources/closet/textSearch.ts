import { capital, catalogItems, colorNames } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import { readJson } from '../../general/body';
import { hitsOf, isMeant, wordsOf } from '../../items/search';
import { shopItemFor } from '../../items/shopItem';
import { garmentName } from '../../pictures/names';
import { pictureAddress } from '../../pictures/pictures';
import { localeOf } from '../../reference/translate';
import type { Resource } from '../../resource';

const cuts = Object.entries(catalog.cuts).map(([cut, { name }]) => ({ cut, name }));
const usualColors = ['black', 'white', 'navy', 'beige', 'cherry red', 'olive'];

/** Stands in for a picture search on the web: garments named by the words, in the named colors or in usual ones. */
function webPictures(words: string[]) {
  const isSaid = (part: string) => words.some((word) => isMeant(word, part));
  const isNamed = (name: string) => wordsOf(name).some(isSaid);
  const exactly = colorNames.filter((name) => wordsOf(name).every(isSaid));
  const named = exactly.length ? exactly : colorNames.filter(isNamed);
  return cuts
    .filter(({ name }) => isNamed(name))
    .flatMap(({ cut, name }) =>
      (named.length ? named : usualColors).map((color) => ({
        title: capital(`${color} ${name}`),
        main_slice: pictureAddress(garmentName({ cut, color }), 'large'),
      })),
    );
}

/** Finds pictures of a garment that the user describes: first in the shops, then on the web. */
export const textSearch: Resource = (app, world) => {
  app.post('/api/text_image_search', async (c) => {
    const { user } = c.var;
    const { query = '', offset = 0, limit = 20 } = await readJson(c, { query: '', offset: 0, limit: 0 });
    const staged = world.next<unknown[]>('text_search');
    if (staged) return c.json({ items: staged });

    const words = wordsOf(query);
    const own = catalogItems
      .filter(({ gender }) => gender === user.profile.gender)
      .map((item) => ({ item, hits: hitsOf(item, words, localeOf(c)) }));
    // the items with the most words win: a word that no item has, such as an unknown shop, doesn't empty the list
    const most = Math.max(...own.map(({ hits }) => hits));
    const inShops = own.filter(({ hits }) => hits && hits === most).map(({ item }) => item);
    const sold = new Set(inShops.map(({ title }) => title));
    const onWeb = webPictures(words).filter(({ title }) => !sold.has(title));
    const page = [...inShops, ...onWeb].slice(offset, offset + limit);
    return c.json({ items: page.map((found) => ('id' in found ? shopItemFor(user, found) : found)) });
  });
};
