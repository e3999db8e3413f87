import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SettingsBlocks } from './SettingsBlocks';

/** The settings as a screen of their own, for users whose profile shows the style formula instead. */
export default function ProfileSettingsScreen() {
  const styles = useStyles(pageStyles);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.profileSettingsView), []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.settings} />
      <PageScroll contentContainerStyle={styles.content}>
        <SettingsBlocks />
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { paddingVertical: spacing.medium },
  });
