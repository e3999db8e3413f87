import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { BackButton } from '@/ui/BackButton';
import type { StandInProps } from '@/ui/latePart';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useTypedNavigation } from './navigate';

/**
 * Stands in for a screen whose code hasn't loaded after a second, or can't be fetched. The screen replaces it as soon
 * as the code is there.
 */
export function NotLoaded({ isMissing }: StandInProps) {
  const [isLate, setIsLate] = useState(false);
  useTimer(() => setIsLate(true), 1000);
  const { canGoBack } = useTypedNavigation();
  const styles = useStyles(pageStyles);
  if (!isLate && !isMissing) return null;
  return (
    <SafeAreaView style={styles.page}>
      {canGoBack() && <BackButton />}
      <View style={styles.middle}>
        {isMissing && (
          <Text role="heading" style={styles.title}>
            {strings.internetNotAvailable_title}
          </Text>
        )}
        <ActivityIndicator color={styles.title.color} accessibilityLabel={strings.loading} />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    middle: { flex: 1, justifyContent: 'center', gap: spacing.large, padding: spacing.large },
    title: { ...text.header2.normal, color: colors.black1, textAlign: 'center' },
  });
