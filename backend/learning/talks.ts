import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Word, wordsIn } from '../resources/chat/reading/features';

/** A typed line, and what it asks for: "which shoes go with my green skirt | what with =green skirt". */
export interface MarkedLine {
  text: string;
  act: string;
  /** What it's about, for acts that content/chatAnswers.json answers. */
  topic?: string;
  /** What some of its words are there for, as reading/read.ts has it. */
  uses: { use: string; words: string }[];
}

const marked = /^(.*\S) *\| *([a-z' ]+?)(?:\/([a-z0-9' ]+?))?(?= *[-=~]| *$)(.*)$/;

export function lineOf(line: string): MarkedLine[] {
  const [, text, act, topic, marks] = marked.exec(line) ?? [];
  if (!act) return [];
  const uses = Array.from(marks.matchAll(/(?<=^|\s)([-=~]) *([^=~]*?)(?=\s+[-=~]|\s*$)/g), ([, use, words]) => ({
    use,
    words,
  }));
  return [{ text, act, topic, uses }];
}

const fromFile = (path: string): MarkedLine[][] =>
  readFileSync(path, 'utf8')
    .split(/^#.*$/m)
    .map((talk) => talk.split('\n').flatMap(lineOf))
    .filter(({ length }) => length);

/** So often counts what she once misread: a few lines have to hold their own against many. */
const corrected = 4;

/** All talks of a folder; "#" begins one. */
export const talksIn = (folder: string): MarkedLine[][] =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.txt'))
    .sort()
    .flatMap((name) => {
      const talks = fromFile(join(folder, name));
      return name === 'corrected.txt' ? Array.from({ length: corrected }, () => talks).flat() : talks;
    });

/** What each word of a line is there for. */
export function usesIn(words: readonly Word[], { uses }: MarkedLine): string[] {
  const found = words.map(() => '');
  for (const { use, words: named } of uses) {
    const meant = wordsIn(named).map(({ word }) => word);
    const isMeant = (_: Word, at: number) => meant.every((word, n) => words[at + n]?.word === word && !found[at + n]);
    const at = meant.length ? words.findIndex(isMeant) : -1;
    if (at >= 0) found.fill(use, at, at + meant.length);
  }
  return found;
}
