import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { AlertBox } from '@/ui/alerts';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Covers a page that couldn't be loaded. */
export function ShopNotReached({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles(pageStyles);
  return (
    <AlertBox says={strings.badConnection2} style={styles.page}>
      <ExclamationMark size={60} />
      <Text style={styles.text}>{strings.badConnection2}</Text>
      <LargeButton
        text={strings.connectionButton}
        withReloadWhite
        iconBeforeTitle
        onPress={onRetry}
        style={styles.button}
      />
    </AlertBox>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.large,
      padding: spacing.large,
      backgroundColor: colors.white,
    },
    text: { ...text.header4.normal, textAlign: 'center' },
    button: { width: 200 },
  });
