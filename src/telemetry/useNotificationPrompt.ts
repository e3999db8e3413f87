import { checkPermission, type PermissionStatus, requestPermission } from '@/device/permissions';
import { productAnalytics } from '@/device/productAnalytics';
import { pushToken } from '@/device/push';
import { setFCMToken } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { createStorage } from '@/state/keyValue';
import { setAnalyticsUserProperty } from './analytics';
import { AnalyticsEventsEnum } from './events';
import { KivAnalytics } from './KivAnalytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from './userProperties';

type Prompt = {
  /** Called once, whatever the user answers. The outcome is still being recorded then. */
  onContinue?: () => void;
  /** The screen that asks. */
  fromScreen?: string;
  onStatusReceived?: (check: { status: PermissionStatus }) => void;
};

/** Returns a function that asks for permission to show notifications, and puts the push token into the store. */
export function useRequestNotificationPermission() {
  const dispatch = useAppDispatch();
  return async (prompt: Prompt = {}) => {
    const token = await promptPushAndGetToken(prompt).catch(() => undefined);
    if (token) dispatch(setFCMToken(token));
  };
}

async function promptPushAndGetToken({ onContinue, fromScreen, onStatusReceived }: Prompt) {
  let hasContinued = false;
  const goOn = () => {
    if (hasContinued) return;
    hasContinued = true;
    onContinue?.();
  };
  try {
    const isAllowed = (await requestPermission('notifications')) === 'granted';
    const status = await checkPermission('notifications');
    onStatusReceived?.({ status });
    if (status !== 'granted' && status !== 'denied') return undefined;
    goOn();
    if (productAnalytics.userId()) await report(isAllowed, fromScreen);
    await createStorage('notificationsPermission').setItem(String(isAllowed));
    return isAllowed ? await pushToken() : undefined;
  } finally {
    goOn();
  }
}

async function report(isAllowed: boolean, fromScreen?: string) {
  KivAnalytics.sendEvent(AnalyticsEventsEnum.notificationsEnabled, { is_push_enabled: isAllowed, fromScreen });
  await setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.push_enabled, isAllowed);
  if (isAllowed) KivAnalytics.sendEvent(AnalyticsEventsEnum.pushTokenGranted);
}
