import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { type Mode, modes } from './socialAccounts';

interface Props {
  mode?: Mode;
  onPress: () => void;
  /** White on black. Apple's button always is, as Apple demands. */
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** "Continue with Apple", Google or e-mail. */
export function AuthButton({ mode = modes.APPLE, onPress, style, ...props }: Props) {
  const isDark = props.isDark || mode === modes.APPLE;
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  const color = isDark ? colors.white : colors.black1;
  const service = { apple: strings.withApple, google: strings.withGoogle, email: strings.withEmail }[mode];
  return (
    <Touchable onPress={onPress} style={[styles.button, isDark ? styles.dark : [styles.light, style]]}>
      <Icon name={mode} size={20} color={color} />
      <Text style={[styles.text, { color }]}>
        {strings.continue}
        {service}
      </Text>
    </Touchable>
  );
}

const buttonStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    button: {
      alignSelf: 'stretch',
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.small,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.medium,
      borderWidth: 2,
    },
    dark: { borderColor: colors.black, backgroundColor: colors.black },
    light: { borderColor: colors.black, backgroundColor: colors.white },
    text: { ...text.header4.normal, flexShrink: 1, textAlign: 'center' },
  });
