import { heightInCm } from './retakeFields';

test.each([
  ['178', 178],
  ['5.10', 177], // not 5.1 feet
  ['5.1', 154],
  ['5.11', 180],
  ['5.', 152],
  ['0', undefined],
  ['0.0', undefined],
  ['', undefined],
])('a height of "%s" is %s cm', (text, cm) => expect(heightInCm(text)).toBe(cm));
