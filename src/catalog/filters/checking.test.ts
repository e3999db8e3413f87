import { findTitles, listed, toggled } from './checking';

test('a search finds first what begins with its text, then what contains it', () => {
  const all = ['oakas', 'Zara', 'Kastelle', 'Hidden'].map((title) => ({ title, is_visible: title !== 'Hidden' }));
  const titles = (text: string) => findTitles(listed(all), text).map(({ title }) => title);
  expect(titles(' KA ')).toEqual(['Kastelle', 'oakas']);
  expect(titles(' ')).toEqual(['Kastelle', 'Zara', 'oakas']);
});

test('a press checks, and another one takes that back', () => {
  const once = toggled(new Set([1]), 2);
  expect([[...once], [...toggled(once, 2)]]).toEqual([[1, 2], [1]]);
});
