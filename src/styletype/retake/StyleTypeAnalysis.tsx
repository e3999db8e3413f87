import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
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
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { StyletypeParams } from '../screens';
import { texts } from './texts';

/** Offers two ways to a better style type: a new selfie, or the quiz. */
export default function StyleTypeAnalysis({ route }: ScreenProps<StyletypeParams['styleTypeAnalysis']>) {
  const { fromScreen, isElevateMode } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { setModalVisible } = useModal();
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileStyleAnalysisView, { fromScreen });
  }, [fromScreen]);

  function retake() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileStyleAnalysisRetakeSelffie, { fromScreen });
    navigation.navigate(ScreenNames.retakeStyleType, { fromScreen: getCurrentRoute(navigation)?.name });
  }
  function takeQuiz() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileStyleAnalysisStyleQuizeStart, { fromScreen });
    navigation.navigate(ScreenNames.quiz);
  }
  function leave() {
    navigation.goBack();
    if (isElevateMode) setModalVisible(true);
  }

  const minutes = (count: number) => (
    <ImageText icon={icons.CLOCK} text={`${count}${strings.colorTypeAnalysis_needsSegment1}`} />
  );
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.styleTypeAnalysis} onBackButtonPress={leave} />
      <PageScroll contentContainerStyle={styles.cards}>
        <ElevateProfileCard
          title={texts.retake}
          description={texts.aboutRetake}
          tip={texts.tip}
          needsSegment={minutes(2)}
          onPress={retake}
        />
        <ElevateProfileCard
          title={texts.quiz}
          description={texts.aboutQuiz}
          needsSegment={
            <>
              {minutes(7)}
              <ImageText icon={icons.PAPERS} text={texts.questions} />
            </>
          }
          onPress={takeQuiz}
        />
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    cards: { gap: spacing.medium, padding: spacing.medium },
  });
