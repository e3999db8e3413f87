import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useProfileArrowToCatalog } from '@/navigation/useProfileArrowToCatalog';
import { useAppSelector } from '@/state/hooks';
import { StyleFormulaBanner } from '@/styleformula/StyleFormulaBanner';
import { useStyleFormulaOverlay } from '@/styleformula/useStyleFormulaOverlay';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { HomeTitleBar } from './HomeTitleBar';
import { useReportReturns } from './useReportReturns';

/** The home screen: all that the app can do for the user, from top to bottom. */
export default function ServicesScreen() {
  const hasAgreed = useAppSelector(({ terms }) => terms.agree);
  const { overlay } = useStyleFormulaOverlay();
  const { top } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);
  useFocusEffect(useCallback(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.main_main_view), []));
  useReportReturns();
  useProfileArrowToCatalog();
  if (!hasAgreed) return null;

  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, { paddingTop: top }]}>
        <HomeTitleBar />
        <StyleFormulaBanner viewButtonPosition="top" />
      </ScrollView>
      {overlay}
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.large, paddingHorizontal: spacing.medium, paddingBottom: spacing.large },
  });
