/** A small HTTP client over fetch: JSON in and out, a time limit, and failures that tell what went wrong. */
export type RequestOptions = {
  /** Query parameters: absent values are left out, a list is sent as `key[]=a&key[]=b`. */
  params?: Record<string, unknown>;
  /** For this request only. */
  headers?: Record<string, string | undefined>;
  signal?: AbortSignal;
};

export type HttpRequest = RequestOptions & {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  url: string;
  /** A record is sent as JSON, a form as it is. */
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

/** Why a request gave no result. `response` is there when the server answered at all. */
export class RequestError extends Error {
  constructor(
    readonly code: keyof typeof messages,
    readonly response?: Reply,
  ) {
    super(response ? `${messages[code]} ${response.status}` : messages[code]);
    this.name = 'RequestError';
  }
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
    if (limit.signal.aborted) throw new Error(); // an Android phone hands over what has come by then, as if it were all
    return read<Data>(request.method, response.status, text);
  } catch (error) {
    if (error instanceof RequestError) throw error;
    if (signal?.aborted) throw new RequestError('ERR_CANCELED');
    throw new RequestError(limit.signal.aborted ? 'ECONNABORTED' : 'ERR_NETWORK');
  } finally {
    limit.release();
  }
}

/** A signal that fires with the given one or when the time is up. Release it when the work has ended. */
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

/** A success has a JSON body or none; anything else, like the page of a hotel's network, is a failure. */
function read<Data>(method: HttpRequest['method'], status: number, text: string): Reply<Data> {
  const [data, isJson] = parse(text);
  const reply = { status, data };
  if (status < 200 || status > 299) throw new RequestError('ERR_BAD_RESPONSE', reply);
  const isCutOff = text ? !isJson && /^\s*["[{]/.test(text) : method === 'GET' && status !== 204;
  if (isCutOff) throw new RequestError('ERR_NETWORK'); // Android's fetch doesn't tell of a line that breaks within the answer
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

/** The body of a reply; null after any failure, for callers that need no more. */
export const bodyOrNull = <Data>(reply: Promise<Reply<Data>>): Promise<Data | null> =>
  reply.then(
    ({ data }) => data,
    () => null,
  );

/** For calls whose status alone tells that they worked. */
export const hasStatus = (status: number, reply: Promise<{ status: number }>) =>
  reply.then(
    (given) => given.status === status,
    () => false,
  );

/** Joins with exactly one "/", however the two end and begin. */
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

/** Browsers let a change reach the backend after its page has closed, but refuse more than 64 KB at a time. */
const isSmall = (body?: string | FormData) => !body || (typeof body === 'string' && body.length < 2000);

const isForm = (body: unknown) => typeof FormData === 'function' && body instanceof FormData;

/** A form's type carries its boundary, which only the platform knows. */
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
