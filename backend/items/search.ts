import type { CatalogItem } from '../content/catalog';
import { titlesIn } from '../reference/translate';

export const wordsOf = (text: string) => text.toLowerCase().split(/\s+/).filter(Boolean);

/** How many of the words occur in an item's texts, in English or in the caller's language. */
export function hitsOf({ title, brand, subcategory }: CatalogItem, words: readonly string[], locale?: string) {
  const kinds = [subcategory.title, subcategory.title_singular].map(titlesIn(locale));
  const text = [title, brand.title, subcategory.title, ...kinds].join(' ').toLowerCase();
  return words.filter((word) => text.includes(word)).length;
}
