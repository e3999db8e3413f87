import FirstStorage from '@react-native-async-storage/async-storage';
import type { Change } from './outbox';

type Request = { request: string; body: unknown; token?: string };
type Answer = { status: number; body?: object } | 'no answer';

jest.mock('@/device/photo', () => ({
  keptPhoto: async (name: string) => `file:///${name}.jpg`,
  appendPhoto: async (form: FormData, field: string, uri: string) => form.append(field, uri),
}));

/** What the phone has stored. */
let storage = FirstStorage;
let requests: Request[];
let answer: (request: Request) => Answer | Promise<Answer>;
const taken = { status: 200, body: { user_id: 'ann' } };

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.clear();
  requests = [];
  answer = () => taken;
  global.fetch = async (url, { method, headers, body } = {}) => {
    const token = (headers as Record<string, string>)['X-Pell-Auth-Token'];
    const request = {
      request: `${method} ${String(url).split('/api/')[1]}`,
      body: body instanceof FormData ? Object.fromEntries(body) : JSON.parse(String(body ?? 'null')),
      token,
    };
    requests.push(request);
    const given = await answer(request);
    if (given === 'no answer') throw new TypeError('no network');
    return new Response(JSON.stringify(given.body ?? {}), { status: given.status });
  };
});

/** Starts the app again on the same phone. */
async function start(user = 'ann') {
  const kept = (await storage.multiGet(await storage.getAllKeys())) as [string, string][];
  jest.clearAllTimers(); // ends the last run's timers
  jest.resetModules();
  storage = (await import('@react-native-async-storage/async-storage')).default;
  await storage.multiSet(kept);
  const { initStore } = await import('@/state/store');
  const { setCredentials, thisUser } = await import('./credentials');
  const { openOutbox, send } = await import('./outbox');
  const { store } = initStore();
  openOutbox(store);
  const signInAs = (userId?: string) => setCredentials({ accessToken: userId && `token of ${userId}`, userId });
  const register = () =>
    store.dispatch({ type: 'restored', state: { queryEntities: { account: { user_id: user, email: 'a@b.c' } } } });
  signInAs(user);
  await pass(0);
  const patch = (body: object, options?: object) =>
    send({ method: 'PATCH', path: 'profiles/me', body }, { user: thisUser(), ...options });
  const heart = (method: 'POST' | 'DELETE') =>
    send({ method, path: 'clothing_items/7/likes' }, { user: thisUser(), restMs: 1000 });
  const change = (given: Change) => send(given, { user: thisUser(), once: true });
  const { api } = await import('./api');
  return { patch, signInAs, register, heart, change, read: api.get };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const bodies = () => requests.map(({ body }) => body);

const after = (ms: number, then: Answer) => new Promise<Answer>((end) => setTimeout(() => end(then), ms));

test('on a slow line changes go out one after the other, and what has gathered as one', async () => {
  const { patch } = await start();
  answer = () => after(4000, taken);
  void patch({ full_name: 'Ann', filters: { season: 'winter' } });
  await pass(100);
  void patch({ full_name: 'Anna', filters: { plus_size: true } });
  void patch({ full_name: 'Hanna', filters: { age_group_id: 2 }, height: undefined });
  await pass(3800);
  expect(requests).toHaveLength(1);
  await pass(10_000);
  expect(bodies().slice(1)).toEqual([{ full_name: 'Hanna', filters: { plus_size: true, age_group_id: 2 } }]);
});

test.each<[string, Answer, number]>([
  ['that the backend has refused ends there', { status: 400, body: { error_code: 3 } }, 1],
  ['that a broken backend didn’t take goes out again', { status: 500, body: {} }, 2],
  ['sent on a dead line goes out again', 'no answer', 2],
  ['whose token was rejected waits for the next one', { status: 401, body: { error_code: 7 } }, 2],
])('a change %s', async (_, first, times) => {
  const { patch } = await start();
  answer = () => (requests.length === 1 ? first : taken);
  const reply = patch({ height: 170 });
  await pass(5000);
  expect(bodies()).toEqual(Array(times).fill({ height: 170 }));
  expect(await reply).toEqual(times === 1 ? null : { user_id: 'ann' });
});

test('what waits on a dead line goes out as soon as any other request gets through', async () => {
  const { patch, read } = await start();
  answer = () => 'no answer';
  void patch({ height: 170 });
  await pass(20_000);
  requests = [];
  answer = () => taken;
  await read('handbooks');
  await pass(0);
  expect(requests.map(({ request }) => request)).toEqual(['GET handbooks', 'PATCH profiles/me']);
});

test('a change whose reply makes no sense is sent again less and less often', async () => {
  const { patch } = await start();
  answer = () => ({ status: 200, body: {} });
  void patch({ height: 170 });
  await pass(60_000);
  expect(requests.length).toBeLessThan(8);
});

test('a refused change does not stop those that were sent with it', async () => {
  const { patch } = await start();
  answer = async ({ body }) => ('full_name' in Object(body) ? { status: 400, body: { error_code: 3 } } : taken);
  const first = patch({ age: 1 });
  const replies = [{ height: 170 }, { full_name: '' }, { height: 180 }].map((body) => patch(body));
  await pass(1000);
  expect(await Promise.all([first, ...replies])).toEqual([taken.body, taken.body, null, taken.body]);
  expect(bodies().at(-1)).toEqual({ height: 180 });
});

test('who signs out has the rest sent in their own name, after what was under way', async () => {
  const { patch, signInAs, register } = await start();
  register();
  answer = () => after(3000, 'no answer');
  void patch({ height: 170 });
  await pass(100);
  void patch({ height: 180 });
  signInAs(undefined);
  signInAs('bob');
  await pass(2000);
  expect(requests).toHaveLength(1);
  answer = () => taken;
  await pass(60_000);
  expect(requests.map(({ body, token }) => [body, token])).toEqual([
    [{ height: 170 }, 'token of ann'],
    [{ height: 180 }, 'token of ann'],
  ]);
});

test('a change that fails just after its user has signed out goes out once more: no page tells them to', async () => {
  const { patch, signInAs, register } = await start();
  register();
  answer = () => after(3000, requests.length === 1 ? { status: 500 } : taken);
  void patch({ height: 170 }, { once: true });
  await pass(100);
  signInAs(undefined);
  await pass(10_000);
  expect(requests.map(({ body, token }) => [body, token])).toEqual(Array(2).fill([{ height: 170 }, 'token of ann']));
});

test('what is gone already counts as deleted: the reply to an earlier attempt may have been lost', async () => {
  const { heart } = await start();
  answer = () => ({ status: 404, body: { error_code: 2 } });
  const reply = heart('DELETE');
  await pass(1000);
  expect(await reply).not.toBeNull();
});

test('what the end of a session has cut off goes out once the same user has signed in again', async () => {
  const { patch, signInAs, register } = await start();
  register();
  answer = ({ token }) => (token === 'token of ann' ? { status: 401, body: { error_code: 7 } } : taken);
  void patch({ height: 170 });
  await pass(100);
  for (const user of [undefined, 'guest']) {
    signInAs(user);
    await pass(1000);
  }
  answer = () => taken;
  requests = [];
  signInAs('ann');
  await pass(1000);
  expect(bodies()).toEqual([{ height: 170 }]);
});

test('a change that the user can try again is sent once, and the profile then tells whether it arrived', async () => {
  const { patch } = await start();
  answer = () => 'no answer';
  expect(await patch({ height: 170 }, { once: true })).toBeNull();
  await pass(60_000);
  expect(requests.map(({ request }) => request)).toEqual(['PATCH profiles/me', 'GET profiles/me']);
});

test('what the browser cuts off as it closes the page goes out at the next start', async () => {
  const { patch } = await start();
  answer = () => 'no answer';
  await patch({ height: 170 }, { once: true });
  requests = [];
  answer = () => taken;
  await start();
  await pass(1000);
  expect(bodies()).toEqual([{ height: 170 }]);
});

test('a photo that was under way as the app ended goes out at the next start, and its user sees it', async () => {
  const { change } = await start();
  answer = () => after(60_000, 'no answer');
  void change({ method: 'POST', path: 'profiles/me/avatar', photo: 'newAvatar' });
  await pass(100);
  requests = [];
  answer = () => taken;
  await start();
  await pass(1000);
  expect(requests).toMatchObject([
    { request: 'POST profiles/me/avatar', body: { picture: 'file:///newAvatar.jpg' } },
    { request: 'GET profiles/me' },
  ]);
});

test('of two changes that say everything only the newer one counts', async () => {
  const { change } = await start();
  answer = () => after(1000, taken);
  for (const answers of [{ 1: { 38: 3 } }, { 1: { 39: 3 } }, { 1: { 40: 3 } }])
    void change({ method: 'PATCH', path: 'profiles/me/at_quiz_results', body: answers, isWhole: true });
  await pass(3000);
  expect(bodies()).toEqual([{ 1: { 38: 3 } }, { 1: { 40: 3 } }]);
});

test.each([
  ['goes out at the next start', 'ann', [{ height: 170 }]],
  ['never reaches the next user', 'bob', []],
])('what the app could not send before it ended %s', async (_, user, sent) => {
  const { patch } = await start();
  answer = () => after(60_000, 'no answer');
  void patch({ height: 170 }, { once: true });
  await pass(100);
  requests = [];
  answer = () => taken;
  await start(user);
  await pass(1000);
  expect(bodies()).toEqual(sent);
});

test('who signs in over a guest finds none of the guest’s changes', async () => {
  const { patch, signInAs } = await start('guest');
  answer = () => 'no answer';
  const reply = patch({ height: 170 });
  await pass(100);
  answer = () => taken;
  requests = [];
  signInAs('ann');
  await pass(60_000);
  expect([requests, await reply, await storage.getItem('unsentChanges')]).toEqual([[], null, null]);
});

test('of a like and its opposite only the last one goes out', async () => {
  const { heart } = await start();
  const replies = [heart('POST'), heart('DELETE')];
  await pass(900);
  expect(requests).toEqual([]);
  await pass(100);
  expect(requests.map(({ request }) => request)).toEqual(['DELETE clothing_items/7/likes']);
  expect(await Promise.all(replies)).toEqual([null, taken.body]);
});

test('a change that breaks the backend does not keep newer ones from being saved', async () => {
  const { patch } = await start();
  answer = async ({ body }) => ('full_name' in Object(body) ? { status: 500, body: {} } : taken);
  void patch({ full_name: 'A' });
  await pass(60_000);
  const saved = patch({ height: 170 }, { once: true });
  await pass(1000);
  expect(await saved).toEqual(taken.body);
  requests = [];
  await pass(60_000);
  expect(requests).toEqual([]);
});

test('each of two users who have signed out on a dead line finds their changes sent when they come back', async () => {
  const { patch, signInAs, register } = await start();
  answer = () => 'no answer';
  for (const user of ['ann', 'bob']) {
    signInAs(user);
    register();
    void patch({ full_name: user });
    await pass(100);
    signInAs(undefined);
    await pass(60_000);
  }
  answer = () => taken;
  requests = [];
  for (const user of ['ann', 'bob']) {
    signInAs(user);
    await pass(1000);
  }
  expect(requests.map(({ body, token }) => [body, token])).toEqual([
    [{ full_name: 'ann' }, 'token of ann'],
    [{ full_name: 'bob' }, 'token of bob'],
  ]);
});

test('what fails after its user has come back never replaces what they have changed since', async () => {
  const { patch, signInAs, register } = await start();
  register();
  answer = () => after(5000, 'no answer');
  void patch({ height: 170 });
  await pass(100);
  signInAs(undefined);
  await pass(100);
  signInAs('ann');
  register();
  await pass(100);
  answer = () => taken;
  void patch({ height: 180 });
  await pass(60_000);
  signInAs(undefined);
  await pass(60_000);
  signInAs('ann');
  await pass(60_000);
  expect(bodies().at(-1)).toEqual({ height: 180 });
});

test.each(['null', ''])('the reply "%s" says that the change was taken', async (text) => {
  const { change } = await start();
  global.fetch = async () => new Response(text, { status: 200 });
  expect(await change({ method: 'POST', path: 'clothing_items/7/likes' })).toEqual({});
});
