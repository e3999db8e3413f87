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

const telling = ['i', 'im', 'my', 'me', 'we', 'us', 'it', 'its', 'is', 'are', 'makes', 'mostly'];
/** "My shoes hurt" needs no question mark. */
const isTold = (ask: string) => mentions(ask, telling) && !startsWith(ask, chatWords.questions);

const asks = (Object.values(chatAdvice.topics).flat() as Advice[]).flatMap((advice) =>
  advice.ask.map(plain).map((ask) => ({ advice, words: wordsIn(ask), isTold: isTold(ask) })),
);

const asking = ['what', 'which', 'how', 'can', 'could', 'best', 'or', 'and for', 'tips', 'ideas'];
/** So many clauses belong together at most. */
const longest = 3;

/** The advice that fits a typed text best, or a few clauses of it, and how sure that is, up to 1. */
export function adviceOn(typed: string): { advice: Advice; likeness: number } | undefined {
  const clauses = clausesOf(typed);
  const text = plain(typed);
  const isAsked = mentions(text, asking) || clauses.some((clause) => clause.isAsked);
  const fitting = isAsked ? asks : asks.filter((ask) => ask.isTold);
  let best: ReturnType<typeof adviceOn>;
  // the longest parts first: of two that fit as well, the one that says more wins
  for (let length = Math.min(longest, clauses.length); length > 0; length--)
    for (let from = 0; from + length <= clauses.length; from++) {
      const part = clauses.slice(from, from + length).map((clause) => clause.text);
      const said = wordsIn(plain(part.join(' ')));
      for (const { advice, words } of fitting) {
        const likeness = likenessTo(words, said);
        if (likeness > (best?.likeness ?? 0)) best = { advice, likeness };
      }
    }
  return best;
}
