import { blankProfile } from '../../demoUsers';
import { badRequest } from '../../general/errors';
import type { Profile } from '../../users';

/** Parts of the profile that are merged key by key. A new value replaces everything else whole. */
const records = ['body_measurements', 'settings', 'filters', 'tracker_data'] as const;

/** What the app can't change: who the user is, and what the server works out itself. */
const fixed = [
  ...['user_id', 'user_type', 'time_created', 'accuracy', 'ephemeral_token', 'email', 'is_email_confirmed'],
  ...['google_plus_id', 'apple_id', 'facebook_id', 'vkontakte_id', 'password', 'password_old', 'avatar'],
  // only says why the change was made
  'do_not_log_at_ct_change',
];

/** Merges a partial profile into a whole one. `null` clears a value; missing fields stay as they are. */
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
  // the height is stored in two places, and some screens send only one of them
  if ('height' in change) profile.body_measurements.height = profile.height;
  else profile.height = profile.body_measurements.height ?? null;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Checks a value against that of an empty profile: it needs the same type, lists hold numbers, null clears it. */
function checked(name: string, value: unknown, blank: unknown): unknown {
  if (value === null) return blank ?? null;
  // a key that an empty profile doesn't have: the app may store there what it likes
  if (blank === undefined) return value;
  const fits = Array.isArray(blank)
    ? Array.isArray(value) && value.every((one) => typeof one === 'number')
    : isRecord(blank)
      ? isRecord(value)
      : typeof value !== 'object' && (blank === null || typeof value === typeof blank);
  if (!fits || (name === 'gender' && !/^(FE)?MALE$/.test(String(value)))) throw badRequest(`${name} can't be this`);
  return isRecord(blank) ? checkedAll(value as object, blank) : value;
}

const checkedAll = (change: object, blank: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(change).map(([name, value]) => [name, checked(name, value, blank[name])]));

/** Applies a change that the app has sent, without the fields that it can't change. */
export function changeProfile(profile: Profile, change: Record<string, unknown>) {
  const allowed = Object.fromEntries(Object.entries(change).filter(([name]) => !fixed.includes(name)));
  mergeProfile(profile, checkedAll(allowed, blankProfile() as unknown as Record<string, unknown>));
}
