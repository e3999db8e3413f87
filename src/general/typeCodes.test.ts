import { switchToArchetypeCodename } from './typeCodes';

test('style types keep their letters for women and men', () => {
  const codes = [37, 38, 39, 45, 51, 52, 55, 60, 61].map(switchToArchetypeCodename);
  expect(codes).toEqual(['', 'G', 'P', 'PT', 'CA', 'P', 'PT', 'CA', '']);
});
