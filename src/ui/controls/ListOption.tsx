import { StyleSheet } from 'react-native';
import { Icon } from '../icons/Icon';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from '../Touchable';
import { useTheme } from '../UserThemeProvider';

/** A row that leads on to a choice. */
export function ListOption({ children, style, ...touchable }: JitterTouchableOpacityProps) {
  const { colors } = useTheme();
  return (
    <JitterTouchableOpacity {...touchable} style={[styles.row, style]}>
      {children}
      <Icon name="forward" size={18} color={colors.gray2} style={styles.chevron} />
    </JitterTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chevron: { marginLeft: 8 },
});
