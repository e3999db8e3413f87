import { RETRY_TIMEOUT } from '@/api/api';
import { rememberUser } from '@/api/credentials';
import { appAnalytics } from '@/device/appAnalytics';
import { productAnalytics } from '@/device/productAnalytics';
import { afterwards } from '@/general/timers';
import type { UserProperty } from './userProperties';

export type Params = Record<string, unknown>;
type UserProperties = { email_verified?: boolean | null; figure_type_id?: number | null };

/** Sent with every event to app analytics. */
export const user_properties: UserProperties = {};
export const setUserProps = (changes: UserProperties) => void Object.assign(user_properties, changes);

/** Calls an outside service at once. Resolves to undefined if the call fails, as no failure may reach the caller. */
export async function attempt<Answer>(call: () => Answer): Promise<Awaited<Answer> | undefined> {
  try {
    return await call();
  } catch {
    return undefined;
  }
}

/**
 * Sends an event to product analytics. If it isn't accepted, sends it once more after a pause, unless it would then
 * count for another user.
 */
export async function trackAmplitudeEvent(name: string, params?: Params, isSecondAttempt = false) {
  const isSameUser = rememberUser();
  const receipt = await attempt(() => productAnalytics.track(name, params));
  if (receipt?.code === 200 || isSecondAttempt) return;
  afterwards(() => isSameUser() && void trackAmplitudeEvent(name, params, true), RETRY_TIMEOUT);
}

/** Reports something about the user to both analytics services. */
export async function setAnalyticsUserProperty(name: UserProperty, value: unknown, isSecondAttempt = false) {
  const isSameUser = rememberUser();
  const [receipt] = await Promise.all([
    attempt(() => productAnalytics.identify(name, value)),
    attempt(() => appAnalytics.userProperty(name, JSON.stringify(value))),
  ]);
  if (receipt?.code === 200 || isSecondAttempt) return;
  afterwards(() => isSameUser() && void setAnalyticsUserProperty(name, value, true), RETRY_TIMEOUT);
}

/** Reports an event to both analytics services. The names stand in events.ts; the first requests don't wait for them. */
export function sendEvent(name: string, params?: Params) {
  void trackAmplitudeEvent(name, params);
  void attempt(() => appAnalytics.event(name, { ...params, user_properties: { ...user_properties } }));
}
