import { archetypeOfCode, switchToArchetypeCodename } from './typeCodes';

test('style types keep their letters for women and men', () => {
  const codes = [37, 38, 39, 45, 51, 52, 55, 60, 61].map(switchToArchetypeCodename);
  expect(codes).toEqual(['', 'G', 'P', 'PT', 'CA', 'P', 'PT', 'CA', '']);
});

test.each([
  ['G', 38, undefined],
  ['A', 41, 54],
  ['CA', 51, 60],
  ['', undefined, undefined],
])('"%s" is type %s of women, %s of men', (code, womens, mens) => {
  expect([archetypeOfCode(code, 'FEMALE'), archetypeOfCode(code, 'MALE')]).toEqual([womens, mens]);
});
