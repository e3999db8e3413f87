import { ApiAuth } from '@/api/apiAuth';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Signs the user out and begins anew: nothing of them stays on the phone, no way leads back. */
export function signOut() {
  KivAnalytics.sendEvent(AnalyticsEventsEnum.profileLogOut);
  ApiAuth.logout();
}
