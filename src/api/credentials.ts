import { forgetInMemory } from '@/state/sharedState';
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
  if (isAnother) forgetInMemory(); // last: what is asked anew from here on is asked for the new user
}
