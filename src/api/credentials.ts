import { forgetInMemory, sharedState } from '@/state/sharedState';
import { api, type User } from './api';
import { dropRepliesOfAccount } from './latest';
import { deviceHeaders } from './parts/deviceHeaders';

type Credentials = {
  accessToken?: string;
  userId?: string;
};

/**
 * The user for whom requests are sent now. Kept in memory only; the store keeps tokens in the phone's secure storage.
 */
export const credentials: Readonly<Credentials> & { since: number } = { since: 0 };

/** The current user's id, for components that must reload when the user changes: `useShared(currentUser)`. */
export const currentUser = sharedState<string | undefined>(undefined, { outlastsUser: true });

/** How often a user has signed out or was replaced by another one. */
let changes = 0;

/**
 * Returns whoever uses the app at this moment. Every request that changes something needs it, and isn't sent once that
 * user has gone:
 *
 *     const user = thisUser(); // before the first await
 *     const photo = await fitPhoto(uri);
 *     await api.post('photos', photo, { user });
 *
 * A guest who has got their first account meanwhile is still the same user.
 */
export function thisUser(): User {
  const now = changes;
  return { isHere: () => now === changes };
}

/**
 * The same check for what is shown or stored. Call it before an `await`: the function that it returns tells whether
 * the user is still here.
 */
export const rememberUser = () => thisUser().isHere;

export const defaultHeaders = () => ({ ...deviceHeaders(), 'X-Pell-Auth-Token': credentials.accessToken });

/** Changes the user, or signs out. Nothing else may do so. All later requests are sent for the new user. */
export function setCredentials({ accessToken, userId }: Credentials) {
  const isAnother = credentials.userId && userId !== credentials.userId;
  if (isAnother) changes++;
  if (isAnother) dropRepliesOfAccount();
  Object.assign(credentials, { accessToken, userId, since: Date.now() });
  api.update({ headers: defaultHeaders() });
  // after the new headers are set: what reloads because of this is requested for the new user
  if (isAnother) forgetInMemory({ hasSignedOut: !userId });
  currentUser.set(userId);
}
