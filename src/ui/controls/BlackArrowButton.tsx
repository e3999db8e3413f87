import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';

/** An arrow that says there is more to read. The card around it takes the press. */
export function BlackArrowButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  return (
    <View style={[styles.circle, style]}>
      <Icon name="arrow" size={20} color={colors.white} />
    </View>
  );
}

const buttonStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    circle: {
      width: 46,
      height: 46,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.dark80Color,
    },
  });
