import { signInWithApple, signInWithGoogle } from '@/device/socialSignIn';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

export const modes = { APPLE: 'apple', GOOGLE: 'google', EMAIL: 'email' } as const;
export type Mode = (typeof modes)[keyof typeof modes];

/** The user's account at Google or Apple, and the proof of it for our backend. */
export type SocialAuthPayload = {
  user_id: string;
  access_token: string;
  email?: string;
  engine: 'google_plus' | 'apple_id';
};

/** Each function opens the service's own window. Resolves to null if the user closes it. */
export const askSocialAccount: Record<Exclude<Mode, 'email'>, () => Promise<SocialAuthPayload | null>> = {
  async google() {
    const account = await signInWithGoogle();
    if (!account) return null;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileGoogleAuth);
    const { user_id, idToken, email } = account;
    return { user_id, access_token: idToken, email, engine: 'google_plus' };
  },
  async apple() {
    const account = await signInWithApple();
    if (!account) return null;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileAppleAuth);
    const { user, authorizationCode, identityToken } = account;
    return { user_id: user, access_token: authorizationCode, email: emailIn(identityToken), engine: 'apple_id' };
  },
};

/** Apple sends the e-mail address only inside the identity token (a JSON Web Token), which may be missing. */
function emailIn(token?: string) {
  const claims = token?.split('.')[1];
  if (!claims) return undefined;
  const { email } = JSON.parse(atob(claims.replace(/-/g, '+').replace(/_/g, '/'))) as { email?: string };
  return email;
}
