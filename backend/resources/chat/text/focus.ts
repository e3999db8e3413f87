import chatWords from '../../../content/chatWords.json';
import { isEmpty, type Wish } from '../wish/wish';
import { type Clause, clausesOf } from './clauses';
import { isLearned, type Meaning, meaningsOf } from './meaning';
import { mentions, plain, startsWith } from './plainText';
import { readWish } from './readWish';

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

/** Meanings that neither ask for anything nor want anything. */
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
const wishes: readonly Meaning[] = ['items', 'outfits', 'different', 'others', 'this one', 'price'];

interface Judged extends Clause {
  meanings: Likely[];
}

/** "I don't know" asks nothing, but "are you sure?" does. */
const tells = ({ meaning }: Likely, isAsked = false) =>
  statements.includes(meaning) || (!isAsked && meaning === 'doubt');

/** How much a clause adds to what the whole means. One without a question counts less, the less sure its meaning is. */
const weights = { question: 2, besideQuestion: 0.5, statement: 1 };
/** A question hardly ever has the meaning of a remark, nor "is it true that …?" that of a wish. */
const chanceOfOthers = 0.2;

/** Adds up the likely meanings of the whole text and of its clauses. */
function addUp(whole: readonly Likely[], clauses: readonly Judged[]): Likely[] {
  const chances = new Map(whole.map(({ meaning, chance }) => [meaning, chance]));
  const isAsked = clauses.some((clause) => clause.isAsked);
  const asksNothing = clauses.every((clause) => tells(clause.meanings[0], clause.isAsked));
  for (const clause of clauses.length > 1 ? clauses : [])
    for (const likely of clause.meanings) {
      const { meaning, chance } = likely;
      if (!asksNothing && tells(likely, clause.isAsked)) continue;
      const weight = clause.isAsked ? weights.question : chance * weights[isAsked ? 'besideQuestion' : 'statement'];
      chances.set(meaning, chances.get(meaning)! + weight * chance);
    }
  const isDoubted = clauses.some(({ isClaim }) => isClaim);
  if (isDoubted) chances.set('allowed', chances.get('allowed')! + 0.3);
  const isWish = clauses.some(({ text }) => startsWith(plain(text), chatWords.requests));
  const unlikely = [...(isAsked || isWish ? statements : []), ...(isDoubted ? wishes : [])];
  for (const meaning of unlikely) chances.set(meaning, chances.get(meaning)! * chanceOfOthers);
  const sum = [...chances.values()].reduce((a, b) => a + b);
  return [...chances]
    .map(([meaning, chance]) => ({ meaning, chance: chance / sum }))
    .sort((a, b) => b.chance - a.chance);
}

const textOf = (clauses: readonly Clause[]) => clauses.map(({ text }) => text).join(', ');

export function focusOf(typed: string): Focus {
  const clauses = clausesOf(typed).map((clause) => ({ ...clause, meanings: meaningsOf(clause.text) }));
  const said = textOf(clauses) || typed;
  const isAsked = clauses.some((clause) => clause.isAsked);
  const asTyped = meaningsOf(typed);
  const meanings = isLearned(asTyped) ? asTyped : addUp(meaningsOf(said), clauses);
  const named = clauses.map(({ text }) => readWish(text));
  /** "Is that wool? Wool itches." */
  const isReason = (n: number) => isAsked && isEmpty(named[n].wanted) && named[n].unwanted.length > 0;
  const chanceOfAside = ({ meanings }: Judged) =>
    meanings.reduce((sum, likely) => sum + (tells(likely) ? likely.chance : 0), 0);
  const counts = clauses.map((clause, n) => clause.isAsked || (chanceOfAside(clause) < 0.5 && !isReason(n)));
  const last = counts.lastIndexOf(true);
  if (tells(meanings[0], isAsked) || last < 0) return { meanings, said, aside: '', isAsked };
  // "I have a blue suit. What goes with it?"
  const namesNothing = named.every(
    ({ wanted, unwanted, tone }, n) => !counts[n] || (isEmpty(wanted) && !unwanted.length && !tone),
  );
  const own = textOf(clauses.filter((_, n) => counts[n]));
  const leansOnOthers = namesNothing || mentions(plain(own), chatWords.it);
  // "Hmm, no. I'll stick with light blue"
  const isMeant = (n: number) => leansOnOthers && (n < last || (namesNothing && !isAsked));
  const isKept = (n: number) => counts[n] || isMeant(n) || (isEmpty(named[n].wanted) && !isReason(n));
  return {
    meanings,
    said: textOf(clauses.filter((_, n) => isKept(n))),
    aside: textOf(clauses.filter((_, n) => !isKept(n))),
    isAsked,
  };
}

/** "They look like slippers", or "will I look like a sleeping bag?" */
const likeness =
  /\b((?:they|these|those|it|this|that|i|he|she)(?: (?:all|just|will|would|kinda))* looks?) like [^,.!?]*/gi;

/** "Polo? Isn't that for golf?", which is a clause "is that for golf" by now. */
const doubt = /\b(?:is|are) (?:that|it|this|those|these|they)(?: (?:only|more|just|really))* for [^,.!?]*/gi;

/** The wish in a text. Of what is said by the way, the circumstances count, but no garment. */
export function wishIn({ said, aside }: Focus): Wish {
  const wish = readWish(said.replace(likeness, '$1').replace(doubt, ''));
  if (!aside) return wish;
  const { wanted, unwanted, ...circumstances } = readWish(aside);
  return { ...circumstances, ...wish, unwanted: [...unwanted, ...wish.unwanted] };
}
