import { ranges } from './scales';

/** Start and end in percent of the bar. */
const percent = ([start, span]: readonly [number, number]) => [start * 20, (start + span) * 20];

test.each([
  ['True Winter is cold, bright and neither light nor dark', 29, [0, 40], [0, 40], [20, 80]],
  ['Deep Winter is dark', 30, [20, 60], [20, 60], [60, 100]],
  ['True Summer is soft', 33, [0, 40], [60, 100], [20, 80]],
  ['Light Summer is light', 35, [20, 60], [40, 80], [0, 40]],
  ['Warm Spring is warm', 39, [60, 100], [20, 60], [20, 60]],
  ['Bright Spring is bright and rather dark', 40, [40, 80], [0, 40], [40, 80]],
])('%s', (_, id, temperature, brightness, lightness) => {
  const type = ranges[id]!;
  expect([type.temperature, type.brightness, type.lightness].map(percent)).toEqual([
    temperature,
    brightness,
    lightness,
  ]);
});

test('every color type has a place on each bar', () => {
  expect(Object.keys(ranges).map(Number)).toEqual(Array.from({ length: 16 }, (_, i) => 29 + i));
  const ends = Object.values(ranges).flatMap((type) => Object.values(type!).map((range) => percent(range)[1]));
  expect(Math.max(...ends)).toBe(100);
});
