import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFade } from '../motion/useFade';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';
import { Checkmark } from './Checkmark';

interface Props {
  /** Round marks are for lists in which one option can be chosen, square ones for several. */
  type?: 'round' | 'round-checkmark' | 'square';
  value?: boolean;
  /** The mark's color while it is set; the accent color unless given. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows whether its row or tile is chosen. The row takes the presses, and tells screen readers. */
export function RoundSquareCheckbox({ type = 'round', value = false, color, style }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(markStyles);
  const shown = useFade(value);
  const ink = color ?? colors.primaryWomen;
  const shape = type === 'square' ? styles.square : styles.circle;
  const pop = {
    opacity: shown,
    transform: [{ scale: shown.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] }) }],
  };
  return (
    <View style={[styles.outline, shape, value && { borderColor: ink }, style]}>
      <Animated.View style={[styles.fill, shape, { backgroundColor: ink }, pop]}>
        {type === 'round' ? <View style={styles.dot} /> : <Checkmark color={colors.white} strokeWidth={2.4} />}
      </Animated.View>
    </View>
  );
}

const markStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    outline: {
      width: 22,
      height: 22,
      flexShrink: 0,
      borderWidth: 1,
      borderColor: colors.gray4,
      backgroundColor: colors.white,
    },
    circle: { borderRadius: 11 },
    square: { borderRadius: 6 },
    fill: {
      position: 'absolute',
      top: -1,
      left: -1,
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
    },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
  });
