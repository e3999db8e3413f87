import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { RetryableImage } from '@/ui/RetryableImage';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  item: UserClothingItem;
  style?: StyleProp<ViewStyle>;
  /** Shown on top of the picture. */
  children?: ReactNode;
}

/** The garment as it was cut out of the user's photo. */
export function PhotographedGarment({ item, style, children }: Props) {
  const styles = useStyles(frameStyles);
  const uri = item.slices_info[0]?.url;
  return (
    <View style={[styles.frame, style]}>
      {uri && <RetryableImage source={{ uri }} contentFit="contain" style={styles.picture} />}
      <View style={styles.veil} />
      {children}
    </View>
  );
}

const frameStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: { borderRadius: borderRadius.large, overflow: 'hidden', backgroundColor: colors.white },
    picture: { flex: 1 },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.black}0D`, pointerEvents: 'none' },
  });
