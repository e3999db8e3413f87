import * as Notifications from 'expo-notifications';
import { whenUserChanges } from '@/state/sharedState';
import { isAndroid } from './platform';

export type Reminder = {
  at: Date;
  title: string;
  text: string;
  /** The name of this kind of reminder in Android's settings. */
  channel: string;
  /** The app link that opens when the reminder is pressed. */
  deeplink: string;
};

const channelId = 'wardrobe-challenge-daily';

/** Shows reminders even while the app is open, but no push messages. */
Notifications.setNotificationHandler({
  async handleNotification({ request: { trigger } }) {
    const isOurs = !(trigger && 'type' in trigger && trigger.type === 'push');
    return { shouldShowBanner: isOurs, shouldShowList: isOurs, shouldPlaySound: isOurs, shouldSetBadge: isOurs };
  },
});

/** Has the phone show a notification later, whether or not the app is running then. */
export async function scheduleReminder({ at, title, text, channel, deeplink }: Reminder): Promise<void> {
  if (isAndroid) {
    const { DEFAULT: importance } = Notifications.AndroidImportance;
    await Notifications.setNotificationChannelAsync(channelId, { name: channel, importance });
  }
  await Notifications.scheduleNotificationAsync({
    content: { title, body: text, sound: true, data: { deeplink } },
    trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date: at, channelId },
  });
}

/** Removes all notifications of the app, those that show and those still to come. */
export async function cancelNotifications(): Promise<void> {
  await Notifications.dismissAllNotificationsAsync();
  await Notifications.cancelAllScheduledNotificationsAsync();
}

// reminders of one user must not reach the next
whenUserChanges(() => void cancelNotifications().catch(() => {}));
