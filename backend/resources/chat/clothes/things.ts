import { colorNames, type Garment } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chatWords from '../../../content/chatWords.json';
import { type Word, wordsIn } from '../reading/features';
import { nameOf } from '../script';
import { mentions, plain } from '../text/plainText';
import { entriesOf, isTrait, nameTraits, shadesOf, type Trait, type Traits, type Wish } from '../wish/wish';

/** Things to wear, and colors, as the user and the stylist name them. */

export interface Thing {
  /** "brown boots", or "the navy blazer" if it's a certain one. */
  name: string;
  /** Its name once the talk is about it: "the brown boots". */
  later?: string;
  traits: Traits;
  /** "My boots" */
  isOwn?: boolean;
  /** "The boots", "those white ones": the user has seen them. */
  isKnown?: boolean;
  /** "My skirts" */
  isSeveral?: boolean;
  /** The user asks what goes with it. */
  isBeside?: boolean;
}

const cutNames: Partial<Record<string, { name: string }>> = catalog.cuts;
const tips: Partial<Record<string, { words: string[]; tip?: string }>> = { ...chatWords.colors, ...chatWords.kinds };
export const tipFor = ({ kind = [], color = [] }: Traits) => tips[kind[0]]?.tip ?? tips[color[0]]?.tip;

export const thingOf = ({ cut, color, pattern, ...garment }: Garment): Thing => ({
  name: `the ${nameOf({ cut, color, ...garment })}`,
  traits: { kind: [cut], color: [color], ...(pattern && { print: [pattern] }) },
});

export function thingWith(traits: Traits): Thing {
  const name = nameTraits(traits, '');
  return { name, later: `the ${name}`, traits };
}

/** Its shade in the shops. Jeans are blue unless the user says something else. */
export function shadeOf({ traits: { kind = [], color } }: Thing): string | undefined {
  const name = color?.[0] ?? (/jeans|denim/.test(kind[0]) ? 'denim' : undefined);
  return name && (colorNames.includes(name) ? name : (shadesOf(name)[0] ?? name));
}

/** What a word of the text says about a thing. */
function traitOf({ word, signs }: Word) {
  if (animals.includes(word)) return ['print', 'patterned'] as const;
  return signs.find(([field, name]) => isTrait(field) && name) as [Trait, string] | undefined;
}
const animals = ['leopard', 'zebra', 'snakeskin', 'animal'];

/** Between two of these, a text names one thing. */
const joints = [
  'instead',
  'one',
  'with',
  'and',
  'or',
  'to',
  'over',
  'under',
  'on',
  'plus',
  'versus',
  'vs',
  'for',
  'go',
  'than',
  'what',
  'which',
];
const onTop = ['on top', 'up top'];
const certain = ['the', 'this', 'that', 'these', 'those', 'my'];
const ending = ['between', 'say', 'said', 'tell', 'told', 'think', 'thought', 'want', 'wanted'];
const uncertain = [',', 'a', 'an', 'some', 'something', 'any', 'anything'];

/** In the user's words: "jumpers" rather than "sweaters". */
function thingFrom(words: readonly Word[], typed: string, pointer?: string): Thing {
  const traits: Traits = {};
  for (const [field, name] of words.map(traitOf).filter((trait) => trait !== undefined)) traits[field] = [name];
  const isKind = (word: Word) => traitOf(word)?.[0] === 'kind';
  const adjectives = words
    .filter((word) => !isKind(word))
    .map((word) => {
      const [field, name] = traitOf(word)!;
      return field === 'color' || animals.includes(word.word) ? word.word : nameTraits({ [field]: [name] }, '').trim();
    });
  const noun = words.find(isKind)?.word.replace(/^t shirt$/, 'T-shirt');
  const known = { isOwn: pointer === 'my' || pointer === 'have', isKnown: pointer !== undefined };
  if (!noun) return { name: adjectives.join(' '), traits, ...known };
  const several = nameTraits({ kind: [noun] }, '');
  // not "the parka", though that's one of the "parkas"
  const areNamed = typed.toLowerCase().includes(several);
  const isPair = /[^s]s$/.test(cutNames[traits.kind![0]]?.name ?? traits.kind![0]) && areNamed;
  const later = ['the', ...adjectives, isPair ? several : noun].join(' ');
  const isSeveral = areNamed && !isPair && several !== noun;
  return { name: pointer ? later : [...adjectives, several].join(' '), later, traits, isSeveral, ...known };
}

/** "The", "my", or "I have a" before a thing says that it's a certain one. */
function pointerAt(words: readonly Word[], n: number, before?: string): string | undefined {
  const { word } = words[n];
  if (word === 'have' && words[n - 1]?.word === 'i' && words[n - 2]?.word !== 'do') return word;
  if (certain.includes(word)) return word;
  if (ending.includes(word)) return undefined; // "my mum says gold is out", "the difference between jeans and chinos"
  return uncertain.includes(word) && (before !== 'have' || word === ',') ? undefined : before;
}

const ofHair = / (?:hair|eye|skin) (?:is|are|was|has|have|went|turned|got|going|gone) (?:\S+ ){0,2}$/;

const ofMe = / (?:im|i am) (?:(?:so|very|quite|really|pretty|kinda|a bit) )*$/;

const likeness = / (?:look|looks|looking) like (?:an?|my|the|some) $/;

/** "Gray hair", "my hair is going gray", "I'm short", "I look like a chocolate bar" */
function isOfPeople(words: readonly Word[], n: number) {
  const before = ` ${words
    .slice(0, n)
    .map(({ word }) => word)
    .join(' ')} `;
  return chatWords.not_worn.includes(words[n + 1]?.word) || [ofHair, ofMe, likeness].some((way) => way.test(before));
}

/** "Is that too much brown?" names no other brown thing. */
const isAmount = (words: readonly Word[], n: number) => /much$/.test(words[n - 1]?.word);

/** All colors that a typed text names, but not those of hair and eyes: "is taupe more brown or gray?" has three. */
export function colorsIn(typed: string): string[] {
  const words = wordsIn(typed);
  const named = words.filter((_, n) => !isOfPeople(words, n)).flatMap(({ signs }) => signs);
  return [...new Set(named.flatMap(([field, name]) => (field === 'color' && name ? name : [])))];
}

/** The words of a text that are about one thing. */
interface Part {
  words: Word[];
  pointer?: string;
}

/** Adds what comes after the last thing: it's about that one in "shoes, brown ones", but not in "a red skirt, blue". */
function addRest(things: Part[], rest: Part, isAfterKind: boolean) {
  if (!rest.words.length) return;
  const last = things.at(-1);
  const traits = last?.words.map((word) => traitOf(word)?.[0]);
  if (last && isAfterKind && !rest.words.some((word) => traits?.includes(traitOf(word)?.[0]))) {
    last.words.unshift(...rest.words);
    last.pointer ??= rest.pointer;
  } else things.push(rest);
}

const useMine = ['use mine', 'take mine', 'wear mine', 'with mine'];
/** So many words may stand between "these" and the thing: "these are nice, but I'd prefer blue" points at nothing blue. */
const pointerReach = 5;

/** The things that a typed text names: "a mint shirt, beige trousers" are two, "shoes, brown ones" are one. */
export function thingsIn(typed: string): Thing[] {
  const things: Part[] = [];
  let part: Part = { words: [] };
  let isAfterKind = false;
  let pointedAt = 0;
  const typedWords = wordsIn(typed.replace(/[+&/]/g, ' and '));
  for (const [n, word] of typedWords.entries()) {
    const isObjection = typedWords[n - 1]?.word === 'too' && traitOf(word)?.[0] !== 'kind'; // "they're too tight"
    const isNoThing = isObjection || isOfPeople(typedWords, n) || isAmount(typedWords, n) || onTop.includes(word.word);
    const trait = isNoThing ? undefined : traitOf(word);
    if (!part.words.length || certain.includes(word.word)) {
      if (n - pointedAt > pointerReach) part.pointer = undefined;
      const pointer = pointerAt(typedWords, n, part.pointer);
      if (pointer !== part.pointer) pointedAt = n;
      part.pointer = pointer;
    }
    if (joints.includes(word.word) || (word.word === '?' && !isAfterKind)) {
      addRest(things, part, isAfterKind);
      part = { words: [] };
      isAfterKind = false;
    }
    if (trait) part.words.push(word);
    if (trait?.[0] !== 'kind') continue;
    things.push(part);
    part = { words: [] };
    isAfterKind = true;
  }
  addRest(things, part, isAfterKind);
  const areMine = mentions(plain(typed), useMine); // "I have boots like that, use mine"
  return things.map(({ words, pointer }) => thingFrom(words, typed, areMine ? 'my' : pointer));
}

/** The things wanted one by one if they are to look different: "a black skirt and a red scarf". */
export function eachIn(typed: string, wanted: Traits): Pick<Wish, 'each'> {
  const isWanted = ({ kind }: Traits) => kind?.some((name) => wanted.kind?.includes(name)) === true;
  const each = thingsIn(typed).flatMap(({ traits }) => (isWanted(traits) ? traits : []));
  // "a black skirt and top" are both black
  const areDifferent = entriesOf(wanted).some(([trait, names]) => names.length > 1 && trait !== 'kind');
  const isLater = entriesOf(wanted).some(([trait]) => !each[0]?.[trait]);
  const areKinds = new Set(each.map(({ kind }) => `${kind}`)).size > 1; // "where's the cardigan? I want a rust cardigan"
  return (areDifferent || isLater) && areKinds ? { each } : {};
}
