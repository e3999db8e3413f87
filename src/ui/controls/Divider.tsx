import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

/** A hair line over the full width. */
export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(dividerStyles);
  return (
    <View style={[styles.box, style]}>
      <View style={styles.line} />
    </View>
  );
}

const dividerStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { width: '100%' },
    line: { width: '100%', borderTopWidth: 1, borderColor: colors.gray2, opacity: 0.1 },
  });
