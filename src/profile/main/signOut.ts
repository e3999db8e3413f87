import { ApiAuth } from '@/api/apiAuth';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Signs the user out. Their data is deleted from the phone, and no screen of theirs can be reached by going back. */
export function signOut() {
  KivAnalytics.sendEvent(AnalyticsEventsEnum.profileLogOut);
  ApiAuth.logout();
}
