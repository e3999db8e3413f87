/** Pauses, repeated attempts and time limits. */
export const sleep = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/**
 * Calls again, after a pause, only when the call itself throws: up to `times` more. What it returns is handed back at
 * once, so a promise that fails later reaches the caller without another attempt.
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

/** Asks for a file of the app's own, up to three times with a second between them: the line may only have hiccuped. */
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

/** Sends the request again, a second later, while the answer is bad: up to `times` more. The last answer counts. */
export async function fetchRetry(url: string, options: RequestInit = {}, times = 0): Promise<Response> {
  const response = await fetch(url, options);
  if (response.ok || times <= 0) return response;
  await sleep(1000);
  return fetchRetry(url, options, times - 1);
}

/** Cancels the requests that carry it once the time is up. */
export function newAbortSignal(ms = 0): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), ms);
  return controller.signal;
}

const abortMarks = ['ECONNABORTED', 'ERR_CANCELED', 'AbortError', 'TimeoutError', 'Aborted', 'canceled'];
/** What phones' fetch says of both; its errors have no name of their own. */
const abortedFetch = /^fetch failed:.*(aborted|cancell?ed)/s;

/** Whether a request was cancelled or ran out of time, rather than being refused. */
export function isAbortRequestError(error: unknown): boolean {
  const { code, name, message, isCancelled } = Object(error) as Record<string, unknown>;
  const marks = [code, name, message].map(String);
  return Boolean(isCancelled) || marks.some((mark) => abortMarks.includes(mark) || abortedFetch.test(mark));
}

/** Fails when the promise takes longer. */
export async function withTimeLimit<Result>(promise: Promise<Result>, ms: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error(`Not done after ${ms} ms`)), ms);
  });
  return Promise.race([promise, timeUp]).finally(() => clearTimeout(timer));
}
