import { askOutside } from './outside';
import { choose } from './socialAccounts';

export type GoogleAccount = { user_id: string; idToken: string; email?: string };
export type AppleAccount = { user: string; authorizationCode: string; identityToken: string; email?: string };

/** Opens the service's sign-in window. Resolves to null if the user closes it. */
export const signInWithGoogle = async (): Promise<GoogleAccount | null> =>
  choose(await askOutside<GoogleAccount[]>('social/google'));
/** The same, but the app may also read the account's mails, this one time. */
export const signInToMailbox = async (): Promise<GoogleAccount | null> =>
  choose(await askOutside<GoogleAccount[]>('social/mail'));
export const signInWithApple = async (): Promise<AppleAccount | null> =>
  choose(await askOutside<AppleAccount[]>('social/apple'));
