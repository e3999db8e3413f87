import * as Notifications from 'expo-notifications';

export type PushMessage = { data?: Record<string, unknown>; deeplink?: string };

const messageOf = (response: Notifications.NotificationResponse | null): PushMessage | null =>
  response && ((response.notification.request.content.data ?? {}) as PushMessage);

/** The device's push token; "" while the phone gives none (no permission, no service). */
export const pushToken = (): Promise<string> =>
  Notifications.getDevicePushTokenAsync().then(
    (token) => String(token.data),
    () => '',
  );

export function onPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener((token) => listener(String(token.data)));
  return () => subscription.remove();
}

/** The notification whose press started the app: told once, so that a restart doesn't follow it again. */
export async function initialNotification(): Promise<PushMessage | null> {
  const response = Notifications.getLastNotificationResponse();
  Notifications.clearLastNotificationResponse();
  return messageOf(response);
}

export function onNotificationOpen(listener: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    const message = messageOf(response);
    if (message) listener(message);
  });
  return () => subscription.remove();
}

export const clearBadge = (): void => void Notifications.setBadgeCountAsync(0).catch(() => false);
