import type { QuizAnswer } from '@/api/records';

/** The entry for an option's number. Without an answer, or with several, the first one speaks for it. */
export const byAnswer = <Entry>(entries: readonly Entry[], answer: QuizAnswer | undefined): Entry =>
  (typeof answer === 'number' ? entries[answer] : undefined) ?? entries[0];
