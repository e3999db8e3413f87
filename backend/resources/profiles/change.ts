import { blankProfile } from '../../demoUsers';
import { badRequest } from '../../general/errors';
import type { Profile } from '../../users';

/** Merged key by key; all else replaces what was there. */
const records = ['body_measurements', 'settings', 'filters', 'tracker_data'] as const;

/** Not the app's to change: who the user is, and what follows from other things. */
const fixed = [
  ...['user_id', 'user_type', 'time_created', 'accuracy', 'ephemeral_token', 'email', 'is_email_confirmed'],
  ...['google_plus_id', 'apple_id', 'facebook_id', 'vkontakte_id', 'password', 'password_old'],
  // only tells why the change was made
  'do_not_log_at_ct_change',
];

/** Puts a partial profile into a whole one. `null` clears, what's absent stays. */
export function mergeProfile(profile: Profile, change: Record<string, unknown>) {
  for (const [key, value] of Object.entries(change)) {
    if (!(records as readonly string[]).includes(key)) {
      Object.assign(profile, { [key]: value });
      continue;
    }
    const record = key as (typeof records)[number];
    if (value === null) Object.assign(profile, { [record]: blankProfile()[record] });
    else if (typeof value === 'object' && !Array.isArray(value)) Object.assign(profile[record], value);
    else throw badRequest(`${key} must be a record`);
  }
  // the height stands in two places, and some screens know only one of them
  if ('height' in change) profile.body_measurements.height = profile.height;
  else profile.height = profile.body_measurements.height ?? null;
}

/** What the app itself may change. */
export const changeProfile = (profile: Profile, change: Record<string, unknown>) =>
  mergeProfile(profile, Object.fromEntries(Object.entries(change).filter(([key]) => !fixed.includes(key))));
