import { useProfileOfBackend } from '@/api/AccountProvider';
import type { QuizAnswer } from '@/api/records';
import { crashReports } from '@/device/crashReports';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { homeAlone } from '../parts/homeAlone';

/** The number of the answer "yes, take a selfie", in quizzes that end with this question. */
const yes = 0;

/**
 * Returns a function that ends a quiz whose last slide is a question. The selfie needs height and figure type: if one
 * is missing, the quiz goes back to the body type.
 */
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
