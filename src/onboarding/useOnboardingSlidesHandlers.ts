import { CommonActions } from '@react-navigation/native';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** How slides end the onboarding. */
export function useOnboardingSlidesHandlers() {
  const { dispatch } = useTypedNavigation();

  /** Leaves the home tab alone: no way leads back into the quiz. */
  function finishOnboarding() {
    dispatch(
      CommonActions.reset({ index: 0, routes: [{ name: ScreenNames.Root, params: { screen: TabsEnum.servicesTab } }] }),
    );
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboarding_finish);
  }

  return { finishOnboarding, onAnalyzingFinish: finishOnboarding, onLoaderFinish: () => {} };
}
