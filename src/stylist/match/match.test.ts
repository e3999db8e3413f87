import type { Score } from '@/api/records';
import { elementsOf } from './elements';
import { verdictOf } from './verdict';

test.each([
  [100, true, '100%, it’s a Match!'],
  [72.5, true, 'Yes! It’s 72.5% Match!'],
  [0, true, '0%. It’s not a match'],
  [85, false, '85%. It’s not a match'],
])('a score of %s (match: %s) reads "%s"', (score, match, text) => expect(verdictOf({ score, match })).toBe(text));

test('elements share the bar, however much they weigh together, and may lack a weight or a verdict', () => {
  const weights = { color: 50, shape: 50, print: 50, fabric: 50 };
  expect(elementsOf({ weights }).map(({ percents }) => percents)).toEqual([25, 25, 25, 25]);
  const odd = { weights: { color: 70, shape: '30' }, details: { color: true, shape: null } } as unknown as Score;
  expect(elementsOf(odd).map(({ percents, value }) => [percents, value])).toEqual([
    [70, true],
    [0, null],
    [0, false],
    [0, false],
  ]);
});
