import { useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { homeAlone } from '../parts/homeAlone';

/** The ways in which slides end the onboarding. */
export function useOnboardingSlidesHandlers() {
  const { dispatch } = useTypedNavigation();

  function finishOnboarding() {
    dispatch(homeAlone());
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboarding_finish);
  }

  return { finishOnboarding, onAnalyzingFinish: finishOnboarding };
}
