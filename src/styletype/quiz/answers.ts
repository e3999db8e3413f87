import type { StyleTypeQuiz } from '@/api/quizAPI';
import { switchToArchetypeCodename } from '@/general/typeCodes';
import type { QuizSection } from './quizData';

/** The ids of the chosen answers, the newest last. At most one for each section. */
export type Answers = readonly number[];

const sectionOf = (id: number) => Math.floor(id / 10);

/** The answers after a press: the new answer replaces the section's old one, and a second press removes it. */
export function choose(answers: Answers, id: number): Answers {
  const others = answers.filter((other) => sectionOf(other) !== sectionOf(id));
  return answers.includes(id) ? others : [...others, id];
}

/** The stored answers and the user's own. Where a section has both, the user's own counts. */
export const layOver = (stored: Answers, own: Answers): Answers => [
  ...stored.filter((id) => !own.some((other) => sectionOf(other) === sectionOf(id))),
  ...own,
];

/** The answers as the backend stores them: for each section, the answer's style type and its score. */
export const toStored = (answers: Answers, sections: QuizSection[]): Record<string, Record<string, number>> =>
  Object.fromEntries(
    sections.flatMap(({ number, score, questions }) => {
      const answer = questions.find(({ id }) => answers.includes(id));
      return answer ? [[number, { [answer.archetypeId]: score }]] : [];
    }),
  );

/**
 * The reverse of `toStored`. Types are compared by letter, not by id: women's and men's ids differ, and users who have
 * changed their gender keep their answers.
 */
export function fromStored(stored: StyleTypeQuiz, sections: QuizSection[]): Answers {
  const letterOf = (archetypeId: unknown) => switchToArchetypeCodename(Number(archetypeId));
  return sections.flatMap(({ number, questions }) => {
    const letters = Object.keys(Object(stored[number])).map(letterOf);
    const answer = questions.find(({ archetypeId }) => letters.includes(letterOf(archetypeId)));
    return answer ? [answer.id] : [];
  });
}

/** The chosen answers that are pictures, the newest first. */
export function chosenPictures(answers: Answers, sections: QuizSection[]): number[] {
  const questions = sections.flatMap((section) => section.questions);
  return [...answers].reverse().flatMap((id) => questions.find((question) => question.id === id)?.pic ?? []);
}
