import { settings } from '@/settings';
import type { RootState } from '@/state/store';
import { defaultHeaders } from '../credentials';
import type { QueryConfig, QueryResult } from '../storeQueries';

type Source = { getState: () => Pick<RootState, 'apiHost' | 'token' | 'FCMToken' | 'refCode'> };
type Method = NonNullable<NonNullable<QueryConfig['options']>['method']>;
type Extras<Body> = Omit<QueryConfig<Body>, 'url' | 'options'> & { signal?: AbortSignal };

let host: string = settings.apiHost;
let source: Source | undefined;

/** Once the state is restored: queries go to its host, and sign-ins carry its tokens. */
export function subscribeToStore(store: Source) {
  source = store;
  host = store.getState().apiHost;
}

/** A request for `readQuery` and `writeQuery`, in the name of whoever is signed in at this moment. */
export const query = <Body>(
  method: Method,
  path: string,
  { signal, ...rest }: Extras<Body> = {},
): QueryConfig<Body> => ({
  url: host + path,
  options: { method, headers: defaultHeaders(), signal },
  ...rest,
});

/** Whether the backend has decided. A dead line, a busy server or the page of some other machine decides nothing. */
export function isJudged({ status, body }: QueryResult) {
  const isRefusal = status >= 400 && status < 500 && status !== 429 && 'error_code' in Object(body);
  return isRefusal || (status >= 200 && status < 300);
}

/** Whether a request went to the calls that sign in: there, a refusal says nothing about the current sign-in. */
export const isSignIn = (url: string) => url.startsWith(`${host}authorize/`);

/** What the phone hands over with a sign-in; what isn't known is left out of the request. */
export function storedTokens() {
  const { token, FCMToken, refCode } = source?.getState() ?? {};
  return {
    ephemeral_token: token?.token || undefined,
    fcm_token: FCMToken === 'NO_TOKEN_PROVIDED' ? undefined : FCMToken || undefined,
    referral_code: refCode === 'NO_CODE_PROVIDED' ? undefined : refCode || undefined,
  };
}
