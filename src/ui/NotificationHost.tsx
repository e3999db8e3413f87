import type { ReactNode } from 'react';
import { sharedState } from '@/state/sharedState';
import { useIsUncovered } from './inFront';
import { afterStart, latePart } from './latePart';

const Banners = afterStart(latePart(async () => (await import('./notifications/Banners')).Banners));

export type InAppNotification = {
  /** "ALERT" for errors; chooses the color. */
  title?: string;
  message: string;
  additionalProps?: { type?: string };
};
type ShownBanner = { id: number; notification: InAppNotification; isOpen: boolean };

export const banners = sharedState<readonly ShownBanner[]>([]);
let count = 0;

/** Shows a banner at the top of the app for a while. A newer one takes its place. */
function showNotification(notification: InAppNotification) {
  const id = ++count;
  banners.set((all) => {
    const latest = all.at(-1);
    // the same message again only stays longer: one broken connection fails many requests
    if (latest?.isOpen && latest.notification.message === notification.message)
      return all.with(-1, { ...latest, notification });
    return [...all.map(closed), { id, notification, isOpen: true }];
  });
}

export const closed = (banner: ShownBanner) => ({ ...banner, isOpen: false });

const operations = { showNotification };
export const useNotification = () => operations;

/** Draws the banners over its children, unless a sheet does. */
export function NotificationHost({ children }: { children: ReactNode }) {
  const isUncovered = useIsUncovered();
  return (
    <>
      {children}
      {isUncovered && <Banners />}
    </>
  );
}
