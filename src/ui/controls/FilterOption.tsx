import { StyleSheet } from 'react-native';
import { moderateScale } from '../scale';
import { Text } from '../Text';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from '../Touchable';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { RoundSquareCheckbox } from './RoundSquareCheckbox';

type Props = Omit<JitterTouchableOpacityProps, 'children'> & { title: string; active: boolean };

/** One row of a list to choose from. Acts on every press. */
export function FilterOption({ title, active, onPress, style, ...touchable }: Props) {
  const styles = useStyles(rowStyles);
  return (
    <JitterTouchableOpacity
      role="checkbox"
      aria-checked={active}
      {...touchable}
      onDebouncedPress={onPress}
      style={[styles.row, style]}
    >
      <Text style={styles.title}>{title}</Text>
      <RoundSquareCheckbox type="square" value={active} color={styles.mark.color} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: moderateScale(56),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: spacing.medium,
    },
    title: { ...text.header3.normal, flexShrink: 1 },
    mark: { color: colors.black2 },
  });
