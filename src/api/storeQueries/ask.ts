import { sleep } from '@/general/retries';
import { DEFAULT_TIMEOUT } from '../api';
import { type Reply, RequestError, sendRequest } from '../httpClient';
import type { QueryConfig, QueryResult } from '../storeQueries';

export const isOk = ({ status }: QueryResult) => status >= 200 && status < 300;

/** Sends the request once. */
export async function ask<Body>({ url, options, body }: QueryConfig<Body>): Promise<QueryResult<Body>> {
  const method = options?.method ?? 'GET';
  try {
    const sendable = method === 'GET' ? undefined : body;
    const reply = await sendRequest<Body>({ ...options, url, method, body: sendable, timeout: DEFAULT_TIMEOUT });
    return { status: reply.status, body: reply.data };
  } catch (error) {
    const reply = error instanceof RequestError ? (error.response as Reply<Body> | undefined) : undefined;
    const answered = reply && !isOk(reply); // a success that isn't JSON is some other machine's page: no answer of ours
    return answered ? { status: reply.status, body: reply.data } : { status: 0 };
  }
}

const waits = [2_000, 4_000, 8_000, 16_000, 24_000];

/** Asks again, with longer and longer waits, while the server says that it took too long. */
export async function askPatiently<Body>(config: QueryConfig<Body>): Promise<QueryResult<Body>> {
  let result = await ask(config);
  for (const wait of waits) {
    if (result.status !== 408) break;
    await sleep(wait);
    result = await ask(config);
  }
  return result;
}
