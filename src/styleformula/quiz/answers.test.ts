import type { QuizAnswer, QuizQuestion } from '@/api/records';
import { isAnswered, withOption } from './answers';

const prints = {
  type: 'multi_select',
  options: [{ option_number: 0, on_select: 'unselect_others' }, { option_number: 1 }, { option_number: 2 }],
} as QuizQuestion;

test.each<[string, QuizAnswer | undefined, number, QuizAnswer]>([
  ['a first option', undefined, 1, [1]],
  ['a further one', [1], 2, [1, 2]],
  ['one that was chosen', [1, 2], 1, [2]],
  ['none of these', [1, 2], 0, [0]],
  ['none of these, again', [0], 0, [0]],
  ['an option after none of these', [0], 2, [2]],
])('pressing %s', (_, before, option, after) => expect(withOption(prints, before, option)).toEqual(after));

test('of options that exclude each other the pressed one stays', () => {
  expect(withOption({ ...prints, type: 'single_select' }, 2, 2)).toBe(2);
});

test('the option 0 is an answer, an emptied list is none', () => {
  expect([0, [0], [], undefined].map(isAnswered)).toEqual([true, true, false, false]);
});
