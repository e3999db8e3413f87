import { initStore } from '@/state/store';
import type { Profile } from './account';
import { anyone } from './api';
import { type QueryConfig, readQuery, writeQuery } from './storeQueries';

/** Status 0 means that no answer comes. */
type Answer = { status?: number; body?: unknown };

const sent = jest.fn();
/** Sets the backend's answers, in order. The last one is repeated forever. */
function backendAnswers(...answers: (Answer | Promise<Answer>)[]) {
  sent.mockReset();
  global.fetch = async (url, options) => {
    sent(url, options);
    const { status = 200, body } = await (answers.length > 1 ? answers.shift() : answers[0])!;
    if (status === 0) throw new TypeError('no network');
    return new Response(body === undefined ? null : JSON.stringify(body), { status });
  };
}

const me = (user_id: string) => ({ user_id }) as Profile;
const signIn = (user_id: string): QueryConfig<Profile> => ({
  url: 'http://backend/sign-in',
  options: { method: 'POST' },
  entities: (user) => ({ authInformation: { user_id: user.user_id, user } }),
  body: { as: user_id },
});
const profile: QueryConfig<Profile> = {
  url: 'http://backend/profiles/me',
  force: true,
  entities: (account) => ({ account }),
};

const { store } = initStore();
const entities = () => store.getState().queryEntities;
const errors = () => Object.values(store.getState().queryErrors);

beforeEach(() => store.dispatch({ type: 'USER_LOGOUT' }));

test('a reply changes the entities that its config names', async () => {
  backendAnswers({ body: me('ann') });
  const result = await store.dispatch(readQuery(profile));
  expect(result).toEqual({ status: 200, body: me('ann') });
  expect(entities().account).toEqual(me('ann'));
});

test('a read goes out once in a run, with force each time, a write always', async () => {
  backendAnswers({ body: {} });
  const partners = { url: 'http://backend/partners' };
  await Promise.all([store.dispatch(readQuery(partners)), store.dispatch(readQuery(partners))]);
  expect(sent).toHaveBeenCalledTimes(1);
  await store.dispatch(readQuery({ ...partners, force: true }));
  await store.dispatch(writeQuery(partners, anyone));
  expect(sent).toHaveBeenCalledTimes(3);
});

test.each<[string, Answer, { status: number; body?: unknown }]>([
  ['refused', { status: 401, body: { error_code: 7 } }, { status: 401, body: { error_code: 7 } }],
  ['no network', { status: 0 }, { status: 0 }],
  ['a success without what was asked for', { body: null }, { status: 0 }],
])('a failure leaves the entities and is recorded: %s', async (_, answer, result) => {
  backendAnswers({ body: me('ann') });
  await store.dispatch(readQuery(profile));
  backendAnswers(answer);
  const broken = { ...profile, entities: (user: Profile) => ({ account: me(user.user_id) }) };

  expect(await store.dispatch(readQuery(broken))).toEqual(result);
  expect(entities().account).toEqual(me('ann'));
  expect(errors()).toEqual([{ url: profile.url, status: result.status, responseBody: result.body }]);

  backendAnswers({ body: me('ann') });
  await store.dispatch(readQuery(profile));
  expect(errors()).toEqual([]);
});

test('a read that took the server too long is sent again, six times at most', async () => {
  jest.useFakeTimers();
  backendAnswers({ status: 408 });
  const read = store.dispatch(readQuery(profile));
  const times: number[] = [];
  for (const ms of [0, 2_000, 4_000, 8_000, 16_000, 24_000, 60_000]) {
    await jest.advanceTimersByTimeAsync(ms);
    times.push(sent.mock.calls.length);
  }
  jest.useRealTimers();
  expect(times).toEqual([1, 2, 3, 4, 5, 6, 6]);
  expect((await read).status).toBe(408);
});

test('a password never becomes part of the store', async () => {
  const credentials = { email: 'ann@site', password: 'S3cret', ephemeral_token: 'S3cret' };
  backendAnswers({ status: 403, body: { error_code: 7 } });
  await store.dispatch(writeQuery({ ...signIn('ann'), body: { engine: 'email', credentials } }, anyone));
  await store.dispatch(writeQuery({ ...signIn('ann'), body: JSON.stringify({ password_old: 'S3cret' }) }, anyone));
  expect(sent.mock.calls[0][1].body).toContain('S3cret');
  expect(JSON.stringify(store.getState())).not.toContain('S3cret');
});

test('a reply that was meant for the user before changes nothing', async () => {
  backendAnswers({ body: me('ann') });
  await store.dispatch(writeQuery(signIn('ann'), anyone));

  let answer = (_: Answer) => {};
  const ask = () => {
    backendAnswers(new Promise<Answer>((done) => (answer = done)));
    return store.dispatch(readQuery(profile));
  };
  const lateAfterSignOut = ask();
  store.dispatch({ type: 'USER_LOGOUT' });
  answer({ body: me('ann') });
  await lateAfterSignOut;
  expect(entities().account).toBeUndefined();

  backendAnswers({ body: me('ann') });
  await store.dispatch(writeQuery(signIn('ann'), anyone));
  const lateAfterOtherSignIn = ask();
  const answerAnn = answer;
  backendAnswers({ body: me('bob') });
  await store.dispatch(writeQuery(signIn('bob'), anyone));
  answerAnn({ status: 401, body: { error_code: 7 } });
  await lateAfterOtherSignIn;
  expect(errors()).toEqual([]);
  expect(entities().authInformation?.user_id).toBe('bob');
});
