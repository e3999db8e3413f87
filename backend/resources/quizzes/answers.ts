import { demoAccount } from '../../demoUsers';
import { userPart } from '../../users';

/** The number of an option, a typed text, or the numbers of several options. */
export type Answer = number | string | number[];
/** By question id. */
export type Answers = Record<string, Answer>;

/** What a user has answered, by the quiz's name. */
export const answersOf = userPart<Record<string, Answers>>('quizzes', {
  start: (user) => structuredClone((demoAccount(user)?.quiz_answers ?? {}) as Record<string, Answers>),
  takeIn: (own, guest) => Object.assign(own, { ...guest, ...own }),
});
