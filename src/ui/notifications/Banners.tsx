import { StyleSheet, View } from 'react-native';
import { useShared } from '@/state/sharedState';
import { banners, closed } from '../NotificationHost';
import { TopWindow } from '../TopWindow';
import { Banner } from './Banner';

const close = (id: number) => banners.set((all) => all.map((banner) => (banner.id === id ? closed(banner) : banner)));
const remove = (id: number) => banners.set((all) => all.filter((banner) => banner.id !== id));

export function Banners() {
  const shown = useShared(banners);
  return (
    <TopWindow isEmpty={shown.length === 0}>
      <View style={styles.host}>
        {shown.map(({ id, notification, isOpen }) => (
          <Banner
            key={id}
            notification={notification}
            isOpen={isOpen}
            onClose={() => close(id)}
            onGone={() => remove(id)}
          />
        ))}
      </View>
    </TopWindow>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0, height: 100, pointerEvents: 'box-none' },
});
