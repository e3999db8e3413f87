import type { QueryError } from '@/state/queryState';
import type { Store } from '@/state/store';
import { onRejectedToken, rejectedToken } from './api';
import { credentials } from './credentials';
import { readQuery } from './storeQueries';
import { profileQueries } from './storeQueries/profileQueries';
import { isSignIn } from './storeQueries/query';

/** Calls when the server no longer takes the token of the current sign-in: once, until that call has ended. */
export function watchSession({ getState, subscribe, dispatch }: Store, onRejected: () => Promise<void>) {
  let known = getState().queryErrors;
  let isAsking = false;
  let isTold = false;

  /** Outside the store a rejection can have other reasons, or come late: the profile tells how things are. */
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

/** Wrong passwords have the same code, and a request sent before the last sign-in says nothing about this one. */
function endsSession({ url, responseBody }: QueryError, sentAt: number) {
  const { error_code, error_message } = Object(responseBody) as { error_code?: number; error_message?: string };
  const isAboutPassword = isSignIn(url) || error_message === 'Invalid old password value';
  return error_code === rejectedToken && !isAboutPassword && !!credentials.accessToken && sentAt >= credentials.since;
}
