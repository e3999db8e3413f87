import { sendEvent } from '@/telemetry/analytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import type { Account } from '../account';

/** Reports to analytics when a user's profile becomes complete. Called with every profile from the backend. */
export function checkAccountFullfilled(previous: Account | undefined, next: Account | undefined) {
  if (!previous || !next || previous.user_id !== next.user_id) return;
  if (next.accuracy?.score === 100 && previous.accuracy?.score !== 100) {
    sendEvent(KivAmplitudeAnalyticsEventsEnum.elevate_profile_done, {});
  }
}
