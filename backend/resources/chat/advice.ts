import chatAdvice from '../../content/chatAdvice.json';
import chatWords from '../../content/chatWords.json';
import { clausesOf } from './clauses';
import { likenessTo, wordsIn } from './likeness';
import { mentions, plain, startsWith } from './plainText';
import type { Line } from './script';

/** What a stylist knows of particular things, "does linen wrinkle?": content/chatAdvice.json. */
export interface Advice {
  /** Some ways to ask for it. */
  ask: string[];
  text: Line['text'];
  /** What she offers to show then, in the words of somebody who asks for it. */
  show?: string;
}

const telling = ['i', 'im', 'my', 'me', 'we', 'us', 'it', 'its', 'is', 'are', 'makes', 'will', 'mostly'];
/** "My shoes hurt" needs no question mark. */
const isTold = (ask: string) => mentions(ask, telling) && !startsWith(ask, chatWords.questions);

/** "What is a trench?" */
const ofWord = /^what(?:'s| is| are) (?:an? )?\S+(?: \S+)?$/;

const asks = (Object.values(chatAdvice.topics).flat() as Advice[]).flatMap((advice) =>
  advice.ask.map((ask) => ({
    advice,
    words: wordsIn(plain(ask)),
    isTold: isTold(plain(ask)),
    isOfWord: ofWord.test(ask),
  })),
);

const asking = ['what', 'which', 'how', 'can', 'could', 'best', 'or', 'and for', 'tips', 'ideas'];
/** Up to three clauses together, the longest parts first: of two advices that fit as well, the one on more of the text wins. */
const partsOf = (clauses: string[]) =>
  [3, 2, 1].flatMap((length) =>
    clauses.slice(length - 1).map((_, from) => clauses.slice(from, from + length).join(' ')),
  );

/**
 * The advice that fits a typed text best, or a few clauses of it, and how sure that is, up to 1. `asked`: what they have
 * asked before, if the text is about that: "what length should they be then?"
 */
export function adviceOn(typed: string, asked?: string): { advice: Advice; likeness: number } | undefined {
  const clauses = clausesOf(typed);
  const text = plain(typed);
  const isAsked = mentions(text, asking) || clauses.some((clause) => clause.isAsked);
  const isOfWord = mentions(text, ['what', 'mean', 'meaning']);
  const fitting = asks.filter((ask) => (isAsked || ask.isTold) && (isOfWord || !ask.isOfWord));
  const parts = asked ? [`${asked} ${typed}`] : partsOf(clauses.map(({ text }) => text));
  let best: ReturnType<typeof adviceOn>;
  for (const part of parts) {
    const said = wordsIn(plain(part));
    for (const { advice, words } of fitting) {
      const likeness = likenessTo(words, said);
      if (likeness > (best?.likeness ?? 0)) best = { advice, likeness };
    }
  }
  return best;
}
