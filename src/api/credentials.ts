import { forgetInMemory, sharedState } from '@/state/sharedState';
import { api, type User } from './api';
import { deviceHeaders } from './deviceHeaders';
import { dropRepliesOfAccount } from './latest';

type Credentials = {
  accessToken?: string;
  userId?: string;
};

/** For whom requests are sent now. In memory only: the store keeps tokens in the phone's secure storage. */
export const credentials: Readonly<Credentials> & { since: number } = { since: 0 };

/** The same user's id, for what has to be asked anew when they change: `useShared(currentUser)`. */
export const currentUser = sharedState<string | undefined>(undefined, { outlastsUser: true });

/** How often a user has left, or given way to another one. */
let changes = 0;

/**
 * Whoever uses the app at this moment. Every request that changes something wants them, and isn't sent once they are gone:
 *
 *     const user = thisUser(); // before the first await
 *     const photo = await fitPhoto(uri);
 *     await api.post('photos', photo, { user });
 *
 * A guest who has got their first account meanwhile is the same user.
 */
export function thisUser(): User {
  const now = changes;
  return { isHere: () => now === changes };
}

/** The same for what is shown or stored: call it before an `await`. The check it returns tells whether the user is still here. */
export const rememberUser = () => thisUser().isHere;

export const defaultHeaders = () => ({ ...deviceHeaders(), 'X-Pell-Auth-Token': credentials.accessToken });

/** The one way to become another user, or nobody: all requests follow at once. */
export function setCredentials({ accessToken, userId }: Credentials) {
  const isAnother = credentials.userId && userId !== credentials.userId;
  if (isAnother) changes++;
  if (isAnother) dropRepliesOfAccount();
  Object.assign(credentials, { accessToken, userId, since: Date.now() });
  api.update({ headers: defaultHeaders() });
  if (isAnother) forgetInMemory({ hasSignedOut: !userId }); // late: what is asked anew from here on is asked for the new user
  currentUser.set(userId);
}
