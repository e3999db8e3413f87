import { useRef } from 'react';
import { AppState } from 'react-native';
import { productAnalytics } from '@/device/productAnalytics';
import { useAppState } from '@/general/activity';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';

/** Reports each time that the user comes back to the app. */
export function useReportReturns() {
  const before = useRef(AppState.currentState);
  useAppState((state) => {
    const isReturn = before.current === 'background' && state === 'active';
    before.current = state;
    if (isReturn && productAnalytics.userId()) KivAnalytics.sendEvent(KivAmplitudeAnalyticsEventsEnum.app_open);
  });
}
