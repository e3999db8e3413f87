import { catalogItems, type Garment, roleOf } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { harmonyOf, isNeutral } from '../../../items/matching';
import { type Facts, type Line, nameOf } from '../script';
import { readWish } from '../text/readWish';
import { has, nameTraits, shadesOf, type Traits } from '../wish/wish';

/** Whether two things go together, and why. */

/** A garment, or as much of one as a text names: "navy", "brown boots". */
export interface Thing {
  name: string;
  /** The color's name as the user knows it, and a shade of the shops. */
  colorName?: string;
  color?: string;
  cuts: string[];
  tip?: string;
}

const known: Partial<Record<string, { words: string[]; tip?: string }>> = { ...chatWords.colors, ...chatWords.kinds };

export const thingOf = (garment: Garment): Thing => ({
  name: `the ${nameOf(garment)}`,
  colorName: garment.color,
  color: garment.color,
  cuts: [garment.cut],
});

export function thingNamed({ kind, color }: Traits): Thing {
  const colorName = kind?.[0] === 'jeans' && color?.[0] === 'blue' ? 'denim' : color?.[0];
  return {
    name: nameTraits({ kind, color }, ''),
    colorName,
    color: colorName && shadesOf(colorName)[0],
    cuts: kind ? [...new Set(catalogItems.filter((item) => has(item, { kind })).map(({ cut }) => cut))] : [],
    tip: known[kind?.[0] ?? '']?.tip ?? known[color?.[0] ?? '']?.tip,
  };
}

const joints = / (?:with|and|or|to|on|over|under|plus|versus|vs|for|,) /;

/** The things that a text names: "can I wear brown boots with a navy suit" has two, "my boots, they're brown" and "shoes, brown ok?" one. */
export const thingsIn = (text: string): Traits[] =>
  text
    .replace(/ , (?:and )?(?:they are |theyre |its |it is |(?=\S+ (?:okay|fine) ))/, ' ')
    .split(joints)
    .map((part) => readWish(part).wanted)
    .flatMap(({ kind, color }): Traits[] =>
      kind
        ? kind.map((name, n) => ({ kind: [name], ...(color?.[n] && { color: [color[n]] }) }))
        : (color ?? []).map((name) => ({ color: [name] })),
    );

/** Only one thing is worn there at a time. */
const single = ['bottom', 'dress', 'shoes', 'bag'];
const placesOf = ({ cuts }: Thing) => [...new Set(cuts.map((cut) => roleOf({ cut, color: '' }) ?? ''))].join();

const sport = 5;
function isForSport({ cuts }: Thing) {
  const outfits = catalog.outfits.filter(({ items }) =>
    Object.values(items)
      .flat()
      .some((cut) => cuts.includes(cut)),
  );
  return outfits.length > 0 && outfits.every(({ look_style_id }) => look_style_id === sport);
}

function relationOf(one: Thing, other: Thing): keyof typeof chat.pairs {
  if (one.cuts.length && other.cuts.length) {
    if (single.includes(placesOf(one)) && placesOf(one) === placesOf(other)) return 'same';
    if (isForSport(one) !== isForSport(other)) return 'rare';
  }
  return one.color && other.color ? harmonyOf(one.color, other.color) : 'usual';
}

/** Whether only one of them can be worn at a time. */
export const areInOnePlace = (one: Thing, other: Thing) => relationOf(one, other) === 'same';

export function tellWhetherTogether(one: Thing, other: Thing): { lines: Line[]; facts: Facts } {
  const neutral = [one, other].find(({ color }) => color && isNeutral(color));
  return {
    lines: [{ text: chat.pairs[relationOf(one, other)] }],
    facts: {
      one: [one.name],
      other: [other.name],
      neutral: [neutral?.colorName ?? ''],
      tip: [one.tip ?? other.tip ?? ''],
    },
  };
}
