import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Shown below a message that couldn't be sent. */
export function NotSent({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles(rowStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{strings.badConnection2}</Text>
      <Touchable onPress={onRetry} style={styles.button}>
        <Icon name="reload" size={14} />
        <Text style={styles.label}>{strings.internetNotAvailable_button}</Text>
      </Touchable>
    </View>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      alignItems: 'flex-end',
      gap: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      marginBottom: spacing.medium,
    },
    text: { ...text.paragraph2.normal, maxWidth: 260, textAlign: 'right', color: colors.darkGray },
    button: {
      minHeight: 40,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.gray22,
    },
    label: text.paragraph1.normal,
  });
