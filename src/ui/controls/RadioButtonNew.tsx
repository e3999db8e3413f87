import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { touchSlop } from '../touchSlop';
import { useStyles } from '../useStyles';
import { radio } from './radio';

interface Props {
  isChecked?: boolean;
  /** Acts on every press. */
  onCheckPressed?: () => void;
  /** The disc's color while chosen; the theme's red unless given. */
  color?: string;
  /** Overrides the button's own style: for example, with an outline while it isn't chosen. */
  style?: StyleProp<ViewStyle>;
  /** What is chosen with it, for screen readers. */
  'aria-label'?: string;
}

/** A colored disc with a white dot when chosen, white otherwise. */
export function RadioButtonNew({ isChecked = false, onCheckPressed, color, style, ...label }: Props) {
  const styles = useStyles(buttonStyles);
  return (
    <JitterTouchableOpacity
      {...radio(isChecked, { ...label, onDebouncedPress: onCheckPressed })}
      hitSlop={touchSlop(diameter)}
      style={[styles.disc, isChecked && (color ? { backgroundColor: color } : styles.chosen), style]}
    >
      <View style={styles.dot} />
    </JitterTouchableOpacity>
  );
}

const diameter = 22;

const buttonStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    disc: {
      width: diameter,
      height: diameter,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    chosen: { backgroundColor: colors.Red },
    dot: { width: 8, height: 8, borderRadius: borderRadius.round, backgroundColor: colors.white },
  });
