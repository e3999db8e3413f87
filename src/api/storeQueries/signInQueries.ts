import { longLocaleName } from '@/i18n/locale';
import { type Account, defaultAccount, type SignIn } from '../account';
import { credentials, setCredentials } from '../credentials';
import { query, storedTokens } from './query';

type EmailForm = { email?: string; password?: string; gender?: Account['gender'] };
type SocialAccount = { engine: string; user_id: string; access_token: string; email?: string; origin?: string };

export const signInQueries = {
  createEphemeralAccount(signal: AbortSignal) {
    const { referral_code, fcm_token } = storedTokens();
    const profile = { gender: defaultAccount.gender }; // the first question may change it
    const body = { engine: 'ephemeral', credentials: {}, profile, referral_code, fcm_token, long_live: true };
    return quietSignIn('authorize/register', body, signal);
  },

  loginByEphemeralToken: (ephemeral_token: string) =>
    quietSignIn('authorize/auth', { engine: 'ephemeral', credentials: { ephemeral_token }, long_live: true }),

  register(form: EmailForm, nick_name: string, origin?: string) {
    const { ephemeral_token, fcm_token } = storedTokens();
    return signIn('authorize/register', {
      engine: 'email',
      credentials: { email: form.email?.trim() ?? '', password: form.password, ephemeral_token },
      profile: { nick_name, gender: form.gender || undefined, locale: longLocaleName },
      fcm_token,
      long_live: true,
      origin,
    });
  },

  loginByEmail(form: EmailForm, email = form.email, password = form.password) {
    const { ephemeral_token, fcm_token } = storedTokens();
    const credentials = { email, password, ephemeral_token };
    return signIn('authorize/auth', { engine: 'email', credentials, fcm_token, long_live: true });
  },

  SSOauth: ({ engine, user_id, access_token, email, origin }: SocialAccount) =>
    signIn('authorize/social', {
      engine,
      origin,
      credentials: { access_token, user_id, ephemeral_token: storedTokens().ephemeral_token, email },
      long_live: true,
    }),

  /** Signs in with the code from a link. */
  loginByToken: (login_code: string) => signIn('authorize/auth', { engine: 'login_code', credentials: { login_code } }),

  /** Signs in with the one-time token from a link. */
  loginByNewToken: (token: string) => signIn('authorize/one_time_url', { token }),

  restorePassword: ({ email }: EmailForm) =>
    query('POST', 'authorize/restore', { body: { engine: 'email', credentials: { email } } }),
};

/** A sign-in that the user has asked for. It replaces whoever was signed in. */
const signIn = (path: string, body: object) =>
  query<SignIn>('POST', path, {
    body,
    signsIn: true,
    entities: (reply) => ({ authInformation: accept(reply), account: reply.user }),
  });

/** A sign-in that the app makes by itself. A late reply doesn't replace a user who has signed in meanwhile. */
const quietSignIn = (path: string, body: object, signal?: AbortSignal) =>
  query<SignIn>('POST', path, {
    body,
    signal,
    entities: (reply) => (isWanted(reply) ? { authInformation: accept(reply) } : {}),
  });

const isWanted = ({ user_id }: SignIn) => !credentials.userId || credentials.userId === user_id;

/** Makes the user of the reply the current one. */
function accept(reply: SignIn) {
  if (!reply.access_token || !reply.user_id || !reply.user) throw new Error('Not a sign-in');
  setCredentials({ accessToken: reply.access_token, userId: reply.user_id });
  return reply;
}
