import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ExclamationMark } from '@/ui/ExclamationMark';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/useAnnouncement';
import { useStyles } from '@/ui/useStyles';

/** Lies over the place of a page that didn't come. */
export function ShopNotReached({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles(pageStyles);
  useAnnouncement(strings.badConnection2);
  return (
    <View role="alert" style={styles.page}>
      <ExclamationMark size={60} />
      <Text style={styles.text}>{strings.badConnection2}</Text>
      <LargeButton
        text={strings.connectionButton}
        withReloadWhite
        iconBeforeTitle
        onPress={onRetry}
        style={styles.button}
      />
    </View>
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
