import { deviceLocale } from '@/device/locale';
import { isValid, lengthOf, shownLength } from './lengths';

afterEach(() => void (deviceLocale.metric = false));

test.each<[metric: boolean, ...Parameters<typeof lengthOf>, saved: number | null, canGoOn: boolean]>([
  [true, 'height', undefined, undefined, null, false],
  [true, 'height', undefined, 170, 170, true],
  [true, 'height', '59', 170, 59, false],
  [true, 'height', '60', undefined, 60, true],
  [true, 'height', '260', undefined, 260, true],
  [true, 'height', '261', undefined, 261, false],
  [true, 'waist', undefined, 90, 90, true],
  [true, 'waist', '', 90, null, true],
  [false, 'height', undefined, 170, 170, true],
  [false, 'height', '1.11', undefined, 58, false],
  [false, 'height', '2.', undefined, 60, true],
  [false, 'height', '8.6', undefined, 259, true],
  [false, 'height', '8.7', undefined, 261, false],
  [false, 'waist', undefined, undefined, null, false],
  [false, 'waist', undefined, 90, 88, true],
  [false, 'waist', '.35', undefined, 88, true],
  [false, 'waist', '.', 90, null, true],
])(
  'metric %j: %s typed as %j over %j saves %j; the user may go on: %j',
  (metric, key, typed, stored, saved, goesOn) => {
    deviceLocale.metric = metric;
    expect(lengthOf(key, typed, stored)).toBe(saved);
    expect(isValid(key, typed, stored)).toBe(goesOn);
  },
);

test('a length reads in the unit of the device', () => {
  expect([shownLength(170), shownLength(0), shownLength(undefined)]).toEqual(['67', '', '']);
  deviceLocale.metric = true;
  expect(shownLength(170)).toBe('170');
});
