import { StyleSheet, View } from 'react-native';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { touchSlop } from '../touchSlop';
import { useStyles } from '../useStyles';
import { radio } from './radio';

interface Props {
  value?: boolean;
  onCheckPressed?: () => void;
  /** What is chosen with it, for screen readers. */
  'aria-label'?: string;
}

/** One of several, of which one is chosen. */
export function RedRadioButton({ value = false, onCheckPressed, ...label }: Props) {
  const styles = useStyles(buttonStyles);
  return (
    <JitterTouchableOpacity
      {...radio(value, { ...label, onPress: onCheckPressed })}
      hitSlop={touchSlop(diameter)}
      style={[styles.circle, value && styles.chosen]}
    >
      {value && <View style={styles.disc} />}
    </JitterTouchableOpacity>
  );
}

const diameter = 20;

const buttonStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    circle: {
      width: diameter,
      height: diameter,
      borderRadius: 100,
      borderWidth: 1,
      borderColor: 'rgba(17, 17, 17, 0.15)',
      backgroundColor: colors.white,
    },
    chosen: { borderColor: colors.carnation, padding: 2.4 },
    disc: { flex: 1, borderRadius: 100, backgroundColor: colors.carnation },
  });
