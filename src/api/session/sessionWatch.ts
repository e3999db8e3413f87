import type { QueryError } from '@/state/queryState';
import type { Store } from '@/state/store';
import { onRejectedToken, rejectedToken } from '../api';
import { credentials } from '../credentials';
import { readQuery } from '../storeQueries';
import { profileQueries } from '../storeQueries/profileQueries';
import { isSignIn } from '../storeQueries/query';

/**
 * Calls `onRejected` when the server no longer accepts the token of the current sign-in, but not again until that call
 * has ended.
 */
export function watchSession({ getState, subscribe, dispatch }: Store, onRejected: () => Promise<void>) {
  let known = getState().queryErrors;
  let isAsking = false;
  let isTold = false;

  /**
   * A request outside of the store may be rejected for other reasons, or too late. So this reads the profile, to see
   * whether the token still works.
   */
  onRejectedToken(async () => {
    if (isAsking) return;
    isAsking = true;
    await dispatch(readQuery(profileQueries.me()));
    isAsking = false;
  });

  subscribe(() => {
    const { queryErrors, queryRecords } = getState();
    if (queryErrors === known) return;
    const recent = Object.keys(queryErrors).filter((key) => queryErrors[key] !== known[key]);
    known = queryErrors;
    if (isTold || !recent.some((key) => endsSession(queryErrors[key], queryRecords[key].sentAt))) return;
    isTold = true;
    void onRejected().finally(() => {
      isTold = false;
    });
  });
}

/**
 * Whether an error means that the session has ended. Wrong passwords have the same code, and a request that was sent
 * before the last sign-in says nothing about the current one.
 */
function endsSession({ url, responseBody }: QueryError, sentAt: number) {
  const { error_code, error_message } = Object(responseBody) as { error_code?: number; error_message?: string };
  const isAboutPassword = isSignIn(url) || error_message === 'Invalid old password value';
  return error_code === rejectedToken && !isAboutPassword && !!credentials.accessToken && sentAt >= credentials.since;
}
