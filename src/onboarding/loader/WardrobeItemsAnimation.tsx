import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/ui/Image';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const clothes = [
  require('../../../assets/images/onboarding/loader/jacket.png'),
  require('../../../assets/images/onboarding/loader/shoes.png'),
  require('../../../assets/images/onboarding/loader/bag.png'),
  require('../../../assets/images/onboarding/loader/skirt.png'),
  require('../../../assets/images/onboarding/loader/pants.png'),
];

const { width } = getScreenSize();

interface Props {
  opacity: Animated.Value;
  /** From 0 (beyond the right edge) to 1 (as far left as the row goes). */
  way: Animated.Value;
}

/** A row of clothes that moves across the screen. */
export function WardrobeItemsAnimation({ opacity, way }: Props) {
  const styles = useStyles(rowStyles);
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [width + 10, -width / 1.28] });
  return (
    <Animated.View style={[styles.row, { opacity, transform: [{ translateX }] }]} aria-hidden>
      {clothes.map((picture, i) => (
        <View key={i} style={styles.tile}>
          <Image source={picture} alt="" contentFit="contain" loading="eager" style={styles.picture} />
        </View>
      ))}
    </Animated.View>
  );
}

const rowStyles = ({ colors, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    row: { position: 'absolute', left: 0, bottom: '2%', flexDirection: 'row', gap: spacing.small },
    tile: {
      ...elevation[2],
      width: width * 0.33,
      height: width * 0.4,
      padding: spacing.small,
      borderRadius: borderRadius.large,
      backgroundColor: `${colors.white}D9`,
    },
    picture: { flex: 1 },
  });
