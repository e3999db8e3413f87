import type { ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Image } from './Image';
import { Body } from './Text';

/** What the list of favorites shows while the user has none. */
export function NoFavoriteItems() {
  return (
    <View style={styles.page}>
      <Image source={require('../../assets/images/twoHearts.png')} alt="" style={styles.hearts} />
      <Body style={styles.text}>{strings.favorites_mainTitle}</Body>
    </View>
  );
}

interface WardrobeProps {
  startWithAnotherAnimation?: boolean;
  style?: StyleProp<ImageStyle>;
}

/** An empty wardrobe. */
export function WardrobeAnimatedEmptyList({ style }: WardrobeProps) {
  const picture = require('../../assets/images/wardrobeAnimatedEmptyList/wardrobeEmptyListStep4.png');
  return <Image source={picture} alt="" contentFit="contain" loading="eager" style={[styles.wardrobe, style]} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', marginTop: 131, paddingHorizontal: 24 },
  hearts: { width: 200, height: 170, marginBottom: 32 },
  text: { textAlign: 'center' },
  wardrobe: { width: 320, height: 210 },
});
