import { settings } from '@/settings';
import type { RootState } from '@/state/store';
import { defaultHeaders } from '../credentials';
import type { QueryConfig, QueryResult } from '../storeQueries';

type Source = { getState: () => Pick<RootState, 'apiHost' | 'token' | 'FCMToken' | 'refCode'> };
type Method = NonNullable<NonNullable<QueryConfig['options']>['method']>;
type Extras<Body> = Omit<QueryConfig<Body>, 'url' | 'options'> & { signal?: AbortSignal };

let host: string = settings.apiHost;
let source: Source | undefined;

/** Call it when the state has been restored. Requests then go to the state's host, and sign-ins carry its tokens. */
export function subscribeToStore(store: Source) {
  source = store;
  host = store.getState().apiHost;
}

/** Creates a request for `readQuery` and `writeQuery`, in the name of the user who is signed in at this moment. */
export const query = <Body>(
  method: Method,
  path: string,
  { signal, ...rest }: Extras<Body> = {},
): QueryConfig<Body> => ({
  url: host + path,
  options: { method, headers: defaultHeaders(), signal },
  ...rest,
});

/**
 * Whether the backend has accepted or refused the request. After a lost connection, an overloaded server or a page
 * from some other machine, that is still open.
 */
export function isJudged({ status, body }: QueryResult) {
  const isRefusal = status >= 400 && status < 500 && status !== 429 && 'error_code' in Object(body);
  return isRefusal || (status >= 200 && status < 300);
}

/** Whether a request was a sign-in. If a sign-in is refused, that says nothing about the current session. */
export const isSignIn = (url: string) => url.startsWith(`${host}authorize/`);

/** What the phone sends along with a sign-in. Unknown values are left out of the request. */
export function storedTokens() {
  const { token, FCMToken, refCode } = source?.getState() ?? {};
  return {
    ephemeral_token: token?.token || undefined,
    fcm_token: FCMToken === 'NO_TOKEN_PROVIDED' ? undefined : FCMToken || undefined,
    referral_code: refCode === 'NO_CODE_PROVIDED' ? undefined : refCode || undefined,
  };
}
