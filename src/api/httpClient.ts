/** A small HTTP client over fetch: it sends and reads JSON, has a time limit, and its errors say what went wrong. */
export type RequestOptions = {
  /** Query parameters. Values that are null or undefined are left out; a list is sent as `key[]=a&key[]=b`. */
  params?: Record<string, unknown>;
  /** For this request only. */
  headers?: Record<string, string | undefined>;
  signal?: AbortSignal;
};

export type HttpRequest = RequestOptions & {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  url: string;
  /** A record is sent as JSON, a form unchanged. */
  body?: unknown;
  /** Milliseconds for the whole request. */
  timeout?: number;
};

export type Reply<Data = unknown> = { status: number; data: Data };

const messages = {
  ECONNABORTED: 'timeout',
  ERR_CANCELED: 'canceled',
  ERR_NETWORK: 'network failure',
  ERR_BAD_RESPONSE: 'bad answer',
};

/** Why a request has failed. `response` is defined if the server answered at all. */
export class RequestError extends Error {
  constructor(
    readonly code: keyof typeof messages,
    readonly response?: Reply,
  ) {
    super(response ? `${messages[code]} ${response.status}` : messages[code]);
    this.name = 'RequestError';
  }
}

let hearOfSuccess = () => {};

/** Calls the listener each time that a request has succeeded, whatever it asked for. */
export function onSuccess(listener: () => void) {
  hearOfSuccess = listener;
}

export async function sendRequest<Data>({ signal, timeout, ...request }: HttpRequest): Promise<Reply<Data>> {
  if (signal?.aborted) throw new RequestError('ERR_CANCELED');
  const limit = limited(signal, timeout);
  try {
    const body = encode(request.body);
    const response = await fetch(withParams(request.url, request.params), {
      method: request.method,
      headers: { ...contentType(request.body), ...present(request.headers) },
      body,
      signal: limit.signal,
      keepalive: request.method !== 'GET' && isSmall(body),
    });
    const text = await response.text();
    // an Android phone returns what has arrived by then as if it were complete
    if (limit.signal.aborted) throw new Error();
    const reply = read<Data>(request.method, response.status, text);
    hearOfSuccess();
    return reply;
  } catch (error) {
    if (error instanceof RequestError) throw error;
    if (signal?.aborted) throw new RequestError('ERR_CANCELED');
    throw new RequestError(limit.signal.aborted ? 'ECONNABORTED' : 'ERR_NETWORK');
  } finally {
    limit.release();
  }
}

/**
 * Returns a signal that aborts with the given one, or after `ms` milliseconds. Call `release` when the work has ended.
 */
export function limited(signal: AbortSignal | undefined, ms: number | undefined) {
  const ended = new AbortController();
  const end = () => ended.abort();
  if (signal?.aborted) end();
  signal?.addEventListener('abort', end);
  const timer = ms ? setTimeout(end, ms) : undefined;
  const release = () => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', end);
  };
  return { signal: ended.signal, release };
}

/**
 * Reads a response. A success has a JSON body or none. Anything else is a failure, such as the sign-in page of a
 * hotel's network.
 */
function read<Data>(method: HttpRequest['method'], status: number, text: string): Reply<Data> {
  const [data, isJson] = parse(text);
  const reply = { status, data };
  if (status < 200 || status > 299) throw new RequestError('ERR_BAD_RESPONSE', reply);
  const isCutOff = text ? !isJson && /^\s*["[{]/.test(text) : method === 'GET' && status !== 204;
  // Android's fetch doesn't report a connection that breaks in the middle of a response
  if (isCutOff) throw new RequestError('ERR_NETWORK');
  if (!isJson) throw new RequestError('ERR_BAD_RESPONSE', reply);
  return reply as Reply<Data>;
}

function parse(text: string): [data: unknown, isJson: boolean] {
  if (!text) return [text, true];
  try {
    return [JSON.parse(text), true];
  } catch {
    return [text, false];
  }
}

/** Resolves to a reply's body, or to null after any failure. For callers that need to know no more. */
export const bodyOrNull = <Data>(reply: Promise<Reply<Data>>): Promise<Data | null> =>
  reply.then(
    ({ data }) => data,
    () => null,
  );

/** Resolves to whether a reply has this status. For requests whose status alone tells that they have worked. */
export const hasStatus = (status: number, reply: Promise<{ status: number }>) =>
  reply.then(
    (given) => given.status === status,
    () => false,
  );

/** Joins two parts of an address with exactly one "/" between them. */
export const joinUrl = (base: string, path: string) => `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

function withParams(url: string, params: Record<string, unknown> = {}) {
  const query = Object.entries(params).flatMap(([key, value]) => {
    if (Array.isArray(value)) return value.map((element) => parameter(`${key}[]`, element));
    return value === undefined || value === null ? [] : [parameter(key, value)];
  });
  if (query.length === 0) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}`;
}

const parameter = (key: string, value: unknown) => `${key}=${encodeURIComponent(String(value))}`;

/**
 * Whether a body is small enough for `keepalive`. With it, browsers send a change even after the page has closed, but
 * they refuse more than 64 KB at a time.
 */
const isSmall = (body?: string | FormData) => !body || (typeof body === 'string' && body.length < 2000);

const isForm = (body: unknown) => typeof FormData === 'function' && body instanceof FormData;

/** A form's content type contains its boundary, which only the platform knows. */
const contentType = (body: unknown): Record<string, string> =>
  body === undefined || isForm(body) ? {} : { 'Content-Type': 'application/json' };

function encode(body: unknown) {
  if (body === undefined || typeof body === 'string') return body;
  return isForm(body) ? (body as FormData) : JSON.stringify(body);
}

function present(headers: Record<string, string | undefined> = {}) {
  return Object.fromEntries(Object.entries(headers).filter(([, value]) => value !== undefined)) as Record<
    string,
    string
  >;
}
