import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useAppState } from '@/general/activity';
import { checkHasHoursPassed, getToday } from '@/general/time';
import { retrieveData, storeData } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/** Notes when the user leaves the app. Who comes back after more than two hours finds the newest shops. */
export function useRefreshWhenBack() {
  const { refreshPartnersDynamic } = useHandbooksContext();
  useAppState(async (state) => {
    if (state !== 'active') return storeData(AsyncStorageKeys.leftAt, getToday());
    const leftAt = await retrieveData(AsyncStorageKeys.leftAt);
    if (!leftAt || !checkHasHoursPassed(leftAt, 2)) return;
    void refreshPartnersDynamic();
    const { notePushPermission } = await import('@/telemetry/notePushPermission');
    void notePushPermission();
  });
}
