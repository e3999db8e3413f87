import { inShape } from '@/general/inShape';
import { sleep } from '@/general/retries';
import { QuizNames, styleFormulaQuizName } from '@/state/enums';
import { api, type User } from './api';
import { bodyOrNull } from './httpClient';
import { send } from './outbox';
import type { QuizAnswers, QuizQuestion } from './records';

export const defaultOnboarding = QuizNames.onboarding_v1_12;

/** Resolves to the quiz with the user's stored answers, or to null after a failure. */
export const getQuizQuestions = async ({ quizName, signal }: { quizName: string; signal?: AbortSignal }) =>
  readQuestions(await bodyOrNull(api.get(`/profiles/me/quiz/${quizName}`, { signal })));

/** Returns null for anything that isn't a quiz. */
export const readQuestions = (list: unknown): QuizQuestion[] | null =>
  Array.isArray(list) ? inShape(list, []).map((question) => inShape(question, example)) : null;

const example = {
  name: '',
  type: '',
  title: '',
  resource_name: '',
  options: [],
  outfits: [],
} as unknown as QuizQuestion;

/**
 * Stores all answers of the quiz. Sent until the backend has taken them, so that no user is asked twice. The reply
 * depends on the quiz.
 */
export const postQuizQuestions = <Answer = unknown>(
  { quizAnswers, quizName }: { quizAnswers: QuizAnswers; quizName?: string },
  user: User,
) =>
  send<Answer>(
    { method: 'POST', path: `profiles/me/quiz/${quizName || defaultOnboarding}`, body: quizAnswers },
    { user },
  );

/** The quiz that refines the style formula, and the style type that it has found, if any. */
export type StyleFormulaQuiz = { answers?: QuizQuestion[] | null; result?: number | null };
export const styleFormulaQuizPath = `profiles/me/quiz/${styleFormulaQuizName}`;

/** Resolves to the style type that the quiz has found, or to undefined if the answers weren't stored. */
export async function postStyleFormulaQuizResults(body: QuizAnswers, user: User): Promise<number | undefined> {
  const change = { method: 'POST', path: styleFormulaQuizPath, body } as const;
  return (await send<{ result: number }>(change, { user, once: true }))?.result;
}

/**
 * For each section, "1" to "8": the style type that the answer stands for, and how much it counts. `result` is the
 * style type that was found.
 */
export type StyleTypeQuiz = { result?: { archetype_id: number } | null } & Record<string, unknown>;

/** Resolves to the stored answers of the style-type quiz, or to null after a failure. */
export const getQuizResults = () => bodyOrNull(api.get<StyleTypeQuiz>('profiles/me/at_quiz_results'));

/** Replaces the stored answers by these. Resolves to null after a failure. */
export const saveQuizResults = (body: object, user: User) =>
  send<StyleTypeQuiz>(
    { method: 'PATCH', path: 'profiles/me/at_quiz_results', body, isWhole: true },
    { user, once: true },
  );

/** Returns the answers that the user has given earlier, or on another phone. */
export function answersOfServer(questions: QuizQuestion[]): QuizAnswers {
  const answered = questions.map(({ quiz_question_id, client_answer }) => [
    quiz_question_id,
    client_answer?.answer_data ?? null,
  ]);
  return Object.fromEntries(answered.filter(([, answer]) => answer !== null));
}

/**
 * Repeats the request until the backend has the quiz, and waits twice as long each time. Resolves to null if `signal`
 * cancels it.
 */
export async function awaitQuizQuestionsIsReady(
  wait = 1000,
  quizName: string = defaultOnboarding,
  signal?: AbortSignal,
): Promise<QuizQuestion[] | null> {
  const questions = await getQuizQuestions({ quizName, signal });
  if (questions || signal?.aborted) return questions;
  await sleep(wait);
  return awaitQuizQuestionsIsReady(wait * 2, quizName, signal);
}

/** Inserts the item right after the "style_formula" question. Changes the list itself. */
export function insertAfterStyleFormula<Item extends { name: string }>(list: Item[], item: Item): Item[] {
  const place = list.findIndex(({ name }) => name === 'style_formula');
  if (place >= 0) list.splice(place + 1, 0, item);
  return list;
}
