import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';

/** Reports to analytics whether the user's selfie is a bad one: when that is first known, and when it changes. */
export function useTrackBadSelfieAndSendEvent() {
  const { accuracy } = useAccountContext();
  useEffect(() => {
    if (accuracy?.score && accuracy.bad_selfie !== undefined) track(Boolean(accuracy.bad_selfie)).catch(() => {});
  }, [accuracy]);
}

async function track(isBad: boolean) {
  const tracked = createStorage(AsyncStorageKeys.badSelfieTracked);
  const flag = JSON.stringify(isBad);
  if ((await tracked.getItem()) === flag) return;
  void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.selfie_bad_quality_done, isBad);
  await tracked.setItem(flag);
}
