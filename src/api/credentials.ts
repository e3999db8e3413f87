import { forgetInMemory, sharedState } from '@/state/sharedState';
import { api } from './api';
import { deviceHeaders } from './deviceHeaders';
import { dropRepliesOfAccount } from './latest';

type Credentials = {
  accessToken?: string;
  userId?: string;
  /** Lets a registration or sign-in take the anonymous account over. */
  anonymousToken?: string;
};

/** For whom requests are sent now. In memory only: the store keeps tokens in the phone's secure storage. */
export const credentials: Readonly<Credentials> & { since: number } = { since: 0 };

/** The same user's id, for what has to be asked anew when they change: `useShared(currentUser)`. */
export const currentUser = sharedState<string | undefined>(undefined, { outlastsUser: true });

/** Remembers who the user is and tells later whether they still are: what ends late is kept for nobody else. */
export function rememberUser(): () => boolean {
  const { userId } = credentials;
  return () => credentials.userId === userId;
}

export const defaultHeaders = () => ({ ...deviceHeaders(), 'X-Pell-Auth-Token': credentials.accessToken });

/** The one way to become another user, or nobody: all requests follow at once. */
export function setCredentials({ accessToken, userId, anonymousToken }: Credentials) {
  const isSameUser = userId === credentials.userId;
  const isAnother = credentials.userId && !isSameUser;
  if (isAnother) dropRepliesOfAccount();
  Object.assign(credentials, {
    accessToken,
    userId,
    anonymousToken: anonymousToken ?? (isSameUser ? credentials.anonymousToken : undefined),
    since: Date.now(),
  });
  api.update({ headers: defaultHeaders() });
  if (isAnother) forgetInMemory({ hasSignedOut: !userId }); // late: what is asked anew from here on is asked for the new user
  currentUser.set(userId);
}
