import { checkPermission } from '@/device/permissions';
import { createStorage } from '@/state/keyValue';
import { setAnalyticsUserProperty } from './analytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from './userProperties';

/** Reports to analytics if the user has changed the permission in the phone's settings. Never rejects. */
export async function notePushPermission() {
  try {
    const isAllowed = String((await checkPermission('notifications')) === 'granted');
    const noted = createStorage('notificationsPermission');
    if ((await noted.getItem()) === isAllowed) return;
    await noted.setItem(isAllowed);
    await setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.push_enabled, isAllowed);
  } catch {
    // it is reported next time
  }
}
