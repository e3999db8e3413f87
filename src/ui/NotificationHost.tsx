import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenUserChanges } from '@/state/sharedState';
import { afterStart, latePart } from './latePart';

const Banner = afterStart(latePart(async () => (await import('./notifications/Banner')).Banner));

export type InAppNotification = {
  /** "ALERT" for errors; chooses the color. */
  title?: string;
  message: string;
  additionalProps?: { type?: string };
};
type ShownBanner = { id: number; notification: InAppNotification; isOpen: boolean };

const NotificationContext = createContext({
  showNotification: (() => {}) as (notification: InAppNotification) => void,
});

/** Shows a banner at the top of the app for a while. A newer one takes its place. */
export const useNotification = () => useContext(NotificationContext);

export function NotificationHost({ children }: { children: ReactNode }) {
  const [banners, setBanners] = useState<ShownBanner[]>([]);
  const count = useRef(0);
  useEffect(() => whenUserChanges(() => setBanners([])), []);

  const showNotification = (notification: InAppNotification) => {
    const id = ++count.current;
    setBanners((all) => {
      const latest = all.at(-1);
      // the same message again only stays longer: one broken connection fails many requests
      if (latest?.isOpen && latest.notification.message === notification.message)
        return all.with(-1, { ...latest, notification });
      return [...all.map(closed), { id, notification, isOpen: true }];
    });
  };
  const close = (id: number) => setBanners((all) => all.map((banner) => (banner.id === id ? closed(banner) : banner)));
  const remove = (id: number) => setBanners((all) => all.filter((banner) => banner.id !== id));

  return (
    <NotificationContext value={{ showNotification }}>
      {children}
      <View style={styles.host}>
        {banners.map(({ id, notification, isOpen }) => (
          <Banner
            key={id}
            notification={notification}
            isOpen={isOpen}
            onClose={() => close(id)}
            onGone={() => remove(id)}
          />
        ))}
      </View>
    </NotificationContext>
  );
}

const closed = (banner: ShownBanner) => ({ ...banner, isOpen: false });

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0, height: 100, pointerEvents: 'box-none' },
});
