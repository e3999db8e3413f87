import { sleep } from '@/general/retries';
import { DEFAULT_TIMEOUT } from '../api';
import { type Reply, RequestError, sendRequest } from '../httpClient';
import type { QueryConfig, QueryResult } from '../storeQueries';

export const isOk = ({ status }: QueryResult) => status >= 200 && status < 300;

/** Sends the request once. */
export async function ask<Body>({
  url,
  options,
  body,
  timeout = DEFAULT_TIMEOUT,
}: QueryConfig<Body>): Promise<QueryResult<Body>> {
  const method = options?.method ?? 'GET';
  try {
    const sendable = method === 'GET' ? undefined : body;
    const reply = await sendRequest<Body>({ ...options, url, method, body: sendable, timeout });
    return { status: reply.status, body: reply.data };
  } catch (error) {
    const reply = error instanceof RequestError ? (error.response as Reply<Body> | undefined) : undefined;
    // a success that isn't JSON comes from some other machine, not from the backend
    const answered = reply && !isOk(reply);
    return answered ? { status: reply.status, body: reply.data } : { status: 0 };
  }
}

const waits = [2_000, 4_000, 8_000, 16_000, 24_000];

/** Sends the request again while the server replies that it took too long (408), with longer and longer pauses. */
export async function askPatiently<Body>(config: QueryConfig<Body>): Promise<QueryResult<Body>> {
  let result = await ask(config);
  for (const wait of waits) {
    if (result.status !== 408) break;
    await sleep(wait);
    result = await ask(config);
  }
  return result;
}
