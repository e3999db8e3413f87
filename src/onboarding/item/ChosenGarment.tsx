import { StyleSheet } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { UserClothingItem } from '@/api/records';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import { borderRadius } from '@/ui/theme';

/** The whole garment, as large as there is room. */
export const ChosenGarment = ({ garment: { slices_info } }: { garment: UserClothingItem }) => (
  <RetryableImage source={{ uri: findSlice(slices_info, getScreenSize().width + 1)?.url }} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { height: '100%', maxWidth: '100%', aspectRatio: 3 / 4, borderRadius: borderRadius.medium },
});
