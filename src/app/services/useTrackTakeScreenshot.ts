import { useEffect } from 'react';
import { isAndroid } from '@/device/platform';
import { onScreenshot } from '@/device/screenshots';
import { getCurrentRoute, navigationRef } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Reports which screen the user takes a picture of. Android doesn't tell. */
export function useTrackTakeScreenshot() {
  useEffect(() => {
    if (isAndroid) return;
    return onScreenshot(() =>
      KivAnalytics.sendEvent(AnalyticsEventsEnum.screenshot_done, { fromScreen: screenOnTop() }),
    );
  }, []);
}

/** The tab in front, or the screen above the tab bar. */
function screenOnTop(): string | undefined {
  const route = getCurrentRoute(navigationRef);
  if (route?.name !== ScreenNames.Root) return route?.name;
  const { routes, index = 0 } = route.state ?? { routes: [] };
  return routes[index]?.name ?? TabsEnum.servicesTab;
}
