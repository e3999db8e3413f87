import chatWords from '../../content/chatWords.json';
import { type Clause, clausesOf } from './clauses';
import { type Meaning, meaningsOf } from './meaning';
import { mentions, plain } from './plainText';
import { readWish } from './readWish';
import { isEmpty, type Wish } from './wish';

/**
 * Which part of a text counts. Most people tell something and ask something: "Is that wool? Wool itches." Each clause is
 * judged by itself and all of them together, and what asks or wants something comes before what only tells.
 */

export interface Likely {
  meaning: Meaning;
  chance: number;
}

export interface Focus {
  /** The likeliest first. */
  meanings: Likely[];
  /** The clauses that count, and the others, as they were typed. */
  said: string;
  aside: string;
  isAsked: boolean;
}

/** What is said without asking or wanting anything. */
export const statements: readonly Meaning[] = [
  'remark',
  'i have',
  'mishap',
  'good news',
  'bad day',
  'insecure',
  'praise',
  'laugh',
  'love',
  'wait',
  'hello',
  'thanks',
  'bye',
  'yes',
  'no',
];
/** "I don't know" is no question, but "are you sure?" is. */
const tells = ({ meaning }: Likely, isAsked = false) =>
  statements.includes(meaning) || (!isAsked && meaning === 'doubt');

/** How much more a question counts than what stands around it. */
const weightOfQuestion = 2;
/** A question has hardly ever the meaning of a remark. */
const chanceOfTelling = 0.2;

function judge(whole: Likely[], clauses: readonly Clause[], judged: readonly Likely[][]): Likely[] {
  if (whole[0].chance === 1) return whole; // an example sentence
  const chances = new Map(whole.map(({ meaning, chance }) => [meaning, chance]));
  const add = ({ meaning, chance }: Likely, weight: number) =>
    chances.set(meaning, chances.get(meaning)! + weight * chance);
  const isAllTold = clauses.every(({ isAsked }, n) => !isAsked && tells(judged[n][0]));
  if (clauses.length > 1)
    for (const [n, { isAsked }] of clauses.entries())
      for (const likely of judged[n])
        if (isAllTold || !tells(likely, isAsked)) add(likely, isAsked ? weightOfQuestion : likely.chance);
  if (clauses.some(({ isAsked }) => isAsked))
    for (const meaning of statements) chances.set(meaning, chances.get(meaning)! * chanceOfTelling);
  const sum = [...chances.values()].reduce((a, b) => a + b);
  return [...chances]
    .map(([meaning, chance]) => ({ meaning, chance: chance / sum }))
    .sort((a, b) => b.chance - a.chance);
}

const textOf = (clauses: readonly Clause[]) => clauses.map(({ text }) => text).join(', ');

export function focusOf(typed: string): Focus {
  const clauses = clausesOf(typed);
  const judged = clauses.map(({ text }) => meaningsOf(text));
  const asWhole = meaningsOf(typed);
  const all = textOf(clauses) || typed;
  const meanings = judge(asWhole[0].chance === 1 ? asWhole : meaningsOf(all), clauses, judged);
  const isAsked = clauses.some((clause) => clause.isAsked);
  const chanceOfAside = (n: number) =>
    judged[n].filter((likely) => tells(likely)).reduce((sum, { chance }) => sum + chance, 0);
  const wishes = clauses.map(({ text }) => readWish(text));
  /** "Is that wool? Wool itches." */
  const isReason = (n: number) => isAsked && isEmpty(wishes[n].wanted) && wishes[n].unwanted.length > 0;
  const counts = clauses.map((clause, n) => clause.isAsked || (chanceOfAside(n) < 0.5 && !isReason(n)));
  const last = counts.lastIndexOf(true);
  if (tells(meanings[0], isAsked) || last < 0) return { meanings, said: all, aside: '', isAsked };
  // "I have a blue suit. What goes with it?"
  const namesNothing = wishes.every(({ wanted, unwanted }, n) => !counts[n] || (isEmpty(wanted) && !unwanted.length));
  const own = textOf(clauses.filter((_, n) => counts[n]));
  const leansOnOthers = namesNothing || mentions(plain(own), chatWords.it);
  const isKept = (n: number) => counts[n] || (leansOnOthers && n < last) || (isEmpty(wishes[n].wanted) && !isReason(n));
  return {
    meanings,
    said: textOf(clauses.filter((_, n) => isKept(n))),
    aside: textOf(clauses.filter((_, n) => !isKept(n))),
    isAsked,
  };
}

/** What somebody wants, with what they say by the way: of that, what it's for counts, but no garment. */
export function wishIn({ said, aside }: Focus): Wish {
  const wish = readWish(said);
  if (!aside) return wish;
  const { wanted, unwanted, ...circumstances } = readWish(aside);
  return { ...circumstances, ...wish, unwanted: [...unwanted, ...wish.unwanted] };
}
