import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { useIntroFirst } from '@/navigation/useIntroFirst';
import { useStartIsOver } from '@/navigation/useStartIsOver';
import { useExperiments } from '@/state/experiments';
import { StyleFormulaBanner } from '@/styleformula/StyleFormulaBanner';
import { useStyleFormulaOverlay } from '@/styleformula/useStyleFormulaOverlay';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { latePart } from '@/ui/latePart';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { StylistParams } from '../screens';
import { HomeTitleBar } from './HomeTitleBar';
import { KeptRoom } from './KeptRoom';
import { OutfitFeedbackTip } from './OutfitFeedbackTip';
import { ProfileButton } from './ProfileButton';
import { QuestionnaireBanner } from './QuestionnaireBanner';
import { useReportReturns } from './useReportReturns';
import { useScrollToOutfits } from './useScrollToOutfits';

const WeatherOutfitsBlock = latePart(async () => (await import('./WeatherOutfitsBlock')).WeatherOutfitsBlock);
const WardrobeOutfits = latePart(async () => (await import('./WardrobeOutfits')).WardrobeOutfits);
const ClosetChallenge = latePart(
  async () => (await import('@/wardrobe/ClosetChallengeBannerBlock')).ClosetChallengeBannerBlock,
);
const RestOfHome = latePart(async () => (await import('./RestOfHome')).RestOfHome);

/** The home screen: the user's outfits, the stylist and the shops. The part below the first screenful loads later. */
export default function ServicesScreen({ route }: ScreenProps<StylistParams['services']>) {
  const { hasAgreed } = useIntroFirst();
  const overlay = useStyleFormulaOverlay();
  const { top } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);
  const { colors } = useTheme();
  const page = useRef<ScrollView>(null);
  const onOutfitsLayout = useScrollToOutfits(page, route.params);
  const { newMainScreenV3, newMainScreenV4, mainScreenChangedBanners } = useExperiments();
  useReportReturns();
  const isStartOver = useStartIsOver();
  const isFocused = useIsFocused();
  const [isOpened, setIsOpened] = useState(isFocused);
  if (isFocused && !isOpened) setIsOpened(true);
  useEffect(() => {
    if (isFocused) KivAnalytics.sendEvent(AnalyticsEventsEnum.main_main_view);
  }, [isFocused]);
  if (!hasAgreed || !isOpened) return null; // below the onboarding it requests nothing

  const isV4 = Boolean(newMainScreenV4.value);
  return (
    <View style={styles.page}>
      <View aria-hidden={overlay !== null} style={styles.page}>
        {isV4 && <LinearGradient colors={[colors.g1, colors.white]} style={styles.glow} />}
        <StatusBar barStyle="dark-content" />
        <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingTop: top }}>
          {!isV4 && mainScreenChangedBanners.isVariantB && (
            <KeptRoom name="wardrobeOutfits" usualHeight={316}>
              <WardrobeOutfits />
            </KeptRoom>
          )}
          <HomeTitleBar customLeftComponent={newMainScreenV3.value && <ProfileButton />} />
          <KeptRoom name="closetChallenge">{isStartOver && <ClosetChallenge style={styles.formula} />}</KeptRoom>
          <QuestionnaireBanner />
          <OutfitFeedbackTip />
          <StyleFormula />
          {!isV4 && !mainScreenChangedBanners.isVariantA && <WeatherOutfitsBlock />}
          {isStartOver && <RestOfHome onOutfitsLayout={onOutfitsLayout} />}
        </ScrollView>
      </View>
      {overlay}
    </View>
  );
}

/**
 * The style formula: expanded, collapsed or hidden, by experiment. Hidden where the title bar or the profile's tab
 * leads to it.
 */
function StyleFormula() {
  const { newMainScreenV3, newMainScreenV4, styleFormulaInProfile } = useExperiments();
  const styles = useStyles(pageStyles);
  if (newMainScreenV4.value || styleFormulaInProfile.isVariantB) {
    return <StyleFormulaBanner viewButtonPosition="top" style={styles.formula} />;
  }
  if (newMainScreenV3.value || styleFormulaInProfile.isVariantA) return null;
  return <StyleFormulaBanner collapsible collapsed style={styles.formula} />;
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    glow: { position: 'absolute', top: 0, left: 0, right: 0, height: 320 },
    formula: { marginHorizontal: spacing.medium, marginBottom: spacing.large },
  });
