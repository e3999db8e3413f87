import { quizPictures } from 'assets/images/quizPictures';
import { archetypeOfCode } from '@/general/typeCodes';
import { strings, type TextKey } from '@/i18n/strings';
import type { Gender } from '@/state/enums';
import { archetypeById } from '../styleTypeTexts';

export type QuizAnswer = {
  /** The section's number, then the place in it: 84 is the fourth answer of section 8. */
  id: number;
  /** The style type that it stands for. */
  archetypeId: number;
  /** Its text or, for a picture, the name of the style that it shows. */
  question: string;
  pic?: number;
};

export type QuizSection = {
  /** From 1. */
  number: number;
  title: string;
  /** How much its answer counts. */
  score: number;
  questions: QuizAnswer[];
};

/** For each section its score, and the letters of the style types that its answers stand for. */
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

/** Of two silhouettes that are skirts and bare shoulders, men read what the styles are like for them. */
const textsForMen: Partial<Record<number, TextKey>> = { 41: 'quizData_men41', 44: 'quizData_men44' };

const textOf = (id: number, gender?: Gender) =>
  strings[(gender === 'MALE' && textsForMen[id]) || (`quizData_${id}` as TextKey)];

/** The style-type quiz. Men have no romantic type, so they aren't offered its answers. */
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
