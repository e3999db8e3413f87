import type { QuizQuestion } from '@/api/records';

/** A question of a quiz, with two options by default. */
export const makeQuestion = (name: string, changes: Partial<QuizQuestion> = {}): QuizQuestion => ({
  quiz_question_id: 1,
  name,
  type: 'single_select',
  title: `${name}?`,
  resource_name: name,
  question_number: 1,
  options: ['Yes', 'No'].map((title, option_number) => ({ option_number, option_name: title, title })),
  client_answer: null,
  hide_button: false,
  disable_button: false,
  hide_progress_bar: false,
  ...changes,
});
