import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ColortypeTask } from '@/api/tasksAPI';
import { hasText, strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  pallete: NonNullable<ColortypeTask['ml_color_palette']>;
  /** A tile's width and height. */
  tileSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** The colors of the user's face: two each for lips, eyes, skin and hair. */
export function ColortypePallete({ pallete, tileSize = 34, style }: Props) {
  const styles = useStyles(stripStyles);
  const tile = { width: tileSize, height: tileSize };
  return (
    <View style={[styles.strip, style]}>
      {Object.entries(pallete).map(([part, group]) => {
        const [first, second] = (group?.base ?? []).filter(Boolean);
        const key = part.toLowerCase();
        return (
          <View key={part} style={styles.part}>
            <View style={styles.pair}>
              <View style={[styles.tile, tile, { backgroundColor: first }]} />
              <View style={[styles.tile, tile, { backgroundColor: second }]} />
            </View>
            <Text style={styles.label}>{hasText(key) ? strings[key] : part}</Text>
          </View>
        );
      })}
    </View>
  );
}

const stripStyles = ({ colors, text, borderRadius }: Theme) =>
  StyleSheet.create({
    strip: {
      maxWidth: '100%',
      flexDirection: 'row',
      justifyContent: 'center',
      columnGap: 10,
      backgroundColor: colors.background,
    },
    part: { flexShrink: 1 },
    pair: {
      flexDirection: 'row',
      columnGap: 2,
      padding: 2,
      borderWidth: 1,
      borderColor: colors.gray2,
      borderRadius: borderRadius.extraSmall,
    },
    tile: { flexShrink: 1, borderRadius: borderRadius.extraSmall },
    label: { ...text.paragraph2.normal, color: colors.gray2, textAlign: 'center' },
  });
