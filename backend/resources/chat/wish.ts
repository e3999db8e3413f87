import { type CatalogItem, catalogItems, colorValue } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import chat from '../../content/chat.json';
import { colorDistance } from '../../items/score';
import { colorsIn, mentions } from './questions';

/** What somebody describes in their own words: "a green coat for the opera". */
export interface Wish {
  /** Words for things, as the shops use them: "coat". */
  things: string[];
  /** "RRGGBB": every shade of the colors named. */
  colors: string[];
  lookStyleIds: number[];
  season?: 'winter' | 'summer';
}

const singular = (word: string) => (/[^s]s$/.test(word) ? word.slice(0, -1) : word);
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-zé-]+/)
    .filter(Boolean)
    .map(singular);

/** Every word by which a thing is called: "trench", "coat" … */
const namesOf = ({ cut, subcategory }: CatalogItem) =>
  wordsOf(`${(catalog.cuts as Record<string, { name: string }>)[cut].name} ${subcategory.title_singular}`);
const knownNames = new Set(catalogItems.flatMap(namesOf));

const sameColor = 0.17;

export function readWish(text: string): Wish {
  const { things, occasions, seasons } = chat.understands;
  const synonyms: Partial<Record<string, string>> = things;
  const isMeant = (words: string[]) => words.some((word) => mentions(text, word));
  const season = Object.entries(seasons).find(([, words]) => isMeant(words))?.[0];
  return {
    things: wordsOf(text)
      .map((word) => singular(synonyms[word] ?? synonyms[`${word}s`] ?? word))
      .filter((word) => knownNames.has(word)),
    colors: colorsIn(text, Object.keys(catalog.colors)).map(colorValue),
    lookStyleIds: Object.entries(occasions)
      .filter(([, words]) => isMeant(words))
      .map(([id]) => Number(id)),
    season: season as Wish['season'],
  };
}

/** How much of the wish a thing fulfills: 0 = nothing. The last thing named counts most: "a belt bag" is a bag. */
export function fulfillment({ things, colors }: Wish, item: CatalogItem): number {
  const names = namesOf(item);
  const hits = things.filter((thing) => names.includes(thing)).length;
  const isMain = things.length > 0 && names.includes(things.at(-1)!);
  const own = colorValue(item.color);
  const isNear = colors.some((color) => colorDistance(color, own) < sameColor);
  return hits + (isMain ? 2 : 0) + (colors.includes(own) ? 2 : isNear ? 0.5 : 0);
}
