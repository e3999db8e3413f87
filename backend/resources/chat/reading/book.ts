import { numberOf, placeOf, type Word } from './features';

/** Written answers to particular questions, found by the words that a line has in common with questions asked before. */
export interface Book {
  answers: string[];
  /** The answer to each question. */
  answerTo: Uint16Array;
  /** The words of all questions, as numbers in rising order. */
  words: Uint32Array;
  /** The rarer a word, the more it counts. */
  weights: Float32Array;
  /** Where the questions with a word begin. */
  starts: Uint32Array;
  questions: Uint32Array;
  /** How much the words of each question count together. */
  lengths: Float32Array;
}

/** What counts of a line: its words, how they begin, and what they name, so that "chelseas" are boots, too. */
export function numbersOf(words: readonly Word[]): number[] {
  const names = words.flatMap(({ word, signs }) => [
    word,
    ...word.split(' ').map((part) => `${part.slice(0, 5)}…`),
    ...signs.flatMap(([field, name]) => (field === 'kind' ? `<${name.split('/')[0]}>` : [])),
  ]);
  return [...new Set(names.map(numberOf))];
}

/** What a word counts that no question has. */
const unheard = 2.5;
/** A question has to have that much of the line, or else "haha" is like all that somebody laughs about. */
const leastShare = 0.45;

/** The answer to the question that is most like this line, and how much it's alike, from 0 to 1. */
export function findAnswer(book: Book, line: readonly Word[]) {
  const { answers, answerTo, words, weights, starts, questions, lengths } = book;
  const shared = new Float32Array(answerTo.length);
  let length = 0;
  for (const number of numbersOf(line)) {
    const place = placeOf(words, number);
    const weight = place === undefined ? unheard : weights[place];
    length += weight ** 2;
    if (place !== undefined)
      for (let at = starts[place]; at < starts[place + 1]; at++) shared[questions[at]] += weight ** 2;
  }
  let best = 0;
  let likeness = 0;
  for (let question = 0; question < shared.length; question++) {
    if (shared[question] < leastShare * length) continue;
    const found = shared[question] / (Math.sqrt(length) * lengths[question]);
    if (found > likeness) [best, likeness] = [question, found];
  }
  return { answer: answers[answerTo[best]], likeness };
}
