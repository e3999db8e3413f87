import { createStorage } from '@/state/keyValue';

const hour = 3_600_000;

/** Returns the current time in the form in which the app stores times. `new Date(text)` reads it. */
export const getToday = () => new Date().toString();

/** Returns the current time in UTC, as "07:05:09, 03.02.2026". */
export function getTodayUTC(): string {
  const [date, time] = new Date().toISOString().split('T');
  return `${time.slice(0, 8)}, ${date.split('-').reverse().join('.')}`;
}

/** Whether a stored time is more than `hours` hours away from now. False if it can't be read. */
export const checkHasHoursPassed = (time: string | number, hours = 4) =>
  Math.abs(Date.now() - new Date(time).getTime()) > hours * hour;

/** The same in days, for a time from the backend in Unix seconds. */
export const checkHasDaysPassed = (seconds: number | null | undefined, days: number) =>
  seconds ? checkHasHoursPassed(seconds * 1000, days * 24) : false;

/** Whether a time is today, in the user's time zone. False if it is missing or can't be read. */
export const checkIsToday = (time: string | number | null | undefined) =>
  Boolean(time) && new Date(time as string | number).toDateString() === new Date().toDateString();

/** The same for a time that `getToday` returned. */
export const checkIsTheSameDay = (text: string | null | undefined) => checkIsToday(text);

/**
 * Runs `cb` unless it has already run under the same key for this user: signing out clears the marks. Never rejects.
 */
export async function invokeOnce({ key, cb }: { key: string; cb: () => void }) {
  const mark = createStorage(`InvokedOnce/${key}`);
  try {
    if (await mark.getItem()) return;
    void mark.setItem('true');
    cb();
  } catch {
    // if the mark can't be read, `cb` counts as having run
  }
}
