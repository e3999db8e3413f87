import * as Notifications from 'expo-notifications';
import { whenUserChanges } from '@/state/sharedState';
import { isAndroid } from './platform';

export type Reminder = {
  at: Date;
  title: string;
  text: string;
  /** Under this name Android's settings list such reminders. */
  channel: string;
  /** Where a press leads. */
  deeplink: string;
};

const channelId = 'wardrobe-challenge-daily';

/** Reminders show over the open app, too; messages from outside don't. */
Notifications.setNotificationHandler({
  async handleNotification({ request: { trigger } }) {
    const isOurs = !(trigger && 'type' in trigger && trigger.type === 'push');
    return { shouldShowBanner: isOurs, shouldShowList: isOurs, shouldPlaySound: isOurs, shouldSetBadge: isOurs };
  },
});

/** Has the phone show a notification later, whether the app runs then or not. */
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

/** Takes back all notifications of the app, those that show and those still to come. */
export async function cancelNotifications(): Promise<void> {
  await Notifications.dismissAllNotificationsAsync();
  await Notifications.cancelAllScheduledNotificationsAsync();
}

// nobody is reminded of what another user had planned
whenUserChanges(() => void cancelNotifications().catch(() => {}));
