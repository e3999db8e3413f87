import type { Context } from 'hono';
import { demoAccount } from '../../demoUsers';
import { readJson } from '../../general/body';
import { badRequest } from '../../general/errors';
import { userPart } from '../../users';

/** The number of an option, the numbers of several options, or a typed text. */
export type Answer = number | string | number[];
/** By question id. */
export type Answers = Record<string, Answer>;

/** A user's answers, by the name of the quiz. */
export const answersOf = userPart<Record<string, Answers>>('quizzes', {
  start: (user) => structuredClone((demoAccount(user)?.quiz_answers ?? {}) as Record<string, Answers>),
  takeIn: (own, guest) => Object.assign(own, { ...guest, ...own }),
});

const isAnswer = (value: unknown) =>
  ['number', 'string'].includes(typeof value) ||
  (Array.isArray(value) && value.every((option) => typeof option === 'number'));

export async function readAnswers(c: Context): Promise<Answers> {
  const answers = (await readJson<Answers>(c)) as Answers;
  if (!Object.values(answers).every(isAnswer)) throw badRequest('These are no answers');
  return answers;
}
