import type { QuizAnswer, QuizOption, QuizQuestion } from '@/api/records';

/**
 * The answer after a press on an option. Options like "none of these" can't be combined with others: choosing one
 * removes the others, and the other way round.
 */
export function withOption(
  { type, options }: QuizQuestion,
  answer: QuizAnswer | undefined,
  pressed: number,
): QuizAnswer {
  if (type !== 'multi_select') return pressed;
  const standsAlone = (number: number) =>
    options.some(({ option_number, on_select }) => option_number === number && on_select === 'unselect_others');
  if (standsAlone(pressed)) return [pressed];
  const chosen = Array.isArray(answer) ? answer.filter((option) => !standsAlone(option)) : [];
  return chosen.includes(pressed) ? chosen.filter((option) => option !== pressed) : [...chosen, pressed];
}

/** Whether there is an answer. The number 0 is one. */
export const isAnswered = (answer: QuizAnswer | undefined) =>
  Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';

/** The answer as text, for analytics. */
export function readable({ options }: QuizQuestion, answer: QuizAnswer | undefined): string | string[] {
  const titleOf = ({ title, option_name }: QuizOption) => title || option_name;
  const chosen = options.filter(({ option_number }) => [answer].flat().includes(option_number)).map(titleOf);
  return typeof answer === 'number' ? (chosen[0] ?? '') : chosen;
}
