import { deviceLocale } from '@/device/locale';
import {
  convertCMToInch,
  convertFTAndInchToCM,
  poundsKgConvert,
  revealCm,
  revealMeasurementLocalizedString,
} from './units';

test.each([
  [178, 70, '5.10'],
  ['160', 63, '5.3'],
  [183, 72, '6.0'],
  [0, 0, '0.0'],
  ['x', NaN, 'NaN.NaN'],
])('%s cm are %s inches, %s', (CMValue, onlyInches, ftAndInchForServer) => {
  expect(convertCMToInch({ CMValue })).toMatchObject({ onlyInches, ftAndInchForServer });
});

test('feet and inches keep their fraction of a centimetre', () => {
  expect(convertFTAndInchToCM({ ft: 5, inch: 10 })).toBeCloseTo(177.8);
});

test.each([
  [70, 'lb', 154],
  [154, 'kg', 70],
  [0, 'lb', 0],
  [undefined, 'kg', undefined],
] as const)('a weight of %s in %s is %s', (weight, unit, converted) => {
  expect(poundsKgConvert(weight, unit)).toBe(converted);
});

describe.each([
  { metric: true, isFeetAllowed: true, typed: { '175.6': 175, '175': 175 }, shown: { 170.6: '170', 0: '' } },
  { metric: false, isFeetAllowed: false, typed: { '68': 172.72, '5.7': 14.478 }, shown: { 170: '66', 0: '' } },
  {
    metric: false,
    isFeetAllowed: true,
    typed: { '5.7': 170.18, '6.0': 182.88, '68': 172.72 },
    shown: { 170: '5.7', 182: '6.0', 183: '6.0', 0: '' },
  },
])('metric: $metric, feet: $isFeetAllowed', ({ metric, isFeetAllowed, typed, shown }) => {
  beforeEach(() => Object.assign(deviceLocale, { metric }));

  test.each(Object.entries(typed))('the typed %s is %s cm', (text, cm) => {
    expect(revealCm(text, isFeetAllowed)).toBeCloseTo(cm);
  });
  test.each(Object.entries(shown))('%s cm read "%s"', (cm, text) => {
    expect(revealMeasurementLocalizedString(Number(cm), isFeetAllowed)).toBe(text);
  });
});
