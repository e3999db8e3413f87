import type { RootState } from '@/state/store';
import type { Account } from './account';
import { anyone } from './api';
import type { Queries, QueryConfig } from './storeQueries';

type Request = { path: string; body: any; token: string | undefined };
type Answer = { status: number; body?: object } | 'no answer';
type Handler = (request: Request) => Answer | undefined | Promise<Answer | undefined>;

const rejected: Answer = { status: 401, body: { error_code: 7 } };
const broken: Answer = { status: 500, body: {} };

/**
 * All users but anon1, anon2 … are registered. "token of <id>" is the token of a sign-in; "key of <id>" signs an
 * anonymous user in again.
 */
const profile = (user_id: string) => {
  const email = user_id.startsWith('anon') ? null : `${user_id}@example.com`;
  return { user_id, email, gender: 'MALE', ephemeral_token: `key of ${user_id}` } as unknown as Account;
};
const signIn = (user_id: string, access_token = `token of ${user_id}`): Answer => ({
  status: 200,
  body: { access_token, user_id, user: profile(user_id) },
});

let requests: Request[];
let handler: Handler;
const sent = (path: string) => requests.filter((request) => request.path === path);
const registrations = () => sent('authorize/register').length;

/** The backend's answers unless a test gives others: it creates the accounts anon1, anon2 … and accepts every token. */
function answer(request: Request): Answer {
  if (request.path === 'authorize/register') return signIn(`anon${registrations()}`);
  if (request.path === 'authorize/auth') return signIn(request.body.credentials.email);
  const user = request.token?.replace('token of ', '');
  return user ? { status: 200, body: profile(user) } : rejected;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetModules(); // each test is a run of the app
  requests = [];
  handler = () => undefined;
  global.fetch = async (url, options = {}) => {
    const path = String(url).split('/api/')[1];
    if (!path) throw new TypeError('outside services are off');
    const headers = options.headers as Record<string, string>;
    const request = { path, body: JSON.parse(String(options.body ?? 'null')), token: headers['X-Pell-Auth-Token'] };
    requests.push(request);
    const given = (await handler(request)) ?? answer(request);
    if (options.signal?.aborted || given === 'no answer') throw new TypeError('no network');
    return new Response(JSON.stringify(given.body), { status: given.status });
  };
});

type Kept = { user?: string; isSettled?: boolean; authInformation?: RootState['authInformation'] };

/** Starts the app with what the last run has stored. */
async function start({ user, isSettled = true, authInformation }: Kept = {}) {
  const { initStore } = await import('@/state/store');
  const { ApiAuth, loggedIn } = await import('./apiAuth');
  const { Queries, writeQuery, readQuery } = await import('./storeQueries');
  const { attribution } = await import('@/device/attribution');
  jest.spyOn(attribution, 'id').mockResolvedValue('install-1');
  const { store, ready } = initStore();
  await jest.advanceTimersByTimeAsync(6000);
  await ready;
  if (isSettled) store.dispatch({ type: 'restored', state: { refCode: null, FCMToken: 'push-1' } });
  if (user) {
    const account = profile(user);
    const state = {
      authInformation: { token: `token of ${user}`, userId: user },
      token: { token: `key of ${user}` },
      queryEntities: { account, authInformation: { user_id: user, user: account } },
    };
    store.dispatch({ type: 'restored', state });
  }
  if (authInformation) store.dispatch({ type: 'restored', state: { authInformation } });
  ApiAuth.setStore(store);
  await jest.advanceTimersByTimeAsync(0);

  const state = store.getState;
  return {
    ApiAuth,
    state,
    restore: (kept: Partial<RootState>) => store.dispatch({ type: 'restored', state: kept }),
    user: () => ({ kept: state().authInformation.userId, shown: state().queryEntities.account?.user_id }),
    read: () => store.dispatch(readQuery(Queries.me())),
    write: (request: (queries: typeof Queries) => QueryConfig<never>) =>
      store.dispatch(writeQuery(request(Queries), anyone)),
    async signInAs(email: string) {
      await store.dispatch(writeQuery(Queries.loginByEmail({ email, password: 'secret' }), anyone));
      loggedIn(store.dispatch);
    },
  };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

describe('a first start', () => {
  test('creates an anonymous account, keeps it and reads its profile', async () => {
    const { state, user } = await start();
    expect(sent('authorize/register')[0].body).toEqual({
      engine: 'ephemeral',
      credentials: {},
      profile: { gender: 'FEMALE' },
      fcm_token: 'push-1',
      long_live: true,
    });
    expect(user()).toEqual({ kept: 'anon1', shown: 'anon1' });
    expect(state()).toMatchObject({ authInformation: { token: 'token of anon1' }, token: { token: 'key of anon1' } });
    expect(requests.at(-1)?.body).toEqual({ tracker_data: { appsflyer_id: 'install-1' } });
  });

  test('on a phone restored from a backup without secrets, the last account is forgotten', async () => {
    const { createStorage } = await import('@/state/keyValue');
    await createStorage('QuizFinished').setItem('true');
    const { user } = await start({ authInformation: { userId: 'anon0' } });
    expect([user().kept, await createStorage('QuizFinished').getItem()]).toEqual(['anon1', null]);
  });

  test('waits 2,250 ms for the push token, then goes without it', async () => {
    await start({ isSettled: false });
    await pass(2249);
    expect(registrations()).toBe(0);
    await pass(1);
    expect(Object.keys(sent('authorize/register')[0].body)).not.toContain('fcm_token');
  });

  test.each<[string, Answer]>([
    ['a broken server', broken],
    ['a dead line', 'no answer'],
    ['an error in a good answer', { status: 200, body: { error_code: 1 } }],
  ])('asks again every 3 s after %s', async (_, failure) => {
    handler = () => (registrations() < 3 ? failure : undefined);
    const { user } = await start();
    await pass(5999);
    expect([registrations(), user().kept]).toEqual([2, undefined]);
    await pass(1);
    expect([registrations(), user().kept]).toEqual([3, 'anon3']);
  });
});

describe('the sign-in of the last run', () => {
  const bob = { user: 'bob' };
  const anon = { user: 'anon0' };
  const isAboutProfile = ({ path }: Request) => path === 'profiles/me';

  test.each<[string, Kept, Handler, string]>([
    ['stays when the server knows it', bob, () => undefined, 'bob'],
    ['stays while the server is broken', bob, (r) => (isAboutProfile(r) ? broken : undefined), 'bob'],
    ['stays while the line is dead', anon, () => 'no answer', 'anon0'],
    [
      'gives way to a new account when the token of a registered user is rejected',
      bob,
      (r) => (r.token === 'token of bob' ? rejected : undefined),
      'anon1',
    ],
    [
      'gives way to a new account when an anonymous one is unknown',
      anon,
      (r) => (r.token === 'token of anon0' ? rejected : undefined),
      'anon1',
    ],
  ])('%s', async (_, kept, server, expected) => {
    handler = server;
    const { user } = await start(kept);
    await pass(60_000);
    expect(user()).toEqual({ kept: expected, shown: expected });
  });

  test('of an anonymous user is renewed with the own token of the account', async () => {
    handler = ({ path, token }) => {
      if (path === 'authorize/auth') return signIn('anon0', 'new token');
      return token === 'token of anon0' ? rejected : { status: 200, body: profile('anon0') };
    };
    const { state } = await start(anon);
    expect(sent('authorize/auth')[0].body.credentials).toEqual({ ephemeral_token: 'key of anon0' });
    expect(state().authInformation).toEqual({ token: 'new token', userId: 'anon0' });
    expect(registrations()).toBe(0);
  });

  test.each<[string, Answer]>([
    ['a server that is too busy', { status: 429, body: { error_code: 1 } }],
    ["the sign-in page of a hotel's network", { status: 403, body: ['<html>'] }],
  ])('of an anonymous user outlasts %s', async (_, answerOnce) => {
    handler = ({ path, token }) => {
      if (path === 'authorize/auth') return sent(path).length === 1 ? answerOnce : signIn('anon0', 'new token');
      return token === 'token of anon0' ? rejected : undefined;
    };
    const { user } = await start(anon);
    await pass(3000);
    expect([registrations(), user().kept]).toEqual([0, 'anon0']);
  });

  test('is replaced by no other while the phone can not read it yet', async () => {
    const { ApiAuth, state, restore } = await start({ authInformation: { isUnread: true } });
    ApiAuth.abortEphemeralCreation(); // as when a sign-in by link fails
    ApiAuth.useTokenEngine = false;
    await pass(60_000);
    expect(requests).toEqual([]);
    restore({ authInformation: { token: 'token of bob', userId: 'bob' } });
    await pass(250);
    expect(state().queryEntities.account?.user_id).toBe('bob');
    expect(registrations()).toBe(0);
  });

  test('can be ended while the phone can not read it yet', async () => {
    const { ApiAuth, user } = await start({ authInformation: { isUnread: true } });
    ApiAuth.logout();
    await pass(10_000);
    expect([registrations(), user().kept]).toEqual([1, 'anon1']);
  });

  test('has its profile read as soon as the server answers again', async () => {
    let isBroken = true;
    handler = () => (isBroken ? broken : undefined);
    const { state } = await start(bob);
    isBroken = false;
    await pass(3000);
    expect(state().queryEntities.authInformation?.access_token).toBe('token of bob');
  });
});

describe('an expired session', () => {
  const bob = { user: 'bob' };

  test('ends in a new anonymous account, once in a run; nothing of the user stays on the device', async () => {
    const { user, read, state } = await start(bob);
    const storage = (await import('@react-native-async-storage/async-storage')).default;
    const { keepPhoto, keptPhoto } = await import('@/device/photo');
    await storage.setItem('lastTaskPhoto', 'its address');
    await keepPhoto('lastTaskPhoto', 'a portrait');
    handler = ({ token }) => (token === 'token of bob' ? rejected : undefined);
    await read();
    expect(state().queryEntities.account).toBeUndefined();
    await pass(100);
    expect(user()).toEqual({ kept: 'anon1', shown: 'anon1' });
    expect([await storage.getItem('lastTaskPhoto'), await keptPhoto('lastTaskPhoto')]).toEqual([null, null]);

    handler = () => rejected;
    await read();
    await read();
    await pass(10_000);
    expect([registrations(), user().kept]).toEqual([1, 'anon1']);
  });

  test('is noticed on a request outside the store', async () => {
    const { user } = await start(bob);
    const { api } = await import('./api');
    handler = ({ token }) => (token === 'token of bob' ? rejected : undefined);
    await Promise.allSettled([api.get('looks'), api.get('items')]);
    await pass(0);
    expect([registrations(), user().kept]).toEqual([1, 'anon1']);
  });

  test('is noticed on a request that has failed before for another reason', async () => {
    const { user, read } = await start(bob);
    handler = () => broken;
    await read();
    handler = ({ token }) => (token === 'token of bob' ? rejected : undefined);
    await read();
    await pass(0);
    expect(user().kept).toBe('anon1');
  });

  test.each<[string, (queries: typeof Queries) => QueryConfig<never>, string]>([
    ['a wrong password', ({ loginByEmail }) => loginByEmail({ email: 'bob', password: 'x' }), 'Wrong'],
    [
      'a refused social sign-in',
      ({ SSOauth }) => SSOauth({ engine: 'apple_id', user_id: '1', access_token: 'x' }),
      'No',
    ],
    [
      'a wrong old password',
      ({ profilePatch }) => profilePatch('me', { password_old: 'x', password: 'y' }),
      'Invalid old password value',
    ],
  ])('is not what %s means', async (_, request, error_message) => {
    const { user, write } = await start(bob);
    handler = () => ({ status: 401, body: { error_code: 7, error_message } });
    await write(request);
    await pass(0);
    expect([registrations(), user().kept]).toEqual([0, 'bob']);
  });
});

describe('late replies', () => {
  /** Holds back the replies for one path. Returns a function that releases them. */
  function hold(path: string) {
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    handler = async (request) => {
      const given = answer(request);
      if (request.path === path) await released;
      return given;
    };
    return release;
  }

  test('of an anonymous creation never replace a fresh sign-in', async () => {
    const release = hold('authorize/register');
    const { user, signInAs, read, state } = await start();
    await signInAs('bob');
    release();
    await pass(10_000);
    await read();
    expect(user()).toEqual({ kept: 'bob', shown: 'bob' });
    expect(state().token).toEqual({});
    expect(requests.at(-1)?.token).toBe('token of bob');
  });

  test('about the previous user do not show', async () => {
    const { user, signInAs, read } = await start({ user: 'anon0' });
    const release = hold('profiles/me');
    const late = read();
    await signInAs('bob');
    release();
    await late;
    expect(user()).toEqual({ kept: 'bob', shown: 'bob' });
  });

  test('about the previous user do not show, even when all but the sign-in was lost', async () => {
    const { user, signInAs, read, restore } = await start({ user: 'bob' });
    restore({ queryEntities: {} });
    const release = hold('profiles/me');
    const late = read();
    await signInAs('eve');
    release();
    await late;
    expect(user()).toEqual({ kept: 'eve', shown: 'eve' });
  });

  test('that reject the previous token do not end the new sign-in', async () => {
    const { user, signInAs, read } = await start({ user: 'anon0' });
    handler = async ({ path, token }) => {
      if (path !== 'profiles/me' || token !== 'token of anon0') return undefined;
      await new Promise((end) => setTimeout(end, 1000));
      return rejected;
    };
    const late = read();
    await pass(10);
    await signInAs('bob');
    await pass(1000);
    await late;
    expect(user().kept).toBe('bob');
  });
});

describe('a sign-out', () => {
  test('forgets the user, and makes one new account that has nothing of them', async () => {
    const { ApiAuth, state, user, signInAs } = await start({ user: 'bob' });
    handler = ({ path }) => (path === 'authorize/register' ? 'no answer' : undefined);
    ApiAuth.logout();
    await pass(0);
    expect(state()).toMatchObject({ authInformation: {}, token: {}, queryEntities: {} });
    expect(sent('authorize/register')[0]).toMatchObject({ token: undefined, body: { profile: { gender: 'FEMALE' } } });

    await signInAs('eve');
    expect(sent('authorize/auth')[0].body.credentials).toEqual({ email: 'eve', password: 'secret' });
    await pass(10_000);
    expect([registrations(), user().kept]).toEqual([1, 'eve']);
  });

  test('during a creation still leads to one account', async () => {
    handler = () => (registrations() < 2 ? 'no answer' : undefined);
    const { ApiAuth, user } = await start();
    ApiAuth.logout();
    await pass(10_000);
    expect([registrations(), user().kept]).toEqual([2, 'anon2']);
  });
});

test('a link that signs in holds the creation back; when it has failed, the user gets an account', async () => {
  handler = () => (registrations() < 2 ? new Promise(() => {}) : undefined);
  const { ApiAuth, user } = await start();
  ApiAuth.abortEphemeralCreation();
  await pass(10_000);
  expect([registrations(), user().kept]).toEqual([1, undefined]);
  ApiAuth.useTokenEngine = false;
  await pass(250);
  expect([registrations(), user().kept]).toEqual([2, 'anon2']);
});
