import { newAccessToken } from '../../accounts';
import { ApiError, errorCodes } from '../../general/errors';
import type { User } from '../../users';
import { accountOf } from '../profiles/account';

/** The body of every sign-in call. Each engine only sends the fields that it needs. */
export interface SignInBody {
  engine: string;
  credentials: Record<string, string | undefined>;
  profile: Record<string, string | undefined>;
  fcm_token: string;
  origin: string;
}

/** The example by which `readJson` checks the body. */
export const signInBody: SignInBody = {
  engine: '',
  credentials: {
    ...{ email: '', password: '', ephemeral_token: '', login_code: '', restore_code: '' },
    ...{ access_token: '', user_id: '' },
  },
  profile: { gender: '', locale: '', nick_name: '' },
  fcm_token: '',
  origin: '',
};

/** Signs a device in. Returns the reply of every sign-in call. */
export function signIn(user: User, { fcm_token }: Partial<SignInBody> = {}) {
  if (fcm_token && !user.fcmTokens.includes(fcm_token)) user.fcmTokens.push(fcm_token);
  return { access_token: newAccessToken(user), user_id: user.profile.user_id, user: accountOf(user) };
}

export const unknownEngine = () => new ApiError(400, errorCodes.general, 'This way to sign in is not known');
export const wrongCredentials = () => new ApiError(401, errorCodes.wrongCredentials, 'Wrong e-mail or password');
export const credentialsMissing = () => new ApiError(400, errorCodes.credentialsMissing, 'Something is left out');
