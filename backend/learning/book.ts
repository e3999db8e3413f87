import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Book, numbersOf } from '../resources/chat/reading/book';
import { wordsIn } from '../resources/chat/reading/features';

/** Makes the index of reading/book.ts from the files in book/. */

interface Entry {
  questions: string[];
  answer: string;
}

/** "will boots survive mud ; muddy walk in boots ok?", and in the next line "> They will." */
export const entriesIn = (folder: string): Entry[] =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.txt'))
    .sort()
    .flatMap((name) =>
      Array.from(readFileSync(join(folder, name), 'utf8').matchAll(/^([^>\n].*)\n> *(.+)$/gm), ([, asked, answer]) => ({
        questions: asked.split(/ *; */).filter(Boolean),
        answer,
      })),
    );

export function indexBook(entries: readonly Entry[]): Book {
  const asked = entries.flatMap(({ questions }, answer) =>
    questions.map((question) => ({ answer, numbers: numbersOf(wordsIn(question)) })),
  );
  const places = new Map<number, number[]>();
  asked.forEach(({ numbers }, n) => {
    for (const number of numbers) {
      if (!places.has(number)) places.set(number, []);
      places.get(number)!.push(n);
    }
  });
  const words = Uint32Array.from(places.keys()).sort();
  const found = Array.from(words, (word) => places.get(word)!);
  const weightOf = (count: number) => Math.sqrt(Math.log(asked.length / count));
  const weights = new Map(Array.from(words, (word, n) => [word, weightOf(found[n].length)]));
  let start = 0;
  return {
    answers: entries.map(({ answer }) => answer),
    answerTo: Uint16Array.from(asked, ({ answer }) => answer),
    words,
    weights: Float32Array.from(weights.values()),
    starts: Uint32Array.from([0, ...found.map(({ length }) => (start += length))]),
    questions: Uint32Array.from(found.flat()),
    lengths: Float32Array.from(asked, ({ numbers }) =>
      Math.sqrt(numbers.reduce((sum, number) => sum + weights.get(number)! ** 2, 0)),
    ),
  };
}
