import chatAdvice from '../../content/chatAdvice.json';
import chatWords from '../../content/chatWords.json';
import { clausesOf } from './clauses';
import { counts, mentions, plain, startsWith } from './plainText';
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

const small = new Set(chatAdvice.small.map((word) => nameOf(stemOf(word))));
/** Up to 5 for words that customers hardly ever use; "the", "wear" or "should" tell next to nothing. */
const weightOf = (name: string) =>
  Math.min(small.has(name) ? 1 : 5, Math.max(0.1, Math.log(total / (frequencies.get(name) ?? 1)) - 4));

/** What a word names: clothes, colors, and fabrics, or where and when they are worn. */
type Sort = 'subject' | 'circumstance' | 'other';
const sorts: Partial<Record<string, Sort>> = {
  kind: 'subject',
  color: 'subject',
  material: 'subject',
  print: 'subject',
  occasion: 'circumstance',
  season: 'circumstance',
};
const known = new Map<string, Sort>([['color', 'subject']]);
function sortOf(word: string): Sort {
  const found =
    known.get(word) ??
    phrasesIn(word)
      .flatMap(({ signs }) => signs.map(([field]) => sorts[field]))
      .find(Boolean) ??
    'other';
  known.set(word, found);
  return found;
}

/** The words of a plain text, each by its name. */
function wordsIn(text: string): Map<string, Sort> {
  const words = text.replaceAll(' t shirt ', ' tshirt ').match(/[^\s,]+/g) ?? [];
  return new Map(words.map((word) => [nameOf(word), sortOf(word)]));
}

const self = ['i', 'im', 'ive', 'my', 'me', 'we', 'our', 'it', 'its'];
const asking = ['what', 'which', 'how', 'can', 'could', 'best', 'or', 'tips', 'ideas'];
/** "My shoes hurt" needs no question mark, but "he smells" doesn't ask about shoes. */
const isTold = (text: string) => mentions(text, self) && !startsWith(text, chatWords.questions);

const asks = (Object.values(chatAdvice.topics).flat() as Advice[]).flatMap((advice) =>
  advice.ask.map((ask) => {
    const words = wordsIn(plain(ask));
    return {
      advice,
      words,
      weight: sum([...words.keys()].map(weightOf)),
      isTold: isTold(plain(ask)),
    };
  }),
);

/** A word that the advice doesn't have matters little, unless it names clothes: "is a *hat* too much?" */
const strangeness: Record<Sort, number> = { subject: 1.3, circumstance: 0.6, other: 0.35 };
/** With less in common, "is it too much" would be about anything. */
const leastInCommon = 2.5;
/** The fewer words they share, the more it counts what else is said. */
const strictness = 4;

function likenessTo(said: ReadonlyMap<string, Sort>, { words, weight }: (typeof asks)[number]): number {
  let common = 0;
  for (const [word, sort] of words)
    if (said.has(word)) common += weightOf(word);
    else if (sort === 'subject') return 0;
  if (common < leastInCommon) return 0;
  const strange = sum([...said].map(([word, sort]) => (words.has(word) ? 0 : weightOf(word) * strangeness[sort])));
  return (common / weight) * (common / (common + strange)) ** (strictness / common);
}

const longest = 3;

/** The advice that fits a typed text best, or any few clauses of it, and how sure that is, up to 1. */
export function adviceOn(typed: string): { advice: Advice; likeness: number } | undefined {
  const clauses = clausesOf(typed);
  const text = plain(typed);
  const isQuestion = mentions(text, asking) || clauses.some(({ isAsked }) => isAsked);
  const isOwn = isTold(text);
  let best: { advice: Advice; likeness: number } | undefined;
  for (const from of clauses.keys())
    for (let to = from + 1; to <= Math.min(from + longest, clauses.length); to++) {
      const said = clauses.slice(from, to).map(({ text }) => text);
      const words = wordsIn(plain(said.join(' ')));
      for (const ask of asks) {
        const likeness = isQuestion || (isOwn && ask.isTold) ? likenessTo(words, ask) : 0;
        if (likeness > (best?.likeness ?? 0)) best = { advice: ask.advice, likeness };
      }
    }
  return best;
}
