import { StyleSheet, View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { Image } from '@/ui/Image';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { lifted } from '../parts/lifted';
import { ChosenGarment } from './ChosenGarment';

/** Shows the garment on its way into the closet. It has been saved there already. */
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
        <ChosenGarment garment={garment} />
      </View>
    </View>
  );
}

const SHOT_IMAGE_SIZE = getScreenSize().width / 1.65;

const slideStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    scene: { flexShrink: 1, height: 360, alignItems: 'center', justifyContent: 'center' },
    card: {
      ...lifted,
      height: SHOT_IMAGE_SIZE,
      padding: spacing.extraSmall,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
      transform: [{ rotate: '-7deg' }],
    },
  });
