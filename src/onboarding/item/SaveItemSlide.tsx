import { StyleSheet, View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { Image } from '@/ui/Image';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { getImageForOnboarding } from './MatchSlide';

/** The garment on its way into the closet, where it has been put already. */
export function SaveItemSlide({ garment }: { garment: UserClothingItem }) {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.scene}>
      <Image
        source={require('../../../assets/images/wardrobeAnimatedEmptyList/wardrobeEmptyListStep1.png')}
        alt=""
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.card}>
        <RetryableImage
          source={{ uri: getImageForOnboarding(garment) }}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.veil} />
      </View>
    </View>
  );
}

const SHOT_IMAGE_SIZE = getScreenSize().width / 1.65;

const slideStyles = ({ colors, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    scene: { flexShrink: 1, height: 360, alignItems: 'center', justifyContent: 'center' },
    card: {
      ...elevation[4],
      width: SHOT_IMAGE_SIZE,
      height: SHOT_IMAGE_SIZE,
      overflow: 'hidden',
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
      transform: [{ rotate: '-7deg' }],
    },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.06, pointerEvents: 'none' },
  });
