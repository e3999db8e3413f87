import { colorNames, colorValue } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import chat from '../../content/chat.json';
import { colorTypes } from '../../content/colorTypes';
import { styleTypes } from '../../content/styleTypes';
import { type OwnGarment, wardrobeOf } from '../../items/closet';
import { scoreOf } from '../../items/score';
import { figureTypes } from '../../reference/handbooks';
import type { User } from '../../users';
import type { MessageContext } from './messages';
import type { Pick } from './picks';
import { colorsIn, understand } from './questions';
import { inTone, readWish } from './wish';

/** What the stylist says to what: the texts stand in content/chat.json. */

/** One message of an answer. Its texts take turns. */
export interface Line {
  text: string[] | { FEMALE: string[]; MALE: string[] };
  shows?: { clothing_items?: number; looks?: number; user_clothing_items?: number; pick?: Pick };
  context?: MessageContext;
  /** By this its turns are counted: the first text as the script has it. */
  name?: string;
}

type Cues = Partial<Record<string, Line[]>>;
type Topic = Omit<Line, 'context'> & { topic: string; offer?: string; without?: Topic };

const dialogues = chat.dialogues as unknown as Partial<Record<string, Cues>>;
const topics = chat.topics as unknown as Topic[];
const offers = chat.offers as unknown as Record<string, Line[]>;
const events = chat.events as unknown as Cues;
const { image, request_catalog, pairing, about } = chat;

const withOffer = ({ text, shows, offer }: Omit<Topic, 'topic'>): Line[] => [
  { text, shows },
  ...(offer ? offers[offer] : []),
];

/** What is said at one point of a dialogue: "start", "typed" for any text, or an option's code. */
export const inDialogue = (name: string, cue: string): Line[] | undefined =>
  dialogues[name]?.[cue]?.map((line) => ({ ...line, context: { dialogue_sequence: name, ...line.context } }));

/** Begins a talk about a new color type. Who has just heard its name doesn't hear it again. */
export function toStart(name: string, newest?: { line?: string }): Line[] | undefined {
  const [first, ...further] = inDialogue(name, 'start') ?? [];
  const hasHeard = newest?.line === chat.events.color_type_changed[0].text[0];
  if (!first) return undefined;
  return [hasHeard && name.startsWith('adoption') ? { ...first, text: chat.after_change } : first, ...further];
}

export const toEvent = (source: string): Line[] | undefined => events[source];
export const toCatalogRequest = request_catalog as unknown as Line[];
/** Once more, the way the user would rather have it, or what goes with the garment that they have shown. */
export const toFollowUp = (kind: 'looks' | 'items' | 'company') =>
  kind === 'company' ? inDialogue('item_advice', 'goes_with') : (chat.refine[kind] as unknown as Line[]);
export const toGarment = (isMatch: boolean) => image[isMatch ? 'match' : 'no_match'] as unknown as Line[];

const toTopic = (name: string) => withOffer(topics.find(({ topic }) => topic === name)!);

/** `isWish`: they want to see something, and say no more. */
export function toQuestion(question: string, isWish = false): Line[] {
  if (isWish) return toTopic(readWish(question).things ? 'find' : 'outfits');
  const understood = understand(question);
  if ('topic' in understood) return toTopic(understood.topic);
  const text = pairing[understood.pairing].map((one) => one.replace('{tip}', understood.tip));
  return withOffer({ text, offer: pairing.offer });
}

type Facts = Partial<Record<string, string[]>>;

/** The names of the colors that a type is known by. */
const namesOf = (palette: readonly string[]) =>
  inTone(palette, 'bright', 4).flatMap((color) => colorNames.find((name) => colorValue(name) === color) ?? []);

const cuts: Record<string, { name: string }> = catalog.cuts;
const nameOf = ({ color, cut }: OwnGarment) => `${color} ${cuts[cut].name}`;

/** What the texts may tell of a user; what isn't known is missing. */
function factsAbout(user: User): Facts {
  const { color_type_id, archetype_id, figure_type_id, gender } = user.profile;
  const colorType = colorTypes.find(({ id }) => id === color_type_id);
  const styleType = styleTypes.find(({ women, men }) => archetype_id && [women, men].includes(archetype_id as never));
  const figure = figureTypes.find((type) => type.figure_type_id === figure_type_id)?.resource_name;
  const texts = about as unknown as {
    color_types: Facts;
    style_types: Partial<Record<string, string>>;
    figure_types?: Record<string, Facts>;
  };
  const style = texts.style_types[styleType?.key ?? ''];
  const garments = wardrobeOf(user).toReversed();
  return {
    color_type: colorType && [colorType.title],
    colors: texts.color_types[color_type_id ?? ''],
    color: colorType ? namesOf(colorType.palette) : ['your best color'],
    metal: colorType && [/Spring|Autumn/.test(colorType.title) ? 'Gold' : 'Silver'],
    garment: garments.length ? garments.map(nameOf) : undefined,
    style_type: styleType && [styleType.title],
    style: style ? [style] : undefined,
    figure: texts.figure_types?.[gender]?.[figure ?? ''],
  };
}

/** Who lacks what a text would tell is told how to find out. */
const missing: Partial<Record<string, string>> = {
  color_type: 'my colors',
  colors: 'my colors',
  style_type: 'my style',
  style: 'my style',
  figure: 'my shape',
  garment: 'closet',
  metal: 'metal',
};

const placeholder = /\{(\w+)\}/g;

export type Spoken = Line & { text: string[]; name: string };

/** The same answer for one user: in the words for their gender, with what is known of them filled in. */
export function inWordsFor(user: User, lines: Line[], known: Facts = {}): Spoken[] {
  const { profile } = user;
  const facts = { ...factsAbout(user), ...known };
  const own = lines.map((line) => ({
    ...line,
    text: Array.isArray(line.text) ? line.text : line.text[profile.gender],
  }));
  const lacking = own
    .flatMap(({ text }) => text)
    .flatMap((text) => Array.from(text.matchAll(placeholder), ([, name]) => name))
    .find((name) => !facts[name]);
  const instead = lacking && topics.find(({ topic }) => topic === missing[lacking])?.without;
  if (instead) return inWordsFor(user, withOffer(instead));
  return own.map((line) => ({
    name: line.text[0],
    ...line,
    text: line.text.map((text, turn) =>
      text.replace(placeholder, (_, name: string) => {
        const ways = facts[name] ?? [''];
        return ways[(turn + line.text[0].length) % ways.length]; // each answer begins with another one
      }),
    ),
  }));
}

/** "Does blue suit me?" tells which shades of it do; undefined for any other question, and without a color type. */
export function toColor(user: User, question: string): Spoken[] | undefined {
  const understood = understand(question);
  const named = colorsIn(question, colorNames);
  const isAsked = 'topic' in understood && understood.topic === 'my colors' && named.length > 0;
  if (!isAsked || user.profile.color_type_id === null) return undefined;
  const shades = named.filter((color) => scoreOf({ cut: 't-shirt/crew', color }, user.profile).details.color);
  return inWordsFor(user, chat.color[shades.length ? 'match' : 'no_match'], { shade: shades });
}
