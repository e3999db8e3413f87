import { useEffect } from 'react';
import { isAndroid } from '@/device/platform';
import { onScreenshot } from '@/device/screenshots';
import { getRouteInFront } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Reports on which screen the user takes a screenshot. Android doesn't tell. */
export function useTrackTakeScreenshot() {
  useEffect(() => {
    if (isAndroid) return;
    return onScreenshot(() =>
      KivAnalytics.sendEvent(AnalyticsEventsEnum.screenshot_done, { fromScreen: screenOnTop() }),
    );
  }, []);
}

/** Returns the current tab, or the screen above the tab bar. */
function screenOnTop(): string | undefined {
  const name = getRouteInFront()?.name;
  return name === ScreenNames.Root ? TabsEnum.servicesTab : name; // the tab bar isn't drawn yet
}
