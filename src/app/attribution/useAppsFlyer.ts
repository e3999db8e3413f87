import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppStartCall } from '@/api/appStart';
import { attribution, type Conversion } from '@/device/attribution';
import { useAppState } from '@/general/activity';
import { useTypedNavigation } from '@/navigation/navigate';
import { useAppDispatch } from '@/state/hooks';
import { createStorage } from '@/state/keyValue';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';
import { useSplash } from '../SplashProvider';
import { handleDeepLink } from './handleDeepLink';

/**
 * Asks the attribution service how this launch came about. Follows the link that started the app, or led back to it.
 */
export function useAppsFlyer() {
  const dispatch = useAppDispatch();
  const navigation = useTypedNavigation();
  const { hideSplashScreen } = useSplash();
  const postAppStart = useAppStartCall();
  const isIdKnown = useRef(false);

  const hearConversion = useEffectEvent(({ data }: Conversion) => {
    if (!isIdKnown.current) void reportId().then((id) => (isIdKnown.current = isIdKnown.current || Boolean(id)));
    // at the very first launch a link may still lead elsewhere, so the splash picture stays until that is known
    if (String(data?.is_first_launch) !== 'true') hideSplashScreen();
  });
  const hearLink = useEffectEvent((link: Parameters<typeof handleDeepLink>[0]) =>
    handleDeepLink(link, { dispatch, navigation, postAppStart, hideSplashScreen }),
  );

  useEffect(() => {
    const stops = [attribution.onConversion(hearConversion), attribution.onDeepLink(hearLink)];
    countFirstLaunch().catch(() => {});
    attribution.start().then(KivAnalytics.applicationOpened, () => {});
    return () => stops.forEach((stop) => stop());
  }, []);
  useAppState((state) => {
    if (state === 'active') attribution.resume().catch(() => {});
  });
}

async function reportId() {
  const id = await attribution.id();
  void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.appsflyerUID, id);
  return id;
}

async function countFirstLaunch() {
  const mark = createStorage('isFirstLaunch');
  if (await mark.getItem()) return;
  KivAnalytics.sendEvent(AnalyticsEventsEnum.firstLaunch);
  await mark.setItem('true');
}
