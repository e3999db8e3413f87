import type { SignIn } from '@/api/account';
import { loggedIn } from '@/api/apiAuth';
import { thisUser } from '@/api/credentials';
import { sendWithin } from '@/api/outbox';
import { Queries, type QueryConfig, readQuery, writeQuery } from '@/api/storeQueries';
import type { AppDispatch } from '@/state/store';

const waitMs = 3000;

/**
 * Sends a sign-in. A reply counts even if the user has given up waiting: the backend has signed them in, so the guest
 * is that user now. `isGivenUp` tells the caller to open no further screen then.
 */
export const sendSignIn = (config: QueryConfig<SignIn>, signal: AbortSignal) => async (dispatch: AppDispatch) => {
  const user = thisUser();
  // send the guest's unsaved changes first: the account takes over only what the backend knows
  await sendWithin(waitMs);
  let isGivenUp = false;
  const entities: typeof config.entities = (reply, stored) => {
    isGivenUp = signal.aborted; // read it now: storing the new user aborts all attempts
    return user.isHere() ? config.entities!(reply, stored) : {};
  };
  const result = await dispatch(writeQuery({ ...config, entities }, user));
  if (isGivenUp) loggedIn(dispatch);
  // without a reply the sign-in may have succeeded all the same
  if (!result.body) void dispatch(readQuery(Queries.me()));
  return { ...result, isGivenUp };
};
