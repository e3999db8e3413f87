import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { touchSlop } from '../touchSlop';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';
import { Checkmark } from './Checkmark';
import { type CheckedProps, useCheckedFlag } from './useCheckedFlag';

interface Props extends CheckedProps {
  /** Without it the box only shows its value. */
  onChecked?: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /** What is checked with it, for screen readers. */
  'aria-label'?: string;
}

/** A box that fills with color when checked. */
export function RedCheckbox({ onChecked, style, ...props }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(boxStyles);
  const { ownFlag, isChecked, flip } = useCheckedFlag(props, onChecked);
  return (
    <JitterTouchableOpacity
      role="checkbox"
      aria-checked={isChecked}
      aria-label={props['aria-label']}
      hitSlop={touchSlop(size)}
      onPress={onChecked && flip}
      style={[styles.box, !ownFlag && styles.empty, style]}
    >
      {isChecked && (
        <View style={styles.fill}>
          <Checkmark color={colors.white} strokeWidth={2} />
        </View>
      )}
    </JitterTouchableOpacity>
  );
}

const size = 24;

const boxStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { width: size, height: size, borderRadius: 6 },
    empty: { borderWidth: 1, borderColor: 'rgba(17, 17, 17, 0.15)', backgroundColor: colors.white },
    fill: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 5,
      backgroundColor: colors.carnation,
    },
  });
