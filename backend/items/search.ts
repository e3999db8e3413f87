import type { CatalogItem } from '../content/catalog';
import { titlesIn } from '../reference/translate';

/** The words of a text. "T-shirt", "T shirt" and "tshirt" are the same; so are "bouclé" and "boucle". */
export const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^\p{L}\p{N}\s]/gu, '')
    .replace(/\b([tv]) (?=\w)/g, '$1')
    .split(/\s+/)
    .filter(Boolean);

const singular = (word: string) => word.replace(/(?<=ss|sh|ch|x)es$|(?<=[^s])s$/, '');

/** Shorter words are the end of others by chance: "lace" of "necklace". "Tasche" is meant in "Handtasche". */
const longEnding = 5;

/** Whether a word that was searched for means a word of a text. */
export const isMeant = (searched: string, word: string) =>
  word.startsWith(searched) ||
  word === singular(searched) ||
  (searched.length >= longEnding && word.endsWith(searched));

/** How many of the words occur in an item's texts, in English or in the caller's language. */
export function hitsOf({ title, brand, subcategory }: CatalogItem, words: readonly string[], locale?: string) {
  const kinds = [subcategory.title, subcategory.title_singular].map(titlesIn(locale));
  const text = [title, brand.title, subcategory.title, ...kinds].join(' ');
  const own = [text, ...text.split('-')].flatMap(wordsOf); // "wide-leg" is found by "leg", too
  return words.filter((searched) => own.some((word) => isMeant(searched, word))).length;
}
