import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { RetryableImage } from '@/ui/RetryableImage';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { item: UserClothingItem; width: number; children?: ReactNode };

/** The upper part of a garment's card: the whole garment on a light background. */
export function GarmentPicture({ item: { slices_info }, width, children }: Props) {
  const styles = useStyles(pictureStyles);
  const uri = (slices_info.find(({ title }) => title === 'middle') ?? slices_info[0])?.url;
  return (
    <View style={[styles.box, { width, height: 1.35 * width }]}>
      {uri ? <RetryableImage source={{ uri }} contentFit="contain" style={styles.whole} /> : null}
      <View style={[styles.whole, styles.veil]} />
      {children}
    </View>
  );
}

const pictureStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    box: { borderRadius: borderRadius.medium, overflow: 'hidden', backgroundColor: colors.white },
    whole: StyleSheet.absoluteFill,
    veil: { backgroundColor: 'rgba(0, 0, 0, 0.05)', pointerEvents: 'none' },
  });
