import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Returns a function that opens the style formula's page. */
export function useOpenStyleFormula() {
  const navigation = useTypedNavigation();
  return function openStyleFormula() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaView, { fromScreen: getCurrentRoute(navigation)?.name });
    navigation.navigate(ScreenNames.myStyleFormula);
  };
}
