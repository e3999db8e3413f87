import { useProfileOfBackend } from '@/api/AccountProvider';
import type { QuizAnswer } from '@/api/records';
import { crashReports } from '@/device/crashReports';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { homeAlone } from '../parts/homeAlone';

/** The answer "yes, take a selfie" of a quiz that ends with this question. */
const yes = 0;

/** What follows a quiz that ends with a question. The selfie needs height and figure type: without them it goes back there. */
export function useLastStep(goToBodyType: () => void) {
  const navigation = useTypedNavigation();
  const { figure_type_id, height } = useProfileOfBackend();

  return function endQuiz(answer: QuizAnswer) {
    if (answer !== yes) return navigation.dispatch(homeAlone());
    if (figure_type_id && height) {
      const fromScreen = getCurrentRoute(navigation)?.name;
      return navigation.navigate(ScreenNames.takePhotoInstructionNew, { fromScreen });
    }
    KivAnalytics.sendEvent(AnalyticsEventsEnum.accountInsufficient, { figure_type_id, height });
    crashReports.message(AnalyticsEventsEnum.accountInsufficient, { figure_type_id, height });
    goToBodyType();
  };
}
