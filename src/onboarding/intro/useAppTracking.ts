import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { checkPermission, requestPermission } from '@/device/permissions';
import { afterwards } from '@/general/timers';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

const waitMs = 1000;

/**
 * Asks whether the user may be tracked across apps, one second after they have left the screen. The phone shows its
 * question only once.
 */
export const useAppTracking = () =>
  useFocusEffect(useCallback(() => () => afterwards(() => void askTrackingPermission().catch(() => {}), waitMs), []));

async function askTrackingPermission() {
  const wasUndecided = (await checkPermission('tracking')) === 'denied';
  const status = await requestPermission('tracking');
  if (!wasUndecided) return;
  KivAnalytics.sendEvent(AnalyticsEventsEnum.trackingPermissionModalDone, {
    is_permission_granted: status === 'granted',
  });
}
