import { toLab } from '../../../art/people/color';
import { colorNames, colorValue, type Garment } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import chat from '../../content/chat.json';
import { colorTypes } from '../../content/colorTypes';
import { styleTypes } from '../../content/styleTypes';
import {} from '../../items/score';
import { figureTypes } from '../../reference/handbooks';
import type { User } from '../../users';
import type { Pick as Picked } from './clothes/picks';
import type { MessageContext } from './messages';
import { mentions } from './text/plainText';
import { isLike, type Wish } from './wish/wish';

/** The texts of content/chat.json, filled in for one user. */

/** One message of an answer. Its texts are used in turn. */
export interface Line {
  text: string[] | { FEMALE: string[]; MALE: string[] };
  shows?: { clothing_items?: number; looks?: number; user_clothing_items?: number; pick?: Picked };
  context?: MessageContext;
  /** Identifies the line, so that its texts are used in turn: the first of them, not filled in. */
  name?: string;
}

type Cues = Partial<Record<string, Line[]>>;

/** The answer to a meaning. With `about` or `for`, only to messages with one of these words, or with this wish. */
type Answer = Omit<Line, 'context'> & { about?: string[]; for?: Partial<Wish>; offer?: string; without?: Answer };

const dialogues = chat.dialogues as unknown as Partial<Record<string, Cues>>;
const answers = chat.answers as unknown as Record<keyof typeof chat.answers, Answer | Answer[]>;
const offers = chat.offers as unknown as Record<string, Line[]>;
const events = chat.events as unknown as Cues;
const { image, request_catalog, about } = chat;

export const withOffer = ({ text, shows, offer }: Answer): Line[] => [{ text, shows }, ...(offer ? offers[offer] : [])];

/** With the buttons of an offer, but without its words. */
export const withButtons = (text: Line['text'], offer: string): Line[] => [{ text, context: offers[offer][0].context }];

export type MeaningWithText = keyof typeof chat.answers;

/** The first answer to this meaning that is for what the text names. */
export function toMeaning(meaning: MeaningWithText, text = '', wish: Partial<Wish> = {}): Line[] {
  const isFor = ({ about: words, for: only = {} }: Answer) =>
    (!words || mentions(text, words)) &&
    Object.entries(only).every(
      ([key, value]) => wish[key as keyof Wish] === value || isLike(wish.occasion, `${value}`),
    );
  return withOffer([answers[meaning]].flat().find(isFor)!);
}

/** Whether a line is one of the answers to this meaning. */
export const isAnswerTo = (meaning: MeaningWithText, line?: string) =>
  [answers[meaning]].flat().some(({ text }) => Array.isArray(text) && text[0] === line);

/** The lines at one point of a dialogue: "start", "typed" for any text, or an option's code. */
export const inDialogue = (name: string, cue: string): Line[] | undefined =>
  dialogues[name]?.[cue]?.map((line) => ({ ...line, context: { dialogue_sequence: name, ...line.context } }));

/** Shows clothes, or outfits, for what the user wants. */
export const itemLines = inDialogue('items_in_sf_from_description', 'typed')!;
export const outfitLines = inDialogue('looks_from_description', 'typed')!;

export const withText = (lines: readonly Line[], text: Line['text']): Line[] =>
  lines.map((line) => ({ ...line, text }));

/** Begins a talk about a new color type. Its name isn't repeated if the user has just heard it. */
export function toStart(name: string, newest?: { line?: string }): Line[] | undefined {
  const [first, ...further] = inDialogue(name, 'start') ?? [];
  const hasHeard = newest?.line === chat.events.color_type_changed[0].text[0];
  if (!first) return undefined;
  return [hasHeard && name.startsWith('adoption') ? { ...first, text: chat.after_change } : first, ...further];
}

export const toEvent = (source: string): Line[] | undefined => events[source];
export const toCatalogRequest = request_catalog as unknown as Line[];
export const toGarment = (isMatch: boolean) => image[isMatch ? 'match' : 'no_match'] as unknown as Line[];

export type Facts = Partial<Record<string, string[]>>;

const strength = (color: string) => {
  const [, a, b] = toLab(`#${color}`);
  return Math.hypot(a, b);
};
const brightest = (palette: readonly string[], count: number) =>
  [...palette].sort((a, b) => strength(b) - strength(a)).slice(0, count);

/** The names of the colors that a type is known by. */
const namesOf = (palette: readonly string[]) =>
  brightest(palette, 4).flatMap((color) => colorNames.find((name) => colorValue(name) === color) ?? []);

const cuts: Record<string, { name: string }> = catalog.cuts;
export const nameOf = ({ color, cut }: Garment) => `${color} ${cuts[cut].name}`;

/** "a, b, and c" */
export const listed = (names: readonly string[], joint = 'and') =>
  names.length < 3 ? names.join(` ${joint} `) : `${names.slice(0, -1).join(', ')}, ${joint} ${names.at(-1)}`;

/** "the black boots and the white sneakers" */
export const namesOfAll = (garments: readonly Garment[], joint?: string) =>
  listed([...new Set(garments.map((garment) => `the ${nameOf(garment)}`))], joint);

/** What the texts may tell of a user; what isn't known is missing. */
function factsAbout(user: User): Facts {
  const { color_type_id, archetype_id, figure_type_id, gender } = user.profile;
  const colorType = colorTypes.find(({ id }) => id === color_type_id);
  const styleType = styleTypes.find(({ women, men }) => archetype_id && [women, men].includes(archetype_id as never));
  const figureType = figureTypes.find((type) => type.figure_type_id === figure_type_id);
  const figure = figureType?.resource_name ?? '';
  const texts = about as unknown as {
    color_types: Facts;
    colorings: Facts;
    style_types: Partial<Record<string, string>>;
    figure_types?: Record<string, Facts>;
    shapes: Partial<Record<string, string[]>>;
  };
  const style = texts.style_types[styleType?.key ?? ''];
  return {
    color_type: colorType && [colorType.title],
    colors: texts.color_types[color_type_id ?? ''],
    coloring: texts.colorings[color_type_id ?? ''],
    color: colorType ? namesOf(colorType.palette) : ['your best color'],
    metal: colorType && [/Spring|Autumn/.test(colorType.title) ? 'gold' : 'silver'],
    style_type: styleType && [styleType.title],
    style: style ? [style] : undefined,
    figure_type: figureType && [figureType.title],
    shape: texts.shapes[figure],
    figure: texts.figure_types?.[gender]?.[figure],
  };
}

/** If a fact about the user is missing, the answer to this meaning tells how to find it out. */
const missing: Partial<Record<string, MeaningWithText>> = {
  color_type: 'my colors',
  colors: 'my colors',
  style_type: 'my style',
  style: 'my style',
  figure_type: 'my shape',
  figure: 'my shape',
  own: 'my outfits',
  metal: 'metal',
};

const placeholder = /\{(\w+)\}/g;
const uncapital = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);
const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Texts with one of these are left out where it isn't known. */
const needed = ['item', 'material', 'price', 'wish', 'occasion'];

export type Spoken = Line & { text: string[]; name: string };

/** Puts the facts into a text. Of several ways to say one, `turn` tells which. */
const fillIn = (text: string, facts: Facts, turn: number) =>
  text
    .replace(placeholder, (_, name: string) => {
      const ways = facts[uncapital(name)] ?? [''];
      const way = ways[turn % ways.length];
      return name === uncapital(name) ? way : capital(way);
    })
    .replace(/ {2,}/g, ' ') // where something isn't known
    .trim();

/** The same answer for one user: in the words for their gender, with the facts filled in. */
export function inWordsFor(user: User, lines: Line[], known: Facts = {}): Spoken[] {
  const { profile } = user;
  const facts = { ...factsAbout(user), ...known };
  const own = lines.map((line) => {
    const text = Array.isArray(line.text) ? line.text : line.text[profile.gender];
    const told = text.filter((one) => !needed.some((name) => one.includes(`{${name}}`) && !facts[name]));
    return { name: text[0], ...line, text: told.length ? told : text };
  });
  const lacking = own
    .flatMap(({ text }) => text)
    .flatMap((text) => Array.from(text.matchAll(placeholder), ([, name]) => name))
    .find((name) => !facts[uncapital(name)]);
  const instead = [answers[missing[lacking ?? ''] ?? 'yes']].flat().find(({ without }) => without)?.without;
  if (instead) return inWordsFor(user, withOffer(instead));
  // each answer begins with another way to say a fact
  return own.map((line) => ({
    ...line,
    text: line.text.map((text, turn) => fillIn(text, facts, turn + line.text[0].length)),
  }));
}
