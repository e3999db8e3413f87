import { settings } from '@/settings';
import {
  type HttpRequest,
  joinUrl,
  limited,
  type Reply,
  RequestError,
  type RequestOptions,
  sendRequest,
} from './httpClient';
import { setIsPoorNetworkRef } from './networkFlags';
import { NetworkErrorDebugger } from './parts/networkReports';

/** Milliseconds that one request to the backend may take. */
export const DEFAULT_TIMEOUT = 24_000;
/** Milliseconds for a request that the backend answers only when its work is done. */
export const ANALYSIS_TIMEOUT = 60_000;
/** Milliseconds before a failed request or report is sent again. */
export const RETRY_TIMEOUT = 2_000;
const maxRetries = 10;

type Headers = Record<string, string | undefined>;
type Options = RequestOptions & {
  /** Milliseconds after which the caller gives up, including all attempts. */
  abortAfter?: number;
  /** Milliseconds for one attempt, in place of `DEFAULT_TIMEOUT`. */
  timeout?: number;
  /** Fails at once if the network is poor, so that the user soon learns of it. */
  isSentOnce?: boolean;
};
/** The user for whom something is changed: `thisUser()` from credentials.ts, or `anyone`. */
export type User = { isHere: () => boolean };
/** For requests that change nothing of the user's: sign-ins, searches, reports. */
export const anyone: User = { isHere: () => true };

type ChangeOptions = Options & {
  /**
   * If this user has gone, the request isn't sent and fails as if cancelled: it would be made in the next user's name.
   */
  user: User;
};

const defaults: { baseURL: string; headers: Headers } = { baseURL: settings.apiHost, headers: {} };

/**
 * The backend. Every request has the current account's headers and a time limit. All but POST are repeated while the
 * network is poor. A failure is a `RequestError`, whose `response` holds the server's answer if there was one.
 */
export const api = {
  get: <Data>(path: string, options?: Options) => send<Data>('GET', path, undefined, options),
  delete: <Data>(path: string, options: ChangeOptions) => send<Data>('DELETE', path, undefined, options),
  post: <Data>(path: string, body: unknown, options: ChangeOptions) => send<Data>('POST', path, body, options),
  patch: <Data>(path: string, body: unknown, options: ChangeOptions) => send<Data>('PATCH', path, body, options),
  put: <Data>(path: string, body: unknown, options: ChangeOptions) => send<Data>('PUT', path, body, options),
  /**
   * Merges `headers` into the default ones; a header without a value is no longer sent. An empty base URL changes
   * nothing.
   */
  update({ headers, baseURL }: { headers?: Headers; baseURL?: string }) {
    defaults.headers = { ...defaults.headers, ...headers };
    defaults.baseURL = baseURL || defaults.baseURL;
  },
};

/** The weather service. Its requests have none of the app's headers, no time limit and only one attempt. */
export const weatherApi = {
  get: <Data>(path: string, options?: RequestOptions) =>
    sendRequest<Data>({ ...options, method: 'GET', url: joinUrl(`${settings.weatherUrl}/data/2.5`, path) }),
};

export const networkErrorDebugger = new NetworkErrorDebugger(
  (report) => api.post('/arbitrary_data/', report, { user: anyone }),
  RETRY_TIMEOUT,
);

/** The `error_code` of a request whose token the backend rejects. */
export const rejectedToken = 7;
let hearOfRejection = () => {};

/** Calls the listener each time that `api` has sent a token and the backend has rejected it. */
export function onRejectedToken(listener: () => void) {
  hearOfRejection = listener;
}

async function send<Data>(
  method: HttpRequest['method'],
  path: string,
  body: unknown,
  options: Options & { user?: User } = {},
) {
  if (options.user?.isHere() === false) throw new RequestError('ERR_CANCELED');
  const limit = limited(options.signal, options.abortAfter);
  const request = {
    method,
    url: joinUrl(defaults.baseURL, path),
    params: options.params,
    // The account may change before the last attempt, but a request must never be repeated with another user's token.
    headers: { ...defaults.headers, ...options.headers },
    body,
    signal: limit.signal,
    timeout: options.timeout ?? DEFAULT_TIMEOUT,
  };
  const report = {
    url: path,
    method: method.toLowerCase(),
    params: body ?? options.params,
    request_key: Math.random(),
  };
  const tellOfRetry = () =>
    networkErrorDebugger.queueReport({ state: 'request_retry', timestamp: Date.now(), ...report });
  try {
    const isSentOnce = method === 'POST' || options.isSentOnce;
    return await (isSentOnce ? sendRequest<Data>(request) : sendUntilAnswered<Data>(request, tellOfRetry));
  } catch (error) {
    const answer = Object((error as RequestError).response?.data) as { error_code?: number };
    if (answer.error_code === rejectedToken && request.headers['X-Pell-Auth-Token']) hearOfRejection();
    throw error;
  } finally {
    limit.release();
  }
}

async function sendUntilAnswered<Data>(request: HttpRequest, tellOfRetry: () => void): Promise<Reply<Data>> {
  let isPoor = false;
  try {
    for (let retriesLeft = maxRetries; ; retriesLeft--) {
      try {
        return await sendRequest<Data>(request);
      } catch (error) {
        if (!comesFromPoorNetwork(error)) throw error;
        isPoor = true;
        setIsPoorNetworkRef(true);
        tellOfRetry();
        if (retriesLeft === 0) throw error;
        await pause(RETRY_TIMEOUT, request.signal);
      }
    }
  } finally {
    if (isPoor) setIsPoorNetworkRef(false);
  }
}

const comesFromPoorNetwork = (error: unknown) =>
  error instanceof RequestError &&
  (error.response ? error.response.status === 502 : error.code === 'ERR_NETWORK' || error.code === 'ECONNABORTED');

/** Waits. Ends early if the request is cancelled. */
async function pause(ms: number, signal: AbortSignal | undefined) {
  const limit = limited(signal, ms);
  if (!limit.signal.aborted) await new Promise((end) => limit.signal.addEventListener('abort', end));
  limit.release();
}
