import type { NotificationResponse } from 'expo-notifications';

type Listener = (response: NotificationResponse) => void;
const listeners = new Set<Listener>();
let last: NotificationResponse | null = null;

/** The user presses a notification. It stays the last one until the app clears it, even if handled. */
export function pressNotification(request: object) {
  last = { notification: { request } } as unknown as NotificationResponse;
  for (const hear of listeners) hear(last);
}
export const getLastNotificationResponse = () => last;
export const clearLastNotificationResponse = () => void (last = null);
export function addNotificationResponseReceivedListener(listener: Listener) {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
}

// there is no push service, and the user hasn't been asked yet
export const getDevicePushTokenAsync = jest.fn(async () => Promise.reject(new Error('No service')));
export const addPushTokenListener = () => ({ remove() {} });
export const getPermissionsAsync = async () => ({ granted: false, canAskAgain: true });
export const requestPermissionsAsync = getPermissionsAsync;

export const setNotificationHandler = () => {};
export const setBadgeCountAsync = async () => true;
export const dismissAllNotificationsAsync = async () => {};
export const cancelAllScheduledNotificationsAsync = async () => {};
