import { toLab } from '../../../art/people/color';
import { type CatalogItem, catalogItems, colorValue } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import chat from '../../content/chat.json';
import { colorDistance } from '../../items/score';
import { colorsIn, mentions } from './questions';

/** What somebody describes in their own words: "a green coat for the opera". What they don't mention is missing. */
export interface Wish {
  /** Words for things, as the shops use them: "coat". */
  things?: string[];
  /** "RRGGBB": every shade of the colors named. */
  colors?: string[];
  /** How their own colors should be. */
  tone?: keyof typeof strength;
  lookStyleIds?: number[];
  season?: 'winter' | 'summer';
  isCheap?: true;
  /** What they don't want: "without heels". */
  without?: Wish;
}

const singular = (word: string) => word.replace(/(?<=ss|sh|ch)es$|(?<=[^s])s$/, '');
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-zé-]+/)
    .filter(Boolean)
    .map(singular);

const cuts: Record<string, { name: string }> = catalog.cuts;
const places: Partial<Record<string, string>> = { top: 'top', bottom: 'bottom', shoes: 'shoes' };
/** Every word by which a thing is called: "trench", "coat" … */
const namesOf = ({ cut, subcategory, role }: CatalogItem) =>
  wordsOf(`${cuts[cut].name} ${subcategory.title_singular} ${(role && places[role]) ?? ''}`);
const knownNames = new Set(catalogItems.flatMap(namesOf));

const sameColor = 0.17;
const { things, occasions, seasons, tones, cheap, opposites } = chat.understands;
const synonyms: Partial<Record<string, string>> = things;

/** "Too formal" asks for something casual. */
const plainly = (text: string) =>
  Object.entries(opposites).reduce((now, [phrase, meant]) => now.replaceAll(phrase, meant), text.toLowerCase());

export function readWish(said: string): Wish {
  const [text, unwanted] = plainly(said).split(/\b(?:without|not|no)\b/);
  const isMeant = (words: string[]) => words.some((word) => mentions(text, word));
  const keysIn = (table: Record<string, string[]>) =>
    Object.entries(table)
      .filter(([, words]) => isMeant(words))
      .map(([key]) => key);
  const found = {
    things: wordsOf(text)
      .map((word) => singular(synonyms[word] ?? synonyms[`${word}s`] ?? word))
      .filter((word) => knownNames.has(word)),
    colors: colorsIn(text, Object.keys(catalog.colors)).map(colorValue),
    lookStyleIds: keysIn(occasions).map(Number),
  };
  const wish: Wish = Object.fromEntries(Object.entries(found).filter(([, list]) => list.length));
  const [tone] = keysIn(tones);
  const [season] = keysIn(seasons);
  if (tone) wish.tone = tone as Wish['tone'];
  if (season) wish.season = season as Wish['season'];
  if (isMeant(cheap)) wish.isCheap = true;
  if (unwanted?.trim()) wish.without = readWish(unwanted);
  return wish;
}

/** All that somebody has said of one wish, the newest first: what they say later holds, and the rest stays. */
export const readWishes = (texts: readonly string[]): Wish => Object.assign({}, ...texts.map(readWish).reverse());

const strength = {
  bright: ([, a, b]: readonly number[]) => Math.hypot(a, b),
  dark: ([lightness]: readonly number[]) => -lightness,
  light: ([lightness]: readonly number[]) => lightness,
};

/** So many of these colors, "RRGGBB": the brightest, darkest or lightest. */
export function inTone(colors: readonly string[], tone: keyof typeof strength, count: number) {
  const strengthOf = (color: string) => strength[tone](toLab(`#${color}`));
  return [...colors].sort((a, b) => strengthOf(b) - strengthOf(a)).slice(0, count);
}

/** How much of the wish a thing fulfills: 0 = nothing. The last thing named counts most: "a belt bag" is a bag. */
export function fulfillment({ things = [], colors = [] }: Wish, item: CatalogItem): number {
  const names = namesOf(item);
  const hits = things.filter((thing) => names.includes(thing)).length;
  const isMain = things.length > 0 && names.includes(things.at(-1)!);
  const own = colorValue(item.color);
  const isNear = colors.some((color) => colorDistance(color, own) < sameColor);
  return hits + (isMain ? 2 : 0) + (colors.includes(own) ? 2 : isNear ? 0.5 : 0);
}
