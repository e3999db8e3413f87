import { type HttpRequest, sendRequest } from './httpClient';

const ask = (method: HttpRequest['method'] = 'GET') =>
  sendRequest({ method, url: 'http://backend/looks', timeout: 20 }).then(
    ({ data }) => data,
    ({ code }) => code,
  );

describe('an Android phone returns an incomplete answer as if it were complete', () => {
  test.each(['{"items":[{"id":1},{"i', '', '[]'])('when the request runs out of time: %j', async (received) => {
    global.fetch = async (_, { signal } = {}) => {
      const text = () => new Promise((done) => signal?.addEventListener('abort', () => done(received)));
      return { status: 200, text } as Response;
    };
    expect(await ask()).toBe('ECONNABORTED');
  });

  test.each<[string, number, HttpRequest['method'], unknown]>([
    ['{"items":[{"id":1},{"i', 200, 'GET', 'ERR_NETWORK'],
    ['{"items":[{"id":1},{"i', 200, 'POST', 'ERR_NETWORK'],
    ['', 200, 'GET', 'ERR_NETWORK'],
    ['', 200, 'DELETE', ''],
    ['', 204, 'GET', ''],
    ['{"error_code":', 500, 'GET', 'ERR_BAD_RESPONSE'],
    ['<html>Welcome to our hotel</html>', 200, 'GET', 'ERR_BAD_RESPONSE'],
  ])('when the line breaks: %j with status %i to a %s', async (text, status, method, outcome) => {
    global.fetch = async () => new Response(text || null, { status });
    expect(await ask(method)).toEqual(outcome);
  });
});
