import { createStorage } from '@/state/keyValue';

import { KivAnalytics } from './KivAnalytics';

const underWay = new Set<string>();

/** Gives an operation that sends the event, unless this install has sent it before. */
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
    // unread marker: better not sent than sent twice; unwritten one: it may go out again
  } finally {
    underWay.delete(event);
  }
}
