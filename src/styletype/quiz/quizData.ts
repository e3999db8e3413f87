import { quizPictures } from 'assets/images/quizPictures';
import { archetypeOfCode } from '@/general/typeCodes';
import { strings, type TextKey } from '@/i18n/strings';
import type { Gender } from '@/state/enums';
import { archetypeById } from '../styleTypeTexts';

export type QuizAnswer = {
  /** The section's number and the position in it: 84 is the fourth answer of section 8. */
  id: number;
  /** The style type for which the answer counts. */
  archetypeId: number;
  /** The answer's text or, for a picture, the name of the style that it shows. */
  question: string;
  pic?: number;
};

export type QuizSection = {
  /** Counted from 1. */
  number: number;
  title: string;
  /** How much an answer in this section counts. */
  score: number;
  questions: QuizAnswer[];
};

/** For each section its score, and the letters of its answers' style types. */
const table: [score: number, letters: string][] = [
  [3, 'APGT'],
  [3, 'TAGP'],
  [1, 'GTAP'],
  [1, 'TAGP'],
  [2, 'TAGP'],
  [1, 'PGAT'],
  [1, 'GTAP'],
  [2, 'GTPA'],
];

/** Texts for men, in place of two that describe skirts and bare shoulders. */
const textsForMen: Partial<Record<number, TextKey>> = { 41: 'quizData_men41', 44: 'quizData_men44' };

const textOf = (id: number, gender?: Gender) =>
  strings[(gender === 'MALE' && textsForMen[id]) || (`quizData_${id}` as TextKey)];

/** The sections of the style-type quiz. There is no romantic type for men, so they don't get its answers. */
export const quizData = (gender: Gender): QuizSection[] =>
  table.map(([score, letters], i) => ({
    number: i + 1,
    title: textOf(i + 1),
    score,
    questions: [...letters].flatMap((letter, place) => {
      const id = 10 * (i + 1) + place + 1;
      const pic = quizPictures[gender][id];
      const archetypeId = archetypeOfCode(letter, gender);
      const question = (pic && archetypeById(archetypeId ?? 0)) || textOf(id, gender);
      return archetypeId ? [{ id, archetypeId, pic, question }] : [];
    }),
  }));
