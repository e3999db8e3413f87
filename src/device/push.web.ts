/**
 * The browser has no push messages. Its token is a fixed text, and a "pushopen" event of the window acts as a pressed
 * message.
 */
export type PushMessage = { data?: Record<string, unknown>; deeplink?: string };

export const pushToken = async (): Promise<string> => 'browser';
export const onPushToken =
  (_listener: (token: string) => void): (() => void) =>
  () => {};
export const initialNotification = async (): Promise<PushMessage | null> => null;

export function onNotificationOpen(listener: (message: PushMessage) => void): () => void {
  const hear = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  window.addEventListener('pushopen', hear);
  return () => window.removeEventListener('pushopen', hear);
}

export const clearBadge = () => {};
