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
import { NetworkErrorDebugger } from './networkReports';

/** Milliseconds that one request to the backend may take. */
export const DEFAULT_TIMEOUT = 24_000;
/** The same for one that is answered only when its work is done. */
export const ANALYSIS_TIMEOUT = 60_000;
/** Milliseconds before a failed request or report is sent again. */
export const RETRY_TIMEOUT = 2_000;
const maxRetries = 10;

type Headers = Record<string, string | undefined>;
type Options = RequestOptions & {
  /** Milliseconds after which the caller gives up, further attempts included. */
  abortAfter?: number;
  /** Milliseconds in place of `DEFAULT_TIMEOUT`. */
  timeout?: number;
  /** Fails at once on a poor network, so that the user soon hears of it. */
  isSentOnce?: boolean;
};
/** In whose name something is changed: `thisUser()` of credentials.ts, or `anyone`. */
export type User = { isHere: () => boolean };
/** For requests that change nothing of a user's: sign-ins, searches, reports. */
export const anyone: User = { isHere: () => true };

type ChangeOptions = Options & {
  /** Once they are gone the request fails unsent, like a cancelled one: it would be made in the name of the next user. */
  user: User;
};

const defaults: { baseURL: string; headers: Headers } = { baseURL: settings.apiHost, headers: {} };

/**
 * The backend. Every call carries the headers of the current account and has its time limit. All but POST are sent again
 * while the network is poor. A failure is a `RequestError`, with the server's answer in `response` if there was one.
 */
export const api = {
  get: <Data>(path: string, options?: Options) => send<Data>('GET', path, undefined, options),
  delete: <Data>(path: string, options: ChangeOptions) => send<Data>('DELETE', path, undefined, options),
  post: <Data>(path: string, body: unknown, options: ChangeOptions) => send<Data>('POST', path, body, options),
  patch: <Data>(path: string, body: unknown, options: ChangeOptions) => send<Data>('PATCH', path, body, options),
  put: <Data>(path: string, body: unknown, options: ChangeOptions) => send<Data>('PUT', path, body, options),
  /** Lays `headers` over the default ones (one without a value is sent no more); an empty base URL changes nothing. */
  update({ headers, baseURL }: { headers?: Headers; baseURL?: string }) {
    defaults.headers = { ...defaults.headers, ...headers };
    defaults.baseURL = baseURL || defaults.baseURL;
  },
};

/** The weather service: no headers of ours, no time limit and no second attempt. */
export const weatherApi = {
  get: <Data>(path: string, options?: RequestOptions) =>
    sendRequest<Data>({ ...options, method: 'GET', url: joinUrl(`${settings.weatherUrl}/data/2.5`, path) }),
};

export const networkErrorDebugger = new NetworkErrorDebugger(
  (report) => api.post('/arbitrary_data/', report, { user: anyone }),
  RETRY_TIMEOUT,
);

/** The `error_code` of a request whose token the backend doesn't take. */
export const rejectedToken = 7;
let hearOfRejection = () => {};

/** Calls at every request of `api` that went out with a token and was rejected. */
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
    // The account may change before the last attempt: what was asked with one token is never sent with another.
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

/** Ends early when the request is cancelled meanwhile. */
async function pause(ms: number, signal: AbortSignal | undefined) {
  const limit = limited(signal, ms);
  if (!limit.signal.aborted) await new Promise((end) => limit.signal.addEventListener('abort', end));
  limit.release();
}
