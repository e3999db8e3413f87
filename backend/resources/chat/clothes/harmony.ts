import { catalogItems, colorValue } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chatWords from '../../../content/chatWords.json';
import { harmonyOf, isNeutral } from '../../../items/matching';
import { colorDistance, scoreOf } from '../../../items/score';
import type { User } from '../../../users';
import { has, isWelcome, shadesOf, type Wish } from '../wish/wish';
import type { Thing } from './things';

/** How well two things or colors go together. */

/** Above 0, the colors go together. Neutral colors and clear contrasts are better. */
function harmonyWith(color: string, other: string): number {
  if (harmonyOf(color, other) === 'apart') return 0;
  return Math.min(colorDistance(colorValue(color), colorValue(other)), 0.4) + (isNeutral(color) ? 0.3 : 0.1);
}

/** By their colors, or else by how many outfits have both. */
export function fitOf(one: Thing, other: Thing): number {
  if (one.color && other.color) return harmonyWith(one.color, other.color);
  return catalog.outfits.filter(({ items }) => {
    const worn = Object.values(items).flat();
    return [one, other].every(({ cuts }) => cuts.some((cut) => worn.includes(cut)));
  }).length;
}

/** The colors that suit the user and go with the other color, among those in which the shops have what is wanted. */
export function colorsWith({ profile }: User, other: string | undefined, wish: Wish): string[] {
  const sold = new Set(
    catalogItems
      .filter((item) => item.gender === profile.gender && has(item, wish.wanted) && isWelcome(item, wish))
      .map(({ color }) => color),
  );
  function worthOf(color: string) {
    const harmony = other ? harmonyWith(color, other) : 1;
    return harmony && harmony + scoreOf({ cut: 't-shirt/crew', color }, profile).score / 200;
  }
  return Object.keys(chatWords.colors)
    .filter((name) => !other || !shadesOf(name).includes(other))
    .map((name) => {
      const shades = shadesOf(name).filter((color) => sold.has(color));
      return { name, worth: Math.max(0, ...shades.map(worthOf)) };
    })
    .filter(({ worth }) => worth > 0)
    .sort((a, b) => b.worth - a.worth)
    .slice(0, 3)
    .map(({ name }) => name);
}
