import type { SignIn } from '@/api/account';
import { loggedIn } from '@/api/apiAuth';
import { thisUser } from '@/api/credentials';
import { sendWithin } from '@/api/outbox';
import { Queries, type QueryConfig, readQuery, writeQuery } from '@/api/storeQueries';
import type { AppDispatch } from '@/state/store';

const waitMs = 3000;

/**
 * Sends a sign-in. The reply counts also when the user has given up waiting: the server has carried it out, and the guest
 * who sent it is that user now. `isGivenUp` tells then that nobody is to be led on.
 */
export const sendSignIn = (config: QueryConfig<SignIn>, signal: AbortSignal) => async (dispatch: AppDispatch) => {
  const user = thisUser();
  await sendWithin(waitMs); // the account takes over what the backend knows of the guest by then
  let isGivenUp = false;
  const entities: typeof config.entities = (reply, stored) => {
    isGivenUp = signal.aborted; // from here on it is: the new user ends all attempts
    return user.isHere() ? config.entities!(reply, stored) : {};
  };
  const result = await dispatch(writeQuery({ ...config, entities }, user));
  if (isGivenUp) loggedIn(dispatch);
  if (!result.body) void dispatch(readQuery(Queries.me())); // without an answer, too, it may have been carried out
  return { ...result, isGivenUp };
};
