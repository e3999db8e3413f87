import { createStorage } from '@/state/keyValue';

import { KivAnalytics } from './KivAnalytics';

const underWay = new Set<string>();

/** Returns a function that sends the event, unless it was already sent for this user: signing out clears the marks. */
export function useSendEventOnce({ event }: { event: string }) {
  return () => sendOnce(event);
}

async function sendOnce(event: string) {
  if (underWay.has(event)) return;
  underWay.add(event);
  const marker = createStorage(`AnalyticsEvent/${event}`);
  try {
    if ((await marker.getItem()) != null) return;
    KivAnalytics.sendEvent(event);
    await marker.setItem('true');
  } catch {
    // a mark that can't be read: better not sent than sent twice; one that can't be written: the event may be sent
    // again
  } finally {
    underWay.delete(event);
  }
}
