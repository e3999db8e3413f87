import type { StyleTypeQuiz } from '@/api/quizAPI';
import { switchToArchetypeCodename } from '@/general/typeCodes';
import type { QuizSection } from './quizData';

/** The ids of the chosen answers, at most one of each section, the newest last. */
export type Answers = readonly number[];

const sectionOf = (id: number) => Math.floor(id / 10);

/** Another answer takes the place of the section's old one; the chosen one, pressed again, is taken back. */
export function choose(answers: Answers, id: number): Answers {
  const others = answers.filter((other) => sectionOf(other) !== sectionOf(id));
  return answers.includes(id) ? others : [...others, id];
}

/** What was answered before, but for the sections that have a newer answer. */
export const layOver = (stored: Answers, own: Answers): Answers => [
  ...stored.filter((id) => !own.some((other) => sectionOf(other) === sectionOf(id))),
  ...own,
];

/** As the backend stores them: for each section the style type that the answer stands for, and how much it counts. */
export const toStored = (answers: Answers, sections: QuizSection[]): Record<string, Record<string, number>> =>
  Object.fromEntries(
    sections.flatMap(({ number, score, questions }) => {
      const answer = questions.find(({ id }) => answers.includes(id));
      return answer ? [[number, { [answer.archetypeId]: score }]] : [];
    }),
  );

/** And back. The letter tells: who has changed their gender since keeps what they answered. */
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
