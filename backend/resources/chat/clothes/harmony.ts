import { catalogItems, colorValue, type Garment, roleOf } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { harmonyOf, isNeutral } from '../../../items/matching';
import { colorDistance, scoreOf } from '../../../items/score';
import type { User } from '../../../users';
import { type Facts, type Line, listed } from '../script';
import { has, isWelcome, noWish, shadesOf, type Traits, type Wish } from '../wish/wish';
import { shadeOf, type Thing, tipFor } from './things';
import { isInTone } from './tones';

/** How well two things or colors go together, and why. */

/** The shops' garments that a thing can be; none for a color. */
const garmentsLike = ({ traits: { kind } }: Thing): Garment[] =>
  kind ? catalogItems.filter((item) => has(item, { kind })) : [];

/** Only one thing is worn there at a time. */
const single = ['bottom', 'skirt', 'dress', 'shoes', 'bag'];
const placeOf = (thing: Thing) =>
  [
    ...new Set(garmentsLike(thing).map((garment) => (garment.cut.startsWith('skirt') ? 'skirt' : roleOf(garment)))),
  ].join();

/** Whether only one of them can be worn at a time, or one is the other: "the jacket" and "the leather jacket". */
export const areInOnePlace = (one: Thing, other: Thing) =>
  (single.includes(placeOf(one)) && placeOf(one) === placeOf(other)) ||
  (one.traits.kind !== undefined && `${one.traits.kind}` === `${other.traits.kind}`) ||
  garmentsLike(one).some((garment) => has(garment, { kind: other.traits.kind ?? [] }));

const outfitsWith = (thing: Thing) => {
  const cuts = new Set(garmentsLike(thing).map(({ cut }) => cut));
  return catalog.outfits.filter(({ items }) =>
    Object.values(items)
      .flat()
      .some((cut) => cuts.has(cut)),
  );
};

const sport = 5;
function isForSport(thing: Thing) {
  const outfits = outfitsWith(thing);
  return outfits.length > 0 && outfits.every(({ look_style_id }) => look_style_id === sport);
}

const isAll = (thing: Thing, { things }: { things: Traits[] }) => {
  const garments = garmentsLike(thing);
  return garments.length > 0 && garments.every((garment) => things.some((traits) => has(garment, traits)));
};
const { elegant, casual } = chatWords.formality;
const isDressy = (thing: Thing) => isAll(thing, elegant) && !isAll(thing, casual);
const isRelaxed = (thing: Thing) => isAll(thing, casual) && !isAll(thing, elegant);

const isPrinted = ({ traits: { print } }: Thing) => print !== undefined && !print.includes('plain');
const isSoft = (color: string) => isInTone({ cut: '', color }, { ...noWish, tone: 'muted' });

const jewels = { kind: ['jewelry'] };
const atNeck: Traits[] = [{ kind: ['scarf'] }, { kind: ['necklace'] }, { kind: ['blouse/bow'] }];

type Relation = keyof typeof chat.pairs;

/** What matters most about two things worn together. */
export function relationOf(one: Thing, other: Thing): Relation {
  if (areInOnePlace(one, other)) return 'same';
  if ([one, other].every((thing) => isAll(thing, { things: atNeck }))) return 'neck';
  if ([one, other].some(isForSport) && [one, other].some(isDressy)) return 'rare';
  const metals = [one, other].flatMap(
    ({ traits }) => traits.material?.filter((name) => /gold|silver/.test(name)) ?? [],
  );
  if (metals.length === 2 && metals[0] !== metals[1]) return 'metals';
  if (isPrinted(one) && isPrinted(other)) return 'prints';
  const [color, otherColor] = [one, other].map(shadeOf);
  if (color && otherColor) {
    if (color === otherColor) return 'tonal';
    if (isNeutral(color) && isNeutral(otherColor)) return 'quiet';
    const harmony = harmonyOf(color, otherColor);
    if (harmony === 'apart' && [one, other].some((thing) => isAll(thing, { things: [jewels] }))) return 'little';
    return harmony === 'apart' && [color, otherColor].some(isSoft) ? 'soft' : harmony;
  }
  if ([one, other].some(isDressy) && [one, other].some(isRelaxed)) return 'contrast';
  if ((color ?? otherColor) && one.traits.kind && other.traits.kind)
    return isNeutral((color ?? otherColor)!) ? 'neutral' : 'open';
  return [one, other].every(isDressy) ? 'dressy' : [one, other].every(isRelaxed) ? 'relaxed' : 'usual';
}

/** In which colors a thing leaves the first place to another color. */
const calmFor = (thing?: Thing) =>
  thing && ['shoes', 'bag'].includes(placeOf(thing)) ? ['black', 'brown', 'gray'] : ['white', 'gray', 'navy'];

/** Says whether they go together, with a reason that is true of these two. */
export function tellWhetherTogether(one: Thing, other: Thing): { lines: Line[]; facts: Facts } {
  const both = [one, other];
  const open = both.find((thing) => !shadeOf(thing));
  const tip = tipFor({ kind: one.traits.kind });
  const colorOf = (test: (color: string) => boolean) => {
    const thing = both.find((thing) => test(shadeOf(thing) ?? ''));
    return [(thing?.traits.kind ? thing.traits.color?.[0] : thing?.name) ?? 'denim'];
  };
  return {
    lines: [{ text: chat.pairs[relationOf(one, other)] }],
    facts: {
      one: [one.name],
      other: [other.name],
      neutral: colorOf(isNeutral),
      soft: colorOf((color) => color !== '' && isSoft(color)),
      tip: tip ? [tip] : chat.pairs.rule,
      open: [open?.name ?? ''],
      colors: [listed(calmFor(open), 'or')],
      relaxed: [both.find(isRelaxed)?.name ?? ''],
      dressy: [both.find(isDressy)?.name ?? ''],
    },
  };
}

/** Above 0, the colors go together. Neutral colors and clear contrasts are better. */
function harmonyWith(color: string, other: string): number {
  if (harmonyOf(color, other) === 'apart') return 0;
  return Math.min(colorDistance(colorValue(color), colorValue(other)), 0.4) + (isNeutral(color) ? 0.3 : 0.1);
}

/** By their colors, or else by how many outfits have both. */
export function fitOf(one: Thing, other: Thing): number {
  const [color, otherColor] = [shadeOf(one), shadeOf(other)];
  if (color && otherColor) return harmonyWith(color, otherColor);
  const others = outfitsWith(other);
  return outfitsWith(one).filter((outfit) => others.includes(outfit)).length;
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
  return Object.entries(chatWords.colors)
    .flatMap(([name, color]) => ('tip' in color ? name : [])) // leaves out mere shades, as dark brown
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
