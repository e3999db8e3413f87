import { answersOfServer } from '@/api/quizAPI';
import type { QuizAnswer, QuizAnswers, QuizQuestion } from '@/api/records';
import { isHeight } from '@/general/height';
import { createStorage, parseStored } from '@/state/keyValue';

/** The answers live on the phone too: one that couldn't be sent goes out with the next. */
const storage = createStorage('blackAndWhiteOnboardingAnswers');

export const storeAnswers = (answers: QuizAnswers) => storage.setItem(JSON.stringify(answers));

/** What the user has answered, on this phone or another. Of two answers to a question the phone's is the newer one. */
export async function collectAnswers(questions: QuizQuestion[]): Promise<QuizAnswers> {
  const stored = parseStored<QuizAnswers>(await storage.getItem().catch(() => null));
  return { ...answersOfServer(questions), ...stored };
}

/** What a slide shows as its answer when it opens. */
export function startAnswer({ quiz_question_id, name, type }: QuizQuestion, answers: QuizAnswers): QuizAnswer {
  const answer = answers[quiz_question_id] ?? (type === 'multi_select' ? [] : '');
  return name === 'gender' && answer === female ? 'Female' : answer;
}

/** What the backend gets to hear of it. */
export const sentAnswer = ({ name }: QuizQuestion, answer: QuizAnswer) => (name === 'gender' ? female : answer);

/** The only department that the quiz goes on for. */
const female = '1';

/** The answer after a press on an option or a change of the text. Of several options, one that is pressed again goes. */
export function withChoice(answer: QuizAnswer, choice: number | string): QuizAnswer {
  if (!Array.isArray(answer) || typeof choice === 'string') return choice;
  return answer.includes(choice) ? answer.filter((option) => option !== choice) : [...answer, choice];
}

/** Whether the user may go on with this answer. */
export function isComplete({ name }: QuizQuestion, answer: QuizAnswer): boolean {
  if (name === 'height') return isHeight(String(answer));
  return Array.isArray(answer) ? answer.length > 0 : answer !== '';
}
