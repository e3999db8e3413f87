import { toLab } from '../../../art/people/color';
import { catalogItems, colorNames, colorValue, type Garment } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import chat from '../../content/chat.json';
import chatWords from '../../content/chatWords.json';
import { colorTypes } from '../../content/colorTypes';
import { styleTypes } from '../../content/styleTypes';
import { wardrobeOf } from '../../items/closet';
import { colorsGoTogether, goTogether } from '../../items/matching';
import { scoreOf } from '../../items/score';
import { figureTypes } from '../../reference/handbooks';
import type { User } from '../../users';
import type { MessageContext } from './messages';
import type { Pick as Picked } from './picks';
import { isPhrase, mentions } from './plainText';
import { has, shadesOf, type Traits, type Wish } from './wish';

/** What the stylist says to what: the texts stand in content/chat.json. */

/** One message of an answer. Its texts take turns. */
export interface Line {
  text: string[] | { FEMALE: string[]; MALE: string[] };
  shows?: { clothing_items?: number; looks?: number; user_clothing_items?: number; pick?: Picked };
  context?: MessageContext;
  /** By this its turns are counted: the first text as the script has it. */
  name?: string;
}

type Cues = Partial<Record<string, Line[]>>;
export type Topic = Omit<Line, 'context'> & {
  topic: string;
  words: string[];
  /** The text is nothing but one of its phrases. */
  whole?: boolean;
  /** Only for statements: a question with these words is about something else. */
  remark?: boolean;
  /** Comes before any wish in the same text. */
  first?: boolean;
  /** Only if the text asks for this. A topic without words needs nothing else. */
  for?: Partial<Wish>;
  offer?: string;
  without?: Topic;
};

const dialogues = chat.dialogues as unknown as Partial<Record<string, Cues>>;
const topics = chat.topics as unknown as Topic[];
const offers = chat.offers as unknown as Record<string, Line[]>;
const events = chat.events as unknown as Cues;
const { image, request_catalog, pairing, about } = chat;

const withOffer = ({ text, shows, offer }: Pick<Topic, 'text' | 'shows' | 'offer'>): Line[] => [
  { text, shows },
  ...(offer ? offers[offer] : []),
];

/** What a plain text is about, apart from clothes that are wanted. */
export function topicOf(text: string, wish: Wish, isQuestion: boolean): Topic | undefined {
  const rest = topics.filter(
    ({ whole, remark, words, for: only }) =>
      !whole &&
      !(remark && isQuestion) &&
      (words.length ? mentions(text, words) : only) &&
      Object.entries(only ?? {}).every(([key, value]) => wish[key as keyof Wish] === value),
  );
  return (
    topics.find(({ whole, words }) => whole && isPhrase(text, words)) ?? rest.find(({ first }) => first) ?? rest[0]
  );
}

/** Whether a text has words of that topic, whatever else it's about. */
export const touches = (text: string, name: string) =>
  mentions(text, topics.find(({ topic }) => topic === name)!.words);

export const toTopic = (topic: Topic | string): Line[] =>
  withOffer(typeof topic === 'string' ? topics.find((one) => one.topic === topic)! : topic);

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
export const toGarment = (isMatch: boolean) => image[isMatch ? 'match' : 'no_match'] as unknown as Line[];

const known: Partial<Record<string, { words: string[]; tip?: string }>> = { ...chatWords.colors, ...chatWords.kinds };

const toPairing = (cue: 'together' | 'hardly' | 'unseen' | 'alone', name: string): Line[] =>
  withOffer({
    text: pairing[cue].map((text) => text.replace('{tip}', known[name]?.tip ?? '').trim()),
    offer: pairing.offer,
  });

export const toVerdict = (isPair: boolean, { kind = [] }: Traits) => toPairing(isPair ? 'together' : 'hardly', kind[0]);

const ofKind = (name: string) => catalogItems.filter((item) => has(item, { kind: [name] }));
const kindsGoTogether = (one: string, other: string) =>
  ofKind(one).some((item) => ofKind(other).some((company) => goTogether(item, company)));

/** Whether two things that somebody names go together, or a tip for a single one. */
export function toPair({ kind = [], color = [] }: Traits, isUnseen: boolean): Line[] | undefined {
  const areColors = color.length > 1 || !kind.length;
  const [one, other] = areColors ? color : kind;
  if (other) {
    const isPair = areColors ? colorsGoTogether(shadesOf(one)[0], shadesOf(other)[0]) : kindsGoTogether(one, other);
    return toPairing(isPair ? 'together' : 'hardly', one);
  }
  return known[one]?.tip || isUnseen ? toPairing(isUnseen ? 'unseen' : 'alone', one) : undefined;
}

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

const colorsToAvoid = ({ profile }: User) =>
  Object.entries(chatWords.colors).flatMap(([name, { shades }]) =>
    shades.some((color) => scoreOf({ cut: 't-shirt/crew', color }, profile).details.color) ? [] : name,
  );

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
    avoid: colorType && [colorsToAvoid(user).slice(0, 2).join(' or ')],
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
  avoid: 'my colors',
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

/** "Does blue suit me?" tells which shades of it do; undefined without a color type. */
export function toColor({ profile }: User, colors: readonly string[]) {
  if (profile.color_type_id === null) return undefined;
  const shade = colors
    .flatMap(shadesOf)
    .filter((color) => scoreOf({ cut: 't-shirt/crew', color }, profile).details.color);
  return { lines: chat.color[shade.length ? 'match' : 'no_match'], facts: { shade } };
}
