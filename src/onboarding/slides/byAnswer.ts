import type { QuizAnswer } from '@/api/records';

/** The entry with the chosen option's number. Without an answer, or with several, the first entry. */
export const byAnswer = <Entry>(entries: readonly Entry[], answer: QuizAnswer | undefined): Entry =>
  (typeof answer === 'number' ? entries[answer] : undefined) ?? entries[0];
