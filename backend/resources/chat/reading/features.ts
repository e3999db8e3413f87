import chatWords from '../../../content/chatWords.json';
import { phrasesIn, type Sign } from '../text/phrases';
import { plain } from '../text/plainText';

/** What reading goes by: words, what they name, and their neighbors, each as a number. */

export interface Word {
  word: string;
  /** "<kind>" for "boots", so that what is learned of boots holds for all clothes; else the word itself. */
  name: string;
  signs: readonly Sign[];
}

/** Words that only steer the reading of wishes say nothing by their sort. */
const named = [
  'kind',
  'color',
  'shape',
  'material',
  'print',
  'occasion',
  'formality',
  'season',
  'rain',
  'tone',
  'isCheap',
];

/** The words of a typed line, without the last comma; "?" is one, too. */
export function wordsIn(typed: string): Word[] {
  const text = typed
    .split('?')
    .map((part) => plain(part).trim())
    .join(' ? ');
  const words = phrasesIn(text.replace(/ +/g, ' ')).flatMap(({ phrase, signs }) => {
    const sign = signs.find(([field]) => named.includes(field));
    if (sign) return { word: phrase, name: `<${sign[0]}>`, signs };
    return phrase.split(' ').map((word) => ({ word, name: word, signs: [] }));
  });
  while (words.at(-1)?.word === ',') words.pop();
  return words.filter(({ word }) => word);
}

/** A number of 32 bits for a feature. */
export function numberOf(feature: string) {
  let hash = 0x811c9dc5;
  for (let n = 0; n < feature.length; n++) hash = Math.imul(hash ^ feature.charCodeAt(n), 0x01000193);
  return Math.imul(hash ^ (hash >>> 15), 0x9e3779b1) >>> 0;
}

/** Where a feature stands among others in rising order. */
export function placeOf(features: Uint32Array, feature: number): number | undefined {
  let [low, high] = [0, features.length - 1];
  while (low <= high) {
    const middle = (low + high) >> 1;
    if (features[middle] === feature) return middle;
    if (features[middle] < feature) low = middle + 1;
    else high = middle - 1;
  }
  return undefined;
}

const at = (words: readonly Word[], n: number) => (n < 0 ? '^' : (words[n]?.name ?? '$'));

/** For what a line asks for. `acts`: what the lines before it asked for, the last first. */
export function featuresOfLine(words: readonly Word[], [last = '', former = '']: readonly string[]): number[] {
  const size = words.length;
  const isAsked = words.some(({ word }) => word === '?');
  const length = Math.min(size, 13) >> 1;
  const features = ['', `ends ${at(words, size - 1)}`, `long ${length}`, isAsked ? '?' : '.'];
  for (const { word, name } of words) {
    features.push(`is ${word}`, `is ${name}`);
    if (word.length > 5) features.push(`begins ${word.slice(0, 5)}`);
  }
  for (let n = -1; n < size; n++) {
    const [one, two, three] = [at(words, n), at(words, n + 1), at(words, n + 2)];
    features.push(`${one} ${two}`);
    if (n < size - 1) features.push(`${one} ${two} ${three}`, `${one} * ${three}`);
  }
  if (size > 3)
    features.push(
      `starts ${words
        .slice(0, 4)
        .map(({ name }) => name)
        .join(' ')}`,
    );
  features.push(`after ${last}`, `later ${former}`, `after ${last} ${isAsked} ${length}`);
  features.push(`after ${last}: ${at(words, 0)} ${at(words, 1)}`);
  if (size < 7) for (const { name } of words) features.push(`after ${last} ${name}`);
  return [...new Set(features.map(numberOf))];
}

const refusals = ['no', 'stop', 'forget', 'skip', 'rather', ...chatWords.refusals];

/** The last "no" or "not" of the clause, and how many things it's away: "not the blue coat". */
function refusalBefore(words: readonly Word[], start: number, n: number): string[] {
  const at = words.findLastIndex(({ word }, place) => place >= start && place < n && refusals.includes(word));
  if (at < 0) return ['no refusal'];
  const between = words.slice(at + 1, n).filter(({ signs }) => signs.length).length;
  return [`refusal ${words[at].word} ${between}`, `refusal ${Math.min(3, n - at)}`];
}

/** For what a word of a line is there for. */
export function featuresOfWord(words: readonly Word[], n: number, act: string): number[] {
  const near = [-3, -2, -1, 0, 1, 2].map((step) => at(words, n + step));
  const features = ['', act, words[n].word, ...near.map((name, place) => `${place} ${name}`)];
  for (let place = 0; place < 5; place++) features.push(`${place} ${near[place]} ${near[place + 1]}`);
  features.push(
    `${near[1]} ${near[2]} ${near[3]}`,
    `${near[2]} ${near[3]} ${near[4]}`,
    `${act} ${near[2]}`,
    `${act} ${near[3]}`,
  );
  const start = words.findLastIndex(({ word }, place) => place < n && word === ',') + 1;
  const next = words.findIndex(({ word }, place) => place > n && word === ',');
  const end = next < 0 ? words.length : next;
  for (const { name } of words.slice(start, n)) features.push(`left ${name}`);
  for (const { name } of words.slice(n + 1, end)) features.push(`right ${name}`);
  features.push(`clause ${start === 0} ${end === words.length}`);
  const before = words.findLast(({ word }, place) => place < n && !chatWords.small_words.includes(word));
  features.push(`before ${before?.name}`, ...refusalBefore(words, start, n));
  // "not black, everyone wears black"
  const same = words.findIndex(({ word }, place) => place !== n && word === words[n].word);
  if (same >= 0) features.push(`twice ${same < n}`, `twice ${same < n} ${at(words, same - 1)}`);
  // "heels at the playground, no"
  features.push(`then ${at(words, end + 1)}`, `then ${at(words, end + 1)} ${at(words, end + 2)}`);
  return [...new Set(features.map(numberOf))];
}

/** For which topic a line is about: what it names matters, not how it asks. */
export function featuresOfTopic(words: readonly Word[]): number[] {
  const features = words.flatMap(({ word, name }, n) => [
    word,
    `is ${name}`,
    ...(word.length > 5 ? [`begins ${word.slice(0, 5)}`] : []),
    ...(words[n + 1] ? [`${name} ${words[n + 1].name}`] : []),
  ]);
  return [...new Set(['', ...features].map(numberOf))];
}

const things = ['kind', 'color', 'shape', 'material', 'print', 'occasion'];
const pronouns = ['it', 'this', 'that', 'these', 'those', 'them', 'one', 'ones'];
const joints = ['with', 'for', 'to', 'over', 'under', 'match', 'beside', 'on'];

/** Whether it matters what a word is there for: it names something, or stands for it, as in "with it". */
export const isThing = (words: readonly Word[], n: number) =>
  words[n].signs.some(([field]) => things.includes(field)) ||
  (isPronoun(words[n]) && words.slice(Math.max(0, n - 2), n).some(({ word }) => joints.includes(word)));
export const isPronoun = ({ word }: Word) => pronouns.includes(word);
