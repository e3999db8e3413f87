import { rememberUser } from '@/api/credentials';
import { cancelNotifications, scheduleReminder } from '@/device/reminders';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { ChallengeStat } from '../wardrobeChallenge';

/**
 * The reminders' times: one for each day left after today, from tomorrow on, a minute after the time that the user
 * chose.
 */
export function reminderTimes({ stat_settings, day_list }: ChallengeStat, today = new Date()): Date[] {
  const { hour, minute } = stat_settings.notification_time;
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  const count = Math.max(0, stat_settings.day_count - day_list.length - 1);
  return Array.from({ length: count }, (_, n) => new Date(year, month, day + 1 + n, hour, minute + 1));
}

let work = Promise.resolve();

/** Replaces all reminders by those for `stat`. Calls run one after the other: two at once would remind twice. */
export function setReminders(stat: ChallengeStat): Promise<void> {
  const isSameUser = rememberUser();
  work = work.then(async () => {
    if (!isSameUser()) return;
    try {
      await cancelNotifications();
      for (const at of reminderTimes(stat)) if (isSameUser()) await schedule(at);
      if (!isSameUser()) await cancelNotifications(); // the user left while one was being scheduled
    } catch (error) {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeNotificationFailed, { errorMessage: String(error) });
    }
  });
  return work;
}

async function schedule(at: Date) {
  const { challengePushTitle: title, challengePushText: text, closetChallenge_header: channel } = strings;
  await scheduleReminder({ at, title, text, channel, deeplink: '/wardrobe-challenge-photo' });
  KivAnalytics.sendEvent(AnalyticsEventsEnum.challengeNotificationSent, { text });
}
