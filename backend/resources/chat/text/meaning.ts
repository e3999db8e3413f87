import examples from '../../../content/chatExamples.json';
import chatWords from '../../../content/chatWords.json';
import { phrasesIn } from './phrases';
import { plain } from './plainText';

/**
 * Tells what a text means, by the example sentences in content/chatExamples.json: logistic regression over words, pairs
 * of words, and what they name. It learns them when the first message comes.
 */
export type Meaning = keyof typeof examples;

const meanings = Object.keys(examples) as Meaning[];
const rounds = 3;
const pace = 1.5;

const emphasis = new RegExp(` (?:${chatWords.emphasis.join('|')})(?= )`, 'g');

/** "Does linen really wrinkle like crazy?" asks no more than "does linen wrinkle?" */
const essence = (text: string) => plain(text).replace(emphasis, '');

/**
 * Words, how they begin, and pairs of them, in which "red boots" is any color and kind, so that "show me red boots" teaches
 * "show me blue jeans".
 */
function featuresOf(text: string): string[] {
  const phrases = phrasesIn(essence(text));
  const names = phrases.map(({ phrase, signs }) => (signs.length ? `#${signs[0][0]}` : phrase));
  const pairs = ['', ...names].map((name, n) => `${name} ${names[n] ?? ''}`);
  const beginnings = phrases.flatMap(({ phrase }) => (phrase.length > 4 ? `${phrase.slice(0, 4)}-` : []));
  const form = [text.includes('?') ? 'asked' : 'said', `${Math.min(Math.ceil(phrases.length / 2.5), 5)} long`];
  return [...new Set([...phrases.map(({ phrase }) => phrase), ...names, ...pairs, ...beginnings, ...form])];
}

const wordsOf = (text: string) => essence(text).replaceAll(' ,', '');

const markOf = (text: string) => (text.includes('?') ? '?' : '.');

/** Returns a function that tells how likely each meaning of a text is. */
function learn() {
  const size = meanings.length;
  const rows = new Map<string, number>();
  const lessons = meanings
    .flatMap((meaning, right) => examples[meaning].map((text) => ({ right, text })))
    .map(({ right, text }, n) => {
      const features = featuresOf(text);
      for (const feature of features) if (!rows.has(feature)) rows.set(feature, rows.size * size);
      return { right, text, known: features.map((feature) => rows.get(feature)!), turn: (n * 2654435761) % 2 ** 32 };
    })
    .sort((a, b) => a.turn - b.turn); // mixed
  const weights = new Float32Array(rows.size * size);
  const changes = new Float32Array(rows.size * size).fill(0.01);

  const chances = new Float32Array(size);
  function guess(known: readonly number[]) {
    chances.fill(0);
    for (const row of known) for (let n = 0; n < size; n++) chances[n] += weights[row + n];
    let whole = 0;
    for (let n = 0; n < size; n++) whole += chances[n] = Math.exp(chances[n] / Math.sqrt(known.length));
    for (let n = 0; n < size; n++) chances[n] /= whole;
  }
  for (let round = 0; round < rounds; round++)
    for (const { right, known } of lessons) {
      guess(known);
      for (let n = 0; n < size; n++) {
        const error = (n === right ? 1 : 0) - chances[n];
        if (Math.abs(error) < 0.003) continue; // saves most of the time
        const step = error / Math.sqrt(known.length);
        for (const row of known) {
          changes[row + n] += step ** 2;
          weights[row + n] += (pace * step) / Math.sqrt(changes[row + n]);
        }
      }
    }
  // "thats it?" wants more, "thats it" has enough
  const learned = new Map(lessons.map(({ text, right }) => [wordsOf(text), right]));
  for (const { text, right } of lessons) learned.set(wordsOf(text) + markOf(text), right);
  return (text: string) => {
    guess(featuresOf(text).flatMap((feature) => rows.get(feature) ?? []));
    const right = learned.get(wordsOf(text) + markOf(text)) ?? learned.get(wordsOf(text));
    return right === undefined ? [...chances] : meanings.map((_, n) => (n === right ? 1 : 0));
  };
}

let chancesIn: ReturnType<typeof learn> | undefined;

/** What a text can mean, the likeliest first. */
export function meaningsOf(text: string): { meaning: Meaning; chance: number }[] {
  chancesIn ??= learn();
  return chancesIn(text)
    .map((chance, n) => ({ meaning: meanings[n], chance }))
    .sort((a, b) => b.chance - a.chance);
}

/** Whether a text is one of the example sentences. */
export const isLearned = ([first]: readonly { chance: number }[]) => first.chance === 1;
