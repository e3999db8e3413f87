import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useTheme } from '@/ui/UserThemeProvider';

interface Props {
  /** Without one the card around it takes the press. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says that there is more to read. */
export function BlackArrowButton({ onPress, style }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={[styles.circle, style]}>
      <Icon name="arrow" size={20} color={colors.white} />
    </JitterTouchableOpacity>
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
