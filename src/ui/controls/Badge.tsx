import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { textSize } from '../typography';
import { useStyles } from '../useStyles';

/** A short word on a colored pill. */
export function Badge({ text, color, style }: { text: string; color?: string; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(badgeStyles);
  return (
    <View style={[styles.pill, { backgroundColor: color }, style]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const badgeStyles = ({ text }: Theme) =>
  StyleSheet.create({
    pill: { borderRadius: 100, paddingVertical: 4, paddingHorizontal: 16 },
    text: {
      ...text.paragraph1.normal,
      ...textSize(14, 20),
      fontWeight: '500',
    },
  });
