import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Opens the style formula. Users in an experiment have this button in the title bar. */
export function ProfileButton() {
  const styles = useStyles(buttonStyles);
  const { navigate } = useTypedNavigation();
  return (
    <JitterTouchableOpacity onPress={() => navigate(ScreenNames.myStyleFormula)} hitSlop={6} style={styles.pill}>
      <Text style={styles.text}>{strings.colorAndStyle}</Text>
      <Icon name="arrow" size={16} color={styles.text.color} />
    </JitterTouchableOpacity>
  );
}

const buttonStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      height: 34,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.black,
    },
    text: { ...text.paragraph1.normal, fontWeight: '500', color: colors.white },
  });
