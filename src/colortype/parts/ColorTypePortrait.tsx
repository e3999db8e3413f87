import { colorTypePictures } from 'assets/images/colorTypePictures';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { Image } from '@/ui/Image';
import { briefPalette } from '../colorTypes';
import { useColorType } from '../palettes';

/** A face in the colors of the user's color type, above a strip of these colors. */
export function ColorTypePortrait({ style }: { style?: StyleProp<ViewStyle> }) {
  const { color_type_id, gender } = useAccountContext();
  const palette = briefPalette(useColorType());
  const picture = colorTypePictures[gender][color_type_id ?? 0];
  if (!picture) return null;
  return (
    <View aria-hidden style={style}>
      <Image source={picture} contentPosition="top" style={styles.face} />
      <View style={styles.band}>
        {palette.map((color, i) => (
          <View key={i} style={[styles.color, { backgroundColor: color }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  face: { width: '100%', aspectRatio: 1.36 }, // from the hair to below the chin
  // a gap, because one of the colors may be the same as the picture's background
  band: { flexDirection: 'row', height: 12, marginTop: 2 },
  color: { flex: 1 },
});
