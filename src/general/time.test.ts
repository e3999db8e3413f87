import AsyncStorage from '@react-native-async-storage/async-storage';

import { createdAtFormatShort } from './dayName';
import {
  checkHasDaysPassed,
  checkHasHoursPassed,
  checkIsTheSameDay,
  checkIsToday,
  getToday,
  getTodayUTC,
  invokeOnce,
} from './time';

const minute = 60_000;
const now = new Date(2026, 1, 3, 0, 10).getTime(); // ten past midnight where the user is

beforeEach(() => jest.useFakeTimers({ now }));

test('a time mark reads back to the second', () => {
  expect(new Date(getToday()).getTime()).toBe(now);
  jest.setSystemTime(Date.UTC(2026, 1, 3, 7, 5, 9));
  expect(getTodayUTC()).toBe('07:05:09, 03.02.2026');
});

test.each([
  ['exactly the time ago', now - 240 * minute, false],
  ['longer ago', now - 241 * minute, true],
  ['in the future', now + 241 * minute, true],
  ['unreadable', 'soon', false],
])('hours passed: %s', (_, time, passed) => {
  expect(checkHasHoursPassed(time)).toBe(passed);
});

test('days are counted from Unix seconds', () => {
  const threeDaysAgo = now / 1000 - 72 * 3600;
  expect([2, 3, 4].map((days) => checkHasDaysPassed(threeDaysAgo, days))).toEqual([true, false, false]);
  expect(checkHasDaysPassed(undefined, 0)).toBe(false);
});

test.each([
  [0, true, 'Today'],
  [-10, true, 'Today'],
  [-11, false, 'Yesterday'],
  [-24 * 60 - 11, false, 'Sunday, 01 February'],
])('%s minutes from ten past midnight', (minutes, isToday, label) => {
  const time = now + minutes * minute;
  expect([checkIsToday(time), checkIsTheSameDay(new Date(time).toString())]).toEqual([isToday, isToday]);
  expect(createdAtFormatShort(time)).toBe(label);
});

test.each([undefined, null, '', 'soon'])('%p is no day', (text) => expect(checkIsTheSameDay(text)).toBe(false));

test('something runs only once, and not at all if the mark can not be read', async () => {
  const cb = jest.fn();
  await invokeOnce({ key: 'shown', cb });
  await invokeOnce({ key: 'shown', cb });
  await invokeOnce({ key: 'other', cb });
  expect(cb).toHaveBeenCalledTimes(2);

  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('unreadable'));
  await invokeOnce({ key: 'third', cb });
  expect(cb).toHaveBeenCalledTimes(2);

  await AsyncStorage.clear();
  await invokeOnce({ key: 'shown', cb });
  expect(cb).toHaveBeenCalledTimes(3);
});
