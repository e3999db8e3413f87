import { getRandomIntInRange, shuffle } from './lists';

test('shuffling moves every entry everywhere and leaves the list', () => {
  const list = [1, 2, 3];
  const orders = new Set(Array.from({ length: 500 }, () => shuffle(list).join('')));
  expect([...orders].sort()).toEqual(['123', '132', '213', '231', '312', '321']);
  expect(list).toEqual([1, 2, 3]);
  expect(shuffle([])).toEqual([]);
});

test('both ends of a range turn up', () => {
  const found = new Set(Array.from({ length: 500 }, () => getRandomIntInRange(17, 19)));
  expect([...found].sort()).toEqual([17, 18, 19]);
});
