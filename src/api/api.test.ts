import { anyone, api, networkErrorDebugger, RETRY_TIMEOUT } from './api';
import { connectNetworkFlags } from './networkFlags';

type Answer = number | 'dead line' | 'no answer';

const fetched = jest.fn();
/** The backend's answers, in order. The last one is repeated forever. */
let answers: Answer[];
const poorNetwork = jest.fn();
const user = anyone;

beforeEach(() => {
  jest.useFakeTimers();
  fetched.mockReset();
  poorNetwork.mockReset();
  connectNetworkFlags(poorNetwork, () => {});
  global.fetch = async (url, options = {}) => {
    fetched(url, options);
    const answer = answers.length > 1 ? answers.shift()! : answers[0];
    if (answer === 'no answer') await new Promise((_, fail) => options.signal!.addEventListener('abort', fail));
    if (answer === 'dead line') throw new TypeError('Failed to fetch');
    return new Response('{"title":"ok"}', { status: answer as number });
  };
});

/** Resolves to how the request ended, and how often it was sent. */
async function outcome(request: Promise<unknown>, ms = 300_000) {
  const end = request.then(
    () => 'ok',
    (error) => error.response?.status ?? error.code,
  );
  await jest.advanceTimersByTimeAsync(ms);
  return [await end, fetched.mock.calls.length];
}

test.each<[string, Answer[], () => Promise<unknown>, [unknown, number]]>([
  [
    'a read is sent again until the network is back',
    [502, 'dead line', 'no answer', 200],
    () => api.get('x'),
    ['ok', 4],
  ],
  ['so is a change', [502, 200], () => api.patch('x', {}, { user }), ['ok', 2]],
  ['after ten more attempts the read fails', ['dead line'], () => api.get('x'), ['ERR_NETWORK', 11]],
  ['other errors are told at once', [500], () => api.get('x'), [500, 1]],
  ['a post is never sent twice', ['no answer'], () => api.post('x', {}, { user }), ['ECONNABORTED', 1]],
  ['a bad gateway ends a post', [502], () => api.post('x', {}, { user }), [502, 1]],
  [
    'a read that is given up is cancelled',
    ['dead line'],
    () => api.get('x', { abortAfter: 5000 }),
    ['ERR_CANCELED', 3],
  ],
])('%s', async (_, given, request, expected) => {
  answers = given;
  expect(await outcome(request())).toEqual(expected);
});

test('a poor network shows until the request has ended, whatever the end', async () => {
  answers = [502, 404];
  await outcome(api.get('x'));
  expect(poorNetwork.mock.calls).toEqual([[true], [false]]);
  answers = [404];
  await outcome(api.get('x'));
  expect(poorNetwork).toHaveBeenCalledTimes(2);
});

test('a cancelled request fails at once, also while it waits to be sent again', async () => {
  answers = ['dead line'];
  const controller = new AbortController();
  const request = api.get('x', { signal: controller.signal });
  setTimeout(() => controller.abort(), 100);
  expect(await outcome(request, 100)).toEqual(['ERR_CANCELED', 1]);
});

test('what was asked with one token is never sent with another', async () => {
  answers = ['dead line', 200];
  api.update({ headers: { 'X-Pell-Auth-Token': 'bob' } });
  const request = api.patch('profiles/me', { height: 180 }, { user });
  await jest.advanceTimersByTimeAsync(100);
  api.update({ headers: { 'X-Pell-Auth-Token': undefined } });
  await outcome(request);
  await outcome(api.get('x'));
  expect(fetched.mock.calls.map(([, { headers }]) => headers['X-Pell-Auth-Token'])).toEqual(['bob', 'bob', undefined]);
});

test('parameters: lists with brackets, 0 and false, nothing for what is absent; one slash after the host', async () => {
  answers = [200];
  api.update({ baseURL: 'http://backend/api/' });
  const params = { ids: [1, 2], none: [], limit: 0, liked: false, text: 'a & b', mode: undefined, state: null };
  await outcome(api.get('/v2/looks?author=me', { params }));
  await outcome(api.get('looks'));
  expect(fetched.mock.calls.map(([url]) => url)).toEqual([
    'http://backend/api/v2/looks?author=me&ids[]=1&ids[]=2&limit=0&liked=false&text=a%20%26%20b',
    'http://backend/api/looks',
  ]);
});

test("the sign-in page of a hotel's network is no reply", async () => {
  global.fetch = async () => new Response('<html>Welcome</html>', { status: 200 });
  await expect(api.get('v2/handbooks')).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE' });
});

describe('reports about the network', () => {
  const posts = () => fetched.mock.calls.filter(([, { method }]) => method === 'POST');

  test('leave test installs only', async () => {
    answers = ['dead line', 200];
    await outcome(api.get('x'));
    expect(posts()).toEqual([]);
  });

  test('go out once for each request, without its secrets, and again when they fail', async () => {
    networkErrorDebugger.turnOn();
    answers = ['dead line'];
    void api.patch('profiles/me', { height: 180, password: 'secret' }, { user }).catch(() => {});
    await jest.advanceTimersByTimeAsync(3 * RETRY_TIMEOUT);
    expect(posts().length).toBe(4);
    answers = [200];
    await jest.advanceTimersByTimeAsync(60_000);
    expect(posts().length).toBe(5);
    expect(JSON.parse(posts()[4][1].body)).toEqual({
      state: 'request_retry',
      url: 'profiles/me',
      method: 'patch',
      params: { height: 180 },
      request_key: expect.any(Number),
      timestamp: expect.any(Number),
    });
  });
});
