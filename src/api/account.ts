import { inShape } from '@/general/inShape';
import defaults from './tables/account.json';

/** A picture in several sizes. */
export type Picture = { slices_info: PictureSlice[] };
export type PictureSlice = { url: string; width: number; height: number; title: string };

/** The steps of the style course that are done. null while that isn't known. */
export type StyleCourse = {
  guide_discover_ct: boolean | null;
  guide_sq_and_outfits: boolean | null;
  guide_chat: boolean | null;
  guide_wardrobe: boolean | null;
  guide_is_selfie_good: boolean | null;
  guide_how_to_style: boolean | null;
  guide_match: boolean | null;
  guide_shopping: boolean | null;
};

export type BodyMeasurements = Partial<
  Record<
    | 'height'
    | 'neck'
    | 'shoulders'
    | 'chest'
    | 'waist'
    | 'hips'
    | 'leg_circumference'
    | 'leg_length'
    | 'hand_girth'
    | 'wrist',
    number
  >
>;

export type ProfileFilters = {
  season: 'winter' | 'summer' | null;
  age_group_id?: number | null;
  plus_size?: boolean | null;
  price_tier_group_id?: number | null;
  look_style_ids?: number[];
  excluded_subcategory_ids?: number[];
};

export type ProfileSettings = Partial<StyleCourse> & {
  wardrobe_look_type: '' | 'personal' | 'basic';
  user_3d_look_id: string | number | null;
  /** The place of each favorite shop in its list, by id. */
  favorite_partner_ids: Record<string, number>;
  favorite_widget_store_ids: Record<string, number>;
  wardrobe_challenge?: { day_count: number; notification_time: { hour: number; minute: number } } | null;
  generate_hts_looks_on_wardrobe_add?: boolean;
};

/** The user's profile, under the server's names. */
export type Account = {
  /** Empty until a profile is known. */
  user_id: string;
  gender: 'FEMALE' | 'MALE';
  email: string | null;
  is_email_confirmed: boolean;
  vkontakte_id: string | null;
  facebook_id: string | null;
  google_plus_id: string | null;
  apple_id: string | null;
  full_name: string | null;
  /** Unix seconds. */
  time_created: number;
  figure_type_id: number | null;
  archetype_id: number | null;
  color_type_id: number | null;
  /** The color analysis whose result the user keeps. */
  favorite_ct_task_id: number | null;
  /** Centimetres. */
  height: number | null;
  /** Whole centimetres. */
  body_measurements: BodyMeasurements;
  sf_color?: boolean;
  sf_print?: boolean;
  sf_fabric?: boolean;
  sf_shape?: boolean;
  filters: ProfileFilters;
  settings: ProfileSettings;
  accuracy: {
    /** Percent. At 100 the profile is complete. */
    score: number;
    personal_style: boolean;
    color_analysis: boolean;
    style_quiz: boolean;
    body_measurements: boolean;
    bad_selfie: boolean;
  };
  tracker_data: { appsflyer_id: string };
  avatar: Picture | null;
};

/** What a change to the profile may contain: any fields, and of records any part. */
export type ProfilePatch = {
  [Field in keyof Account]?: Account[Field] extends object ? Partial<Account[Field]> : Account[Field];
} & {
  /** Keeps a change of the color type out of the user's analysis history. */
  do_not_log_at_ct_change?: boolean;
};

/** Used until the server's profile is known. */
export const defaultAccount = defaults as unknown as Account;

/** The fields that the app needs beyond the defaults. A `bad_selfie` that the server doesn't send stays undefined. */
const example = {
  ...defaultAccount,
  settings: { ...defaultAccount.settings, favorite_partner_ids: {}, favorite_widget_store_ids: {} },
  accuracy: { ...defaultAccount.accuracy, bad_selfie: undefined },
};

/** The user's own record. The token in it signs an anonymous user in again. */
export type Profile = Account & { ephemeral_token?: string };

/** The reply to a sign-in. If the sign-in was refused, it has an `error_code`. */
export type SignIn = {
  access_token: string;
  user_id: string;
  user: Profile;
  /** True if the web onboarding has sent an e-mail with which the user goes on. */
  sent_email_for_web?: boolean;
  error_code?: number;
  error_message?: string;
};

/** Completes the server's profile with all that screens need. */
export function readAccount<Profile extends Partial<Account>>(profile: Profile): Profile & Account {
  const account = inShape<object>(profile, example) as Profile & Account;
  const hasPicture = Array.isArray(Object(account.avatar).slices_info);
  return {
    ...account,
    gender: account.gender === 'MALE' ? 'MALE' : 'FEMALE',
    avatar: hasPicture ? account.avatar : null,
  };
}

/** Whether the profile has all that the onboarding asks for. A height of 0 doesn't count. */
export function isComplete(account: Account | null): account is Account {
  const { body_measurements, figure_type_id, color_type_id, archetype_id } = account ?? {};
  return Boolean(body_measurements?.height && figure_type_id && color_type_id && archetype_id);
}

/** True for a user who can sign in again on another phone, false for an anonymous one. */
export function isRegistered(account: Partial<Account> | null | undefined): boolean {
  return Boolean(
    account &&
      (account.email || account.vkontakte_id || account.facebook_id || account.google_plus_id || account.apple_id),
  );
}
