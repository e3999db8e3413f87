import chatAdvice from '../../content/chatAdvice.json';
import chatWords from '../../content/chatWords.json';
import { counts, plain, startsWith } from './plainText';
import type { Line } from './script';
import { phrasesIn } from './signs';

/**
 * What a stylist knows of particular things, "does linen wrinkle?": content/chatAdvice.json. It's found by how many words a
 * question shares with one of the ways to ask for it; the rarer a word, the more it counts.
 */
export interface Advice {
  ask: string[];
  text: Line['text'];
  /** What she offers to show then, in the words of somebody who asks for it. */
  show?: string;
}

/** "Wrinkling" and "wrinkled" are one word. */
const stem = (word: string) =>
  word.length < 5 ? word : word.replace(/(?:ing|ed|ly|e|y)$/, '').replace(/(.)\1$/, '$1');

const stemOf = (word: string) => stem(plain(word).trim());
/** By other words for the same. */
const names = new Map(
  chatAdvice.alike.flatMap(([name, ...others]) => others.map((word) => [stemOf(word), stemOf(name)])),
);
const nameOf = (word: string) => names.get(stem(word)) ?? stem(word);

const frequencies = new Map<string, number>();
for (const [word, count] of counts) frequencies.set(nameOf(word), (frequencies.get(nameOf(word)) ?? 0) + count);
const sum = (numbers: Iterable<number>) => [...numbers].reduce((all, one) => all + one, 0);
const total = sum(counts.values());

/** Between 0.1 for "the" or "wear" and 5 for words that customers hardly ever use. */
const weightOf = (name: string) => Math.min(5, Math.max(0.1, Math.log(total / (frequencies.get(name) ?? 1)) - 4));

/** Names of clothes, colors, and fabrics. */
const subjects = new Map<string, boolean>();
function isSubject(word: string) {
  const isKnown = subjects.get(word);
  if (isKnown !== undefined) return isKnown;
  const is = phrasesIn(word).some(({ signs }) =>
    signs.some(([field]) => ['kind', 'color', 'material', 'print'].includes(field)),
  );
  subjects.set(word, is);
  return is;
}

/** The words of a plain text, each by its name, and whether it's a subject. */
function wordsIn(text: string): Map<string, boolean> {
  const words = text.replaceAll(' t shirt ', ' tshirt ').match(/[^\s,]+/g) ?? [];
  return new Map(words.map((word) => [nameOf(word), isSubject(word)]));
}

const telling = ['i', 'im', 'my', 'we', 'our', 'it', 'its', 'everybody', 'people', 'nothing', 'something', 'no'];

const asks = (Object.values(chatAdvice.topics).flat() as Advice[]).flatMap((advice) =>
  advice.ask.map((ask) => {
    const words = wordsIn(plain(ask));
    return {
      advice,
      words,
      weight: sum([...words.keys()].map(weightOf)),
      /** "My shoes hurt" needs no question mark. */
      isTold: startsWith(plain(ask), telling),
    };
  }),
);

/** A word of a question that the advice doesn't have matters little, unless it names clothes: "is a *hat* too much?" */
const strangeness = { word: 0.35, subject: 1.3 };
/** With less in common, "is it too much" would be about anything. */
const leastInCommon = 2.5;
/** The fewer words they share, the more it counts what else is said. */
const strictness = 4;

function likenessTo(said: ReadonlyMap<string, boolean>, { words, weight }: (typeof asks)[number]): number {
  let common = 0;
  for (const [word, isSubject] of words)
    if (said.has(word)) common += weightOf(word);
    else if (isSubject) return 0;
  if (common < leastInCommon) return 0;
  const strange = sum(
    [...said].map(([word, isSubject]) =>
      words.has(word) ? 0 : weightOf(word) * strangeness[isSubject ? 'subject' : 'word'],
    ),
  );
  return (common / weight) * (common / (common + strange)) ** (strictness / common);
}

const longest = 3;

/** The advice that fits a typed text best, or any few clauses of it, and how sure that is, up to 1. */
export function adviceOn(typed: string): { advice: Advice; likeness: number } | undefined {
  const clauses = typed.split(/(?<=[.!?;,\n])\s+/);
  const isAsked = typed.includes('?') || clauses.some((clause) => startsWith(plain(clause), chatWords.questions));
  let best: { advice: Advice; likeness: number } | undefined;
  for (const from of clauses.keys())
    for (let to = from + 1; to <= Math.min(from + longest, clauses.length); to++) {
      const words = wordsIn(plain(clauses.slice(from, to).join(' ')));
      for (const ask of asks) {
        const likeness = isAsked || ask.isTold ? likenessTo(words, ask) : 0;
        if (likeness > (best?.likeness ?? 0)) best = { advice: ask.advice, likeness };
      }
    }
  return best;
}
