/** Pauses, repeated attempts and time limits. */
export const sleep = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/**
 * Calls the operation again, after a pause, only if it throws: up to `times` more. A promise that it returns is passed
 * on at once, so there is no further attempt if that promise rejects.
 */
export async function retries<Result>(operation: () => Result, times = 5, delay = 0): Promise<Awaited<Result>> {
  for (let left = times; ; left--) {
    let result: Result;
    try {
      result = operation();
    } catch (error) {
      if (left <= 0) throw error;
      await sleep(delay);
      continue;
    }
    return await result;
  }
}

/**
 * Loads one of the app's own files. Makes up to three attempts, a second apart, as the connection may have failed only
 * for a moment.
 */
export async function persistently<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (let left = 2; left > 0; left--) {
    try {
      return await ask();
    } catch {
      await sleep(1000);
    }
  }
  return ask();
}

/**
 * Sends a request and, while the response is an error, sends it again after a second, up to `times` more. Resolves to
 * the last response.
 */
export async function fetchRetry(url: string, options: RequestInit = {}, times = 0): Promise<Response> {
  const response = await fetch(url, options);
  if (response.ok || times <= 0) return response;
  await sleep(1000);
  return fetchRetry(url, options, times - 1);
}

/** Returns a signal that aborts its requests after `ms` milliseconds. */
export function newAbortSignal(ms = 0): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), ms);
  return controller.signal;
}

const abortMarks = ['ECONNABORTED', 'ERR_CANCELED', 'AbortError', 'TimeoutError', 'Aborted', 'canceled'];
/** The message of phones' fetch for a request that was cancelled or timed out. The error has no name of its own. */
const abortedFetch = /^fetch failed:.*(aborted|cancell?ed)/s;

/** Whether a request was cancelled or ran out of time, rather than being refused. */
export function isAbortRequestError(error: unknown): boolean {
  const { code, name, message, isCancelled } = Object(error) as Record<string, unknown>;
  const marks = [code, name, message].map(String);
  return Boolean(isCancelled) || marks.some((mark) => abortMarks.includes(mark) || abortedFetch.test(mark));
}

/** Rejects if the promise takes longer than `ms` milliseconds. */
export async function withTimeLimit<Result>(promise: Promise<Result>, ms: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error(`Not done after ${ms} ms`)), ms);
  });
  return Promise.race([promise, timeUp]).finally(() => clearTimeout(timer));
}
