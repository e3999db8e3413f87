import type { CatalogItem } from '../content/catalog';

export const wordsOf = (text: string) => text.toLowerCase().split(/\s+/).filter(Boolean);

/** How many of the words an item goes by. */
export function hitsOf({ title, brand, subcategory }: CatalogItem, words: readonly string[]) {
  const text = `${title} ${brand.title} ${subcategory.title}`.toLowerCase();
  return words.filter((word) => text.includes(word)).length;
}
