import { fetchRetry, isAbortRequestError, newAbortSignal, retries, withTimeLimit } from './retries';

beforeEach(() => jest.useFakeTimers());

test('a call that throws is made again, five times more at most', async () => {
  const broken = jest.fn(() => {
    throw new Error('broken');
  });
  await Promise.all([expect(retries(broken)).rejects.toThrow('broken'), jest.runAllTimersAsync()]);
  expect(broken).toHaveBeenCalledTimes(6);
});

test('a call whose promise fails later is not repeated', async () => {
  const late = jest.fn(async () => Promise.reject(new Error('late')));
  await expect(retries(late)).rejects.toThrow('late');
  expect(late).toHaveBeenCalledTimes(1);
});

test.each([
  [3, 4],
  [0, 1],
  [undefined, 1],
])('after a bad answer, the request is repeated %s times, a second apart', async (times, requests) => {
  global.fetch = jest.fn(async () => new Response(null, { status: 500 }));
  const answer = fetchRetry('http://storage/photo', {}, times);
  await jest.advanceTimersByTimeAsync((requests - 1) * 1000);
  expect((await answer).status).toBe(500);
  expect(fetch).toHaveBeenCalledTimes(requests);
});

test('a signal fires when its time is up', () => {
  const signals = [newAbortSignal(), newAbortSignal(1000)];
  jest.advanceTimersByTime(1);
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
  jest.advanceTimersByTime(999);
  expect(signals[1].aborted).toBe(true);
});

test('a promise that takes too long is rejected', async () => {
  const waits = [withTimeLimit(new Promise(() => {}), 1000), withTimeLimit(Promise.resolve('in time'), 1000)];
  const results = Promise.allSettled(waits);
  await jest.advanceTimersByTimeAsync(1000);
  expect((await results).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
  expect(jest.getTimerCount()).toBe(0);
});

test.each([
  [{ code: 'ECONNABORTED' }, true],
  [{ code: 'ERR_CANCELED' }, true],
  [new DOMException('This operation was aborted', 'AbortError'), true],
  [new Error('Aborted'), true],
  [new Error('fetch failed: The operation was aborted.'), true],
  [new Error('fetch failed: Fetch request has been canceled'), true],
  [new Error('fetch failed: The network connection was lost.'), false],
  [{ isCancelled: true }, true],
  [{ code: 'ERR_BAD_RESPONSE', response: { status: 500 } }, false],
  [undefined, false],
  [null, false],
])('cancelled or out of time: %p', (error, isAbort) => {
  expect(isAbortRequestError(error)).toBe(isAbort);
});
