import { shortLocaleName } from '@/i18n/locale';
import { strings } from '@/i18n/strings';
import { createStorage } from '@/state/keyValue';

const hour = 3_600_000;

/** Now, as the text in which time marks are stored; `new Date(text)` reads it back. */
export const getToday = () => new Date().toString();

/** Now in UTC, as "07:05:09, 03.02.2026". */
export function getTodayUTC(): string {
  const [date, time] = new Date().toISOString().split('T');
  return `${time.slice(0, 8)}, ${date.split('-').reverse().join('.')}`;
}

/** Whether a stored time lies more than so many hours from now. No for one that can't be read. */
export const checkHasHoursPassed = (time: string | number, hours = 4) =>
  Math.abs(Date.now() - new Date(time).getTime()) > hours * hour;

/** The same for a time of the backend, in Unix seconds. */
export const checkHasDaysPassed = (seconds: number | null | undefined, days: number) =>
  seconds ? checkHasHoursPassed(seconds * 1000, days * 24) : false;

/** Whether a time falls on the current day where the user is. No for one that is missing or can't be read. */
export const checkIsToday = (time: string | number | null | undefined) =>
  Boolean(time) && new Date(time as string | number).toDateString() === new Date().toDateString();

/** The same for a time mark that `getToday` made. */
export const checkIsTheSameDay = (text: string | null | undefined) => checkIsToday(text);

/** "Today", "Yesterday" or, for other days, as "Monday, 03 February". */
export function createdAtFormatShort(ms: number): string {
  const date = new Date(ms);
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  if (checkIsToday(ms)) return strings.today;
  if (date.toDateString() === yesterday.toDateString()) return strings.yesterday;
  const part = (options: Intl.DateTimeFormatOptions) => date.toLocaleDateString(shortLocaleName, options);
  return `${part({ weekday: 'long' })}, ${String(date.getDate()).padStart(2, '0')} ${part({ month: 'long' })}`;
}

/** Runs `cb` unless it has run in this installation under the same key. Never fails. */
export async function invokeOnce({ key, cb }: { key: string; cb: () => void }) {
  const mark = createStorage(`InvokedOnce/${key}`);
  try {
    if (await mark.getItem()) return;
    void mark.setItem('true');
    cb();
  } catch {
    // a mark that can't be read counts as set
  }
}
