import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Look } from '@/api/records';
import { RetryableImage } from '@/ui/RetryableImage';
import { useTheme } from '@/ui/UserThemeProvider';
import { previewOf } from '../lookRecords';

/** The whole picture of an outfit, on light gray until it has loaded. It fills the box around it. */
export function LookPreview({ look, style }: { look: Look; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  const uri = previewOf(look);
  return (
    <View style={[StyleSheet.absoluteFill, style]}>
      {uri ? <RetryableImage source={{ uri }} contentFit="contain" style={StyleSheet.absoluteFill} /> : null}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.semiTransparent }]} />
    </View>
  );
}
