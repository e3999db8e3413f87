import { shortLocaleName } from '@/i18n/locale';
import { strings } from '@/i18n/strings';
import { checkIsToday } from './time';

/** Returns "Today", "Yesterday" or, for other days, a date such as "Monday, 03 February". */
export function createdAtFormatShort(ms: number): string {
  const date = new Date(ms);
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  if (checkIsToday(ms)) return strings.today;
  if (date.toDateString() === yesterday.toDateString()) return strings.yesterday;
  const part = (options: Intl.DateTimeFormatOptions) => date.toLocaleDateString(shortLocaleName, options);
  return `${part({ weekday: 'long' })}, ${String(date.getDate()).padStart(2, '0')} ${part({ month: 'long' })}`;
}
