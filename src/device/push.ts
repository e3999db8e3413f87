import * as Notifications from 'expo-notifications';
import { parseStored } from '@/state/keyValue';
import { askOutside } from './outside';
import { isIOS } from './platform';
import './reminders'; // from the start on: they end with their user

export type PushMessage = { data?: Record<string, unknown>; deeplink?: string };

/**
 * Returns what a notification carries. iPhones keep a push message's fields apart from those of the app's own
 * notifications; Android delivers every field as text.
 */
function messageOf(response: Notifications.NotificationResponse | null): PushMessage | null {
  if (!response) return null;
  const { content, trigger } = response.notification.request;
  const pushed = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const fields: Record<string, unknown> = { ...pushed, ...content.data };
  const { data } = fields;
  return { ...fields, data: typeof data === 'string' ? (parseStored<object>(data) ?? undefined) : data } as PushMessage;
}

/**
 * Resolves to the push service's own token, which backends write to. An Android phone has it already. An iPhone has
 * Apple's, for which the service gives one in exchange.
 */
async function tokenOf({ data }: Notifications.DevicePushToken): Promise<string> {
  if (!isIOS) return String(data);
  const answer = await askOutside<{ token?: string } | null>('push_token', { apple_token: data });
  return answer?.token ?? '';
}

/** Resolves to the device's push token, or to "" if there is none (no permission, no service). */
export const pushToken = (): Promise<string> =>
  Notifications.getDevicePushTokenAsync()
    .then(tokenOf)
    .catch(() => '');

export function onPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener((fresh) => {
    tokenOf(fresh).then(
      (token) => token && listener(token),
      () => {}, // the next start asks again
    );
  });
  return () => subscription.remove();
}

/**
 * Resolves to the notification that started the app when the user pressed it. The phone remembers the last one until
 * it is cleared, so it is cleared here: each is followed only once.
 */
export async function initialNotification(): Promise<PushMessage | null> {
  const response = Notifications.getLastNotificationResponse();
  Notifications.clearLastNotificationResponse();
  return messageOf(response);
}

export function onNotificationOpen(listener: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    Notifications.clearLastNotificationResponse();
    const message = messageOf(response);
    if (message) listener(message);
  });
  return () => subscription.remove();
}

export const clearBadge = (): void => void Notifications.setBadgeCountAsync(0).catch(() => false);
