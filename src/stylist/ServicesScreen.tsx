import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useIntroFirst } from '@/navigation/useIntroFirst';
import { useProfileArrowToCatalog } from '@/navigation/useProfileArrowToCatalog';
import { StyleFormulaBanner } from '@/styleformula/StyleFormulaBanner';
import { useStyleFormulaOverlay } from '@/styleformula/useStyleFormulaOverlay';
import { useStyleFormulaWays } from '@/styleformula/useStyleFormulaWays';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useTheme } from '@/ui/UserThemeProvider';
import { ColorTypeCard } from './ColorTypeCard';
import { HomeTile } from './HomeTile';
import { HomeTitleBar } from './HomeTitleBar';
import { useReportReturns } from './useReportReturns';

/** The home screen: what the app knows of the user's style, and the ways to find out more. */
export default function ServicesScreen() {
  const { hasAgreed } = useIntroFirst();
  const overlay = useStyleFormulaOverlay();
  const { openBodyType } = useStyleFormulaWays();
  const { navigate } = useTypedNavigation();
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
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
        <ColorTypeCard />
        <View style={styles.tiles}>
          <HomeTile icon="bodyShape" color={colors.princessCarolyn} text={strings.bodyType} onPress={openBodyType} />
          <HomeTile
            icon="selfie"
            color={colors.laimonFresh}
            text={strings.colorTypeAnalysis_navbar}
            onPress={() => navigate(ScreenNames.colorTypeAnalysis, { fromScreen: ScreenNames.services })}
          />
        </View>
      </ScrollView>
      {overlay}
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.medium, paddingHorizontal: spacing.medium, paddingBottom: spacing.large },
    tiles: { flexDirection: 'row', gap: spacing.medium },
  });
