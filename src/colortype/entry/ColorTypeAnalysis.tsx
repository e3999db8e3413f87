import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ElevateProfileCard } from '@/ui/controls/ElevateProfileCard';
import { ImageText, icons } from '@/ui/controls/ImageText';
import { useModal } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ColorTypeAnalysisParams } from '../screens';

/** Offers two ways to a better color type: choose it by hand, or take a selfie with a white sheet of paper. */
export default function ColorTypeAnalysis({ route }: ScreenProps<ColorTypeAnalysisParams | undefined>) {
  const { fromScreen, isElevateMode } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { setModalVisible } = useModal();
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisView, { fromScreen });
  }, [fromScreen]);

  function selectManually() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManually, { fromScreen });
    navigation.navigate(ScreenNames.colorTypeChooseManual, { fromScreen: getCurrentRoute(navigation)?.name });
  }

  function retakeSelfie() {
    navigation.navigate(ScreenNames.colorAnalysisInstruction);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisRetakeSelfie, { fromScreen });
  }

  function leave() {
    navigation.goBack();
    if (isElevateMode) setModalVisible(true);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.colorTypeAnalysis_navbar} onBackButtonPress={leave} />
      <View style={styles.cards}>
        <ElevateProfileCard
          title={strings.colorTypeAnalysis_titleCard1}
          description={strings.colorTypeAnalysis_descriptionCard1}
          needsSegment={<ImageText icon={icons.CLOCK} text={`5${strings.colorTypeAnalysis_needsSegment1}`} />}
          onPress={selectManually}
        />
        <ElevateProfileCard
          title={strings.colorTypeAnalysis_titleCard2}
          description={strings.colorTypeAnalysis_descriptionCard2}
          needsSegment={
            <>
              <ImageText icon={icons.CLOCK} text={`2${strings.colorTypeAnalysis_needsSegment1}`} />
              <ImageText icon={icons.PAPERS} text={strings.colorTypeAnalysis_needsSegment2} />
            </>
          }
          onPress={retakeSelfie}
        />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    cards: { gap: spacing.medium, padding: spacing.medium },
  });
