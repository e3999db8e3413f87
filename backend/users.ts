import type { Pic } from './records';
import type { Accuracy } from './resources/profiles/accuracy';

/** What the server stores of a user's profile. Replies add what follows from it (resources/profiles/account.ts). */
export interface Profile {
  user_id: string;
  user_type: 'CLIENT';
  gender: 'FEMALE' | 'MALE';
  locale: string;
  nick_name: string | null;
  full_name: string | null;
  email: string | null;
  is_email_confirmed: boolean;
  google_plus_id: string | null;
  apple_id: string | null;
  facebook_id: string | null;
  vkontakte_id: string | null;
  time_created: number;
  figure_type_id: number | null;
  archetype_id: number | null;
  color_type_id: number | null;
  favorite_ct_task_id: number | null;
  height: number | null;
  body_measurements: Record<string, number | null>;
  sf_color: boolean;
  sf_print: boolean;
  sf_fabric: boolean;
  sf_shape: boolean;
  filters: {
    season: 'winter' | 'summer' | null;
    price_tier_group_id: number | null;
    age_group_id: number | null;
    plus_size: boolean | null;
    look_style_ids: number[];
    excluded_subcategory_ids: number[];
  };
  settings: {
    wardrobe_look_type: '' | 'personal' | 'basic';
    wardrobe_challenge?: { day_count: number; notification_time: { hour: number; minute: number } } | null;
    [key: string]: unknown;
  };
  tracker_data: { appsflyer_id: string };
  avatar: Pic | null;
}

export interface User {
  profile: Profile;
  /** A hash; null for users who sign in another way. */
  password: string | null;
  /** One for each sign-in, valid until the account is deleted. */
  accessTokens: string[];
  /**
   * They sign a device in without a password. The first is the account's own; the others belonged to guests who later
   * signed in to this account.
   */
  ephemeralTokens: string[];
  /** The devices that get push messages. */
  fcmTokens: string[];
  /** What a test has set instead of the worked-out accuracy. */
  accuracy?: Partial<Accuracy>;
  /** What each resource stores for this user. Read it with the resource's own userPart. */
  parts: Record<string, unknown>;
}

interface Part<T> {
  /** The value for a new user. Always an object or a list, as it is changed in place. */
  start: (user: User) => T;
  /** Called when a guest signs in to an existing account: adds what they did as a guest to the account's own value. */
  takeIn: (own: T, guest: T) => void;
}

const userParts = new Map<string, { read: (user: User) => unknown; takeIn: (own: never, guest: never) => void }>();

/** Declares what a resource stores for each user, and returns its reader: `const likesOf = userPart('likes', {…})`. */
export function userPart<T extends object>(name: string, { start, takeIn }: Part<T>) {
  const read = (user: User) => (user.parts[name] ??= start(user)) as T;
  userParts.set(name, { read, takeIn });
  return read;
}

export const isPart = (name: string) => userParts.has(name);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && value.length === 0);

function fillEmpty(own: Record<string, unknown>, from: Record<string, unknown>) {
  for (const [key, value] of Object.entries(from)) {
    if (isEmpty(own[key])) own[key] = value;
    else if (isRecord(own[key]) && isRecord(value)) fillEmpty(own[key], value);
  }
}

/** Adds to an account what its user did as a guest. The account's own values stay; empty ones are filled. */
export function takeInGuest(account: User, guest: User) {
  fillEmpty(account.profile as unknown as Record<string, unknown>, guest.profile as unknown as Record<string, unknown>);
  for (const part of userParts.values()) part.takeIn(part.read(account) as never, part.read(guest) as never);
  account.accessTokens.push(...guest.accessTokens);
  account.ephemeralTokens.push(...guest.ephemeralTokens);
}
