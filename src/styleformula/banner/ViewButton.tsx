import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

/** A small black pill beside a title. */
export function ViewButton({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} hitSlop={touchSlop(height)} style={styles.pill}>
      <Text style={styles.text}>{strings.viewButton_viewAll}</Text>
      <Icon name="arrow" size={16} color={colors.white} />
    </JitterTouchableOpacity>
  );
}

const height = 32;

const buttonStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      height,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.semiSmall,
      paddingHorizontal: spacing.small,
      borderRadius: borderRadius.round,
      backgroundColor: colors.black2,
    },
    text: { ...text.paragraph1.bold, color: colors.white },
  });
