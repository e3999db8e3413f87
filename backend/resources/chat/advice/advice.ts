import chatAdvice from '../../../content/chatAdvice.json';
import chatWords from '../../../content/chatWords.json';
import type { Line } from '../script';
import { questionOf } from '../text/claims';
import { clausesOf } from '../text/clauses';
import { mentions, plain, startsWith } from '../text/plainText';
import { type Likeness, likenessTo, wordsIn } from './likeness';

/** What a stylist knows of particular things, "does linen wrinkle?": content/chatAdvice.json. */
export interface Advice {
  /** Some ways to ask for it. */
  ask: string[];
  text: Line['text'];
  /** What the stylist offers to show with it, in the words of a user who asks for that. */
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
/** The text's clauses, alone and with their neighbors; of "my daughter says I wear too much beige", what she says. */
const partsOf = (clauses: string[]) =>
  new Set([
    ...[3, 2, 1].flatMap((length) =>
      clauses.slice(length - 1).map((_, from) => clauses.slice(from, from + length).join(' ')),
    ),
    ...clauses.map((clause) => questionOf(clause).replace('?', '')),
  ]);

export interface Found extends Likeness {
  advice: Advice;
}

/** So much alike are the same words, whatever their form: "coffee stain". */
export const verbatim = 0.95;
const sure = 0.85;
/** Of several that surely fit, the one on most of the text: "my sister gets married, can I wear black?" */
const worthOf = ({ likeness, common }: Likeness) => (likeness < sure ? likeness : 1 + likeness * common);

/**
 * The advice that fits a typed text best, or a part of it. `about` is what it's about, if it doesn't name that: "what length
 * should they be then?" Who only tells something, mostly wants none.
 */
export function adviceOn(typed: string, { about = '', isTelling = true } = {}): Found | undefined {
  const clauses = clausesOf(typed);
  const text = plain(typed);
  const isAsked = !isTelling || mentions(text, asking) || clauses.some((clause) => clause.isAsked);
  const isBare = !startsWith(text, chatWords.requests);
  const isOfWord = mentions(text, ['what', 'mean', 'meaning']);
  /** Of "what length should they be then?" it's the length. */
  const own = about ? [...wordsIn(text)].filter(([, { weight }]) => weight > 1).map(([word]) => word) : [];
  const fitting = asks.filter(
    (ask) => (isOfWord || !ask.isOfWord) && (!own.length || own.some((word) => ask.words.has(word))),
  );
  const parts = about ? [`${about} ${typed}`] : partsOf(clauses.map((clause) => clause.text));
  const whole = clauses.map((clause) => clause.text).join(' ');
  let best: Found | undefined;
  for (const part of parts) {
    const said = wordsIn(plain(part));
    for (const { advice, words, isTold } of fitting) {
      const found = likenessTo(words, said);
      const isMeant = isAsked || isTold || (isBare && part === whole && found.likeness >= verbatim);
      if (isMeant && found.likeness > 0 && (!best || worthOf(found) > worthOf(best))) best = { advice, ...found };
    }
  }
  return best;
}
