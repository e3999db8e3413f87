import { heightAsTyped, heightInCm, isHeight } from './height';

test.each([
  ['5.6', true, 167],
  ['2.0', true, 60],
  ['7.10', true, 238],
  ['7.', true, 213],
  ['60', true, 60],
  ['240', true, 240],
  ['7.11', false, 241],
  ['1.11', false, 58],
  ['8.0', false, 243],
  ['5.13', false, 185],
  ['.7', false, 17],
  ['59', false, 59],
  ['241', false, 241],
  ['', false, 0],
])('%p: a height %p, %p cm', (typed, isOne, cm) => {
  expect([isHeight(typed), heightInCm(typed)]).toEqual([isOne, cm]);
});

test.each([
  ['5.6', true, '168'],
  ['5.6', false, '5.6'],
  ['168', true, '168'],
  ['168', false, '5.6'],
  ['5', false, ''],
])('%p with centimetres %p is %p', (typed, isCM, shown) => {
  expect(heightAsTyped(typed, isCM)).toBe(shown);
});
