import { StyleSheet, View } from 'react-native';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Colors in a frame, given as "#RRGGBB". */
export function HorizontalPalette({ palette }: { palette: string[] }) {
  const styles = useStyles(frameStyles);
  return (
    <View style={styles.frame}>
      {palette.map((color, i) => (
        <View key={i} style={[styles.tile, { backgroundColor: color }]} />
      ))}
    </View>
  );
}

const frameStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: {
      flexDirection: 'row',
      paddingVertical: spacing.ultraSmall - 2,
      paddingHorizontal: 1,
      borderWidth: 1,
      borderColor: colors.gray2,
      borderRadius: borderRadius.extraSmall,
    },
    tile: { width: 26, height: 26, marginHorizontal: 1, borderRadius: borderRadius.extraSmall },
  });
