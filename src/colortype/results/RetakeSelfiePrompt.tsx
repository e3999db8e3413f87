import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { AccuracyImprove } from '../AccuracyImprove';

/** Asks for a new selfie if the last one was too poor to analyze the colors. */
export function RetakeSelfiePrompt() {
  const { accuracy } = useAccountContext();
  const { quizStyleFormula, chatAdoptionV3 } = useExperiments();
  const navigation = useTypedNavigation();
  if (!accuracy?.bad_selfie || !quizStyleFormula.value || chatAdoptionV3.value) return null;

  function retake() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaColorTypeEditRetakeSelfie);
    navigation.navigate(ScreenNames.takePhotoInstruction, {
      fromScreen: getCurrentRoute(navigation)?.name,
      colorAnalysis: true,
    });
  }

  return (
    <AccuracyImprove
      title={strings.accuracyImproveTitle1}
      text={strings.accuracyImproveText1}
      buttonText={strings.accuracyImproveButton1}
      icon={<Icon name="badSelfie" size={20} />}
      color="rgba(255, 230, 96, 0.3)"
      onPress={retake}
    />
  );
}
