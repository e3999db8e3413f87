import { StyleSheet, View } from 'react-native';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';
import { Checkmark } from './Checkmark';

/** A round mark that shows whether its row is chosen. The row takes the press. */
export function RadioCheckbox({ value }: { value?: boolean }) {
  const { colors } = useTheme();
  const styles = useStyles(markStyles);
  return (
    <View style={[styles.circle, value && styles.chosen]}>
      <Checkmark color={colors.white} />
    </View>
  );
}

const markStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    circle: {
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.extraLarge,
      borderWidth: 1,
      borderColor: colors.borderColor2,
      backgroundColor: colors.white,
    },
    chosen: { borderColor: colors.black2, backgroundColor: colors.black2 },
  });
