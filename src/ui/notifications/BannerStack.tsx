import { StyleSheet, View } from 'react-native';
import { useShared } from '@/state/sharedState';
import { afterStart, latePart } from '../latePart';
import { TopWindow } from '../TopWindow';
import { banners, closeBanner, dropBanner } from './banners';

const Banner = afterStart(latePart(async () => (await import('./Banner')).Banner));

export function BannerStack() {
  const all = useShared(banners);
  return (
    <TopWindow isEmpty={all.length === 0}>
      <View style={styles.host}>
        {all.map(({ id, notification, isOpen }) => (
          <Banner
            key={id}
            notification={notification}
            isOpen={isOpen}
            onClose={() => closeBanner(id)}
            onGone={() => dropBanner(id)}
          />
        ))}
      </View>
    </TopWindow>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0, height: 100, pointerEvents: 'box-none' },
});
