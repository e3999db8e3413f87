import { answersOfServer } from '@/api/quizAPI';
import type { QuizAnswer, QuizAnswers, QuizQuestion } from '@/api/records';
import { isHeight } from '@/general/height';
import { createStorage, parseStored } from '@/state/keyValue';

/** Answers are stored on the phone, too: if one couldn't be sent, it is sent with the next. */
const storage = createStorage('blackAndWhiteOnboardingAnswers');

export const storeAnswers = (answers: QuizAnswers) => storage.setItem(JSON.stringify(answers));

/** All answers of the user, from this phone and from the backend. Where both have one, the phone's is newer. */
export async function collectAnswers(questions: QuizQuestion[]): Promise<QuizAnswers> {
  const stored = parseStored<QuizAnswers>(await storage.getItem().catch(() => null));
  return { ...answersOfServer(questions), ...stored };
}

/** What a slide shows as its answer when it opens. */
export function startAnswer({ quiz_question_id, name, type }: QuizQuestion, answers: QuizAnswers): QuizAnswer {
  const answer = answers[quiz_question_id] ?? (type === 'multi_select' ? [] : '');
  return name === 'gender' && answer === female ? 'Female' : answer;
}

/** The answer as it is sent to the backend. */
export const sentAnswer = ({ name }: QuizQuestion, answer: QuizAnswer) => (name === 'gender' ? female : answer);

/** The only department for which the quiz continues. */
const female = '1';

/**
 * The answer after a press on an option or a change of the text. Where several options can be chosen, a second press
 * removes one.
 */
export function withChoice(answer: QuizAnswer, choice: number | string): QuizAnswer {
  if (!Array.isArray(answer) || typeof choice === 'string') return choice;
  return answer.includes(choice) ? answer.filter((option) => option !== choice) : [...answer, choice];
}

/** Whether the answer is enough to go on. */
export function isComplete({ name }: QuizQuestion, answer: QuizAnswer): boolean {
  if (name === 'height') return isHeight(String(answer));
  return Array.isArray(answer) ? answer.length > 0 : answer !== '';
}
