import { sharedState } from '@/state/sharedState';

export type InAppNotification = {
  /** "ALERT" for errors; chooses the color. */
  title?: string;
  message: string;
  additionalProps?: { type?: string };
};
type ShownBanner = { id: number; notification: InAppNotification; isOpen: boolean };

export const banners = sharedState<readonly ShownBanner[]>([]);
let count = 0;

/** Shows a banner at the top of the app for a while, in place of an older one. Returns a function that hides it. */
export function showNotification(notification: InAppNotification): () => void {
  const id = ++count;
  banners.set((all) => {
    const latest = all.at(-1);
    // the same message again only extends the time: one broken connection makes many requests fail
    if (latest?.isOpen && latest.notification.message === notification.message)
      return all.with(-1, { ...latest, notification });
    return [...all.map(closed), { id, notification, isOpen: true }];
  });
  return () => banners.set((all) => all.map((one) => (one.notification === notification ? closed(one) : one)));
}

export const closeBanner = (id: number) =>
  banners.set((all) => all.map((banner) => (banner.id === id ? closed(banner) : banner)));
export const dropBanner = (id: number) => banners.set((all) => all.filter((banner) => banner.id !== id));

const closed = (banner: ShownBanner) => ({ ...banner, isOpen: false });
