import AsyncStorage from '@react-native-async-storage/async-storage';
import type { UnknownAction } from 'redux';
import type { Profile } from '@/api/account';
import { api } from '@/api/api';
import type { ClothingItem } from '@/api/records';
import * as secure from '@/device/secure';
import { settings } from '@/settings';
import {
  addLimitedAction,
  addToBasket,
  removeFromBasket,
  saveLastGeneration,
  saveToken,
  setApiHost,
  setAuthInformation,
  setFCMToken,
  setFlowParams,
  toggleDeveloperModeAction,
  updatePersistentFilters,
  userAgreedWithTerms,
} from './actions';
import { initStore, initUser, type RootState } from './store';

const ann = { user_id: 'ann', ephemeral_token: 'T-account' } as Profile;
const entities = { account: ann, authInformation: { user_id: 'ann', access_token: 'T-access', user: ann } };

/** Starts the store as the app does, and waits until its state is restored. */
async function start() {
  const { store, ready } = initStore();
  await jest.advanceTimersByTimeAsync(6_000);
  await ready;
  return store;
}

async function startSignedIn() {
  const store = await start();
  store.dispatch(setAuthInformation('T-sign-in', 'ann'));
  store.dispatch(saveToken({ token: 'T-anonymous' }));
  store.dispatch(userAgreedWithTerms({ gender: null }));
  store.dispatch({ type: 'queryAnswered', key: 'me', status: 200, entities });
  await jest.advanceTimersByTimeAsync(100);
  return store;
}

const kept = () => AsyncStorage.getItem('root') as Promise<string>;

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.restoreAllMocks());

test('the next start finds what was kept, the tokens in their places', async () => {
  const before = (await startSignedIn()).getState();
  const after = (await start()).getState();
  expect(after).toEqual({ ...before, queryRecords: {} });
  expect(initUser).toEqual(ann);
  expect(await kept()).not.toContain('T-');
  expect(await kept()).not.toContain('apiHost'); // the next version of the app may have another one
});

test.each([
  ['is no JSON', '{"version":2,"state":{"ter'],
  ['holds no state', 'null'],
  ['holds slices of another kind', '{"version":2,"state":{"terms":"yes","basket":7,"queryEntities":[]}}'],
])('a stored record that %s starts afresh, but keeps the account', async (_, record) => {
  await startSignedIn();
  await AsyncStorage.setItem('root', record);
  const { terms, authInformation } = (await start()).getState();
  expect({ terms, authInformation }).toEqual({ terms: {}, authInformation: { token: 'T-sign-in', userId: 'ann' } });
});

test('a full device loses no account', async () => {
  const store = await startSignedIn();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('QuotaExceededError'));
  store.dispatch(setAuthInformation('T-bob', 'bob'));
  await jest.advanceTimersByTimeAsync(100);
  expect((await start()).getState().authInformation).toEqual({ token: 'T-bob', userId: 'bob' });
});

test('a sign-in that could not be kept is written again', async () => {
  const store = await startSignedIn();
  jest
    .spyOn(secure, 'secureSet')
    .mockRejectedValueOnce(new Error('locked'))
    .mockReturnValueOnce(new Promise(() => {}));
  store.dispatch(setAuthInformation('T-bob', 'bob'));
  await jest.advanceTimersByTimeAsync(30_000);
  expect((await start()).getState().authInformation.userId).toBe('bob');
});

test('a sign-in that was only read is not written again: phones take long to encrypt it', async () => {
  await startSignedIn();
  const store = await start();
  const secureSet = jest.spyOn(secure, 'secureSet');
  store.dispatch(setFCMToken('push'));
  await jest.advanceTimersByTimeAsync(100);
  expect(await kept()).toContain('push');
  expect(secureSet).not.toHaveBeenCalled();
});

test.each<[string, () => Promise<never>]>([
  ['is locked', async () => Promise.reject(new Error('User interaction is not allowed'))],
  ['never answers', () => new Promise(() => {})],
])('a secure store that %s holds up no start, and its sign-in is taken up once it can be read', async (_, failure) => {
  await startSignedIn();
  const secureGet = jest.spyOn(secure, 'secureGet').mockImplementation(failure);
  const store = await start();
  expect(store.getState()).toMatchObject({ terms: { agree: true }, authInformation: { isUnread: true } });

  store.dispatch(setFCMToken('push'));
  await jest.advanceTimersByTimeAsync(60_000);
  secureGet.mockRestore();
  expect((await start()).getState().authInformation.token).toBe('T-sign-in'); // nothing has overwritten it

  await jest.advanceTimersByTimeAsync(10_000);
  const { authInformation, queryEntities, FCMToken } = store.getState();
  expect({ authInformation, queryEntities, FCMToken }).toEqual({
    authInformation: { token: 'T-sign-in', userId: 'ann' },
    queryEntities: entities,
    FCMToken: 'push',
  });
});

test('who signs in while the sign-in before cannot be read stays signed in', async () => {
  await startSignedIn();
  const secureGet = jest.spyOn(secure, 'secureGet').mockRejectedValue(new Error('locked'));
  const store = await start();
  store.dispatch(setAuthInformation('T-bob', 'bob'));
  await jest.advanceTimersByTimeAsync(100);
  secureGet.mockRestore();
  await jest.advanceTimersByTimeAsync(10_000);
  expect([store, await start()].map(({ getState }) => getState().authInformation.userId)).toEqual(['bob', 'bob']);
});

test.each<[string, UnknownAction, object]>([
  ['a sign-in', setAuthInformation('T-bob', 'bob'), { token: 'T-bob', userId: 'bob' }],
  ['a sign-out', { type: 'USER_LOGOUT' }, {}],
])('an app that ends in the middle of %s mixes no two users', async (_, change, authInformation) => {
  const store = await startSignedIn();
  store.dispatch(setFCMToken('push'));
  await jest.advanceTimersByTimeAsync(100);
  jest.mocked(AsyncStorage.setItem).mockReturnValueOnce(new Promise(() => {}));
  store.dispatch(change);
  await jest.advanceTimersByTimeAsync(100);
  const next = (await start()).getState();
  expect(next).toMatchObject({ authInformation, terms: {}, FCMToken: 'push' });
  expect(next.queryEntities.account).toBeUndefined();
});

test('a new install does not take up the sign-in of the one before', async () => {
  await startSignedIn();
  await AsyncStorage.clear(); // uninstalling the app deletes this store, but not the secure one
  expect((await start()).getState().authInformation).toEqual({});
});

const item = (clothing_item_id: number) => ({ clothing_item_id }) as ClothingItem;
const figureParams = { figureParams: { results: [1], measurements: { waist: '70' } } };
const migrated = { figureParams: { measurements: { waist: '70' } } };

test.each([
  [
    undefined,
    { basket: { 5: item(5) }, figureParams },
    { basket: { clothingItems: { 5: item(5) } }, figureParams: migrated },
  ],
  [0, { figureParams: { old: 1 } }, { basket: { clothingItems: {} }, figureParams: { figureParams: {} } }],
  [
    1,
    { basket: { clothingItems: { 5: item(5) } }, figureParams },
    { basket: { clothingItems: { 5: item(5) } }, figureParams: migrated },
  ],
  [2, { figureParams }, { figureParams }],
])('records of version %s are brought up to date', async (version, state, expected) => {
  await AsyncStorage.setItem('root', JSON.stringify({ version, state }));
  expect((await start()).getState()).toMatchObject(expected);
});

test('the host of the developer menu counts in developer mode alone', async () => {
  const update = jest.spyOn(api, 'update').mockReturnValue();
  const store = await start();
  store.dispatch(setApiHost('http://other/'));
  await jest.advanceTimersByTimeAsync(100);
  expect((await start()).getState().apiHost).toBe('http://other/');
  expect(update).not.toHaveBeenCalled();

  store.dispatch(toggleDeveloperModeAction());
  await jest.advanceTimersByTimeAsync(100);
  await start();
  expect(update).toHaveBeenCalledWith({ baseURL: 'http://other/' });
});

test('signing out leaves the phone and clears the user', async () => {
  const fresh = (await start()).getState();
  const store = await startSignedIn();
  store.dispatch(toggleDeveloperModeAction());
  store.dispatch(setApiHost('http://other/'));
  store.dispatch(setFCMToken('push'));
  store.dispatch(addLimitedAction('chooseColortype'));
  const accuracy = { selfie: { value: 20 } };
  store.dispatch({ type: 'queryAnswered', key: 'accuracy', status: 200, entities: { accuracy } });

  store.dispatch({ type: 'USER_LOGOUT' });
  expect(store.getState()).toEqual({
    ...fresh,
    queryEntities: { accuracy },
    developerMode: true,
    apiHost: 'http://other/',
    FCMToken: 'push',
    limitedActions: { chooseColortype: 1 },
    refCode: null,
  } satisfies RootState);

  store.dispatch(setApiHost(''));
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(store.getState().apiHost).toBe(settings.apiHost);
});

test.each<[string, Parameters<Awaited<ReturnType<typeof start>>['dispatch']>[0][], Partial<RootState>]>([
  [
    'items join and leave the basket',
    [addToBasket(item(1)), addToBasket(item(2)), removeFromBasket(item(1)), removeFromBasket(item(9))],
    { basket: { clothingItems: { 2: item(2) } } },
  ],
  [
    'actions are counted',
    Array(3).fill(addLimitedAction('chooseColortype')),
    { limitedActions: { chooseColortype: 3 } },
  ],
  [
    'times of generation add up',
    [
      saveLastGeneration({ lastGeneration: { all: 1 } }),
      saveLastGeneration({ lastGeneration: { wardrobe: 2 } }),
      saveLastGeneration({}),
    ],
    { lastGeneration: { lastGeneration: { all: 1, wardrobe: 2 } } },
  ],
  [
    'filters lose what has no value',
    [updatePersistentFilters({ filterColortype: true, filterArchetype: undefined })],
    { filters: { filterColortype: true } },
  ],
  [
    'a new flow keeps the onboarding answers alone',
    [
      setFlowParams({ service: 'SM', suitMeByPass: true, personalStyleNewOnboardingParams: { figureType: 2 } }),
      setFlowParams({ service: 'HTW' }),
    ],
    { flowParams: { service: 'HTW', personalStyleNewOnboardingParams: { figureType: 2 } } },
  ],
  ['letter case counts', [{ type: 'updateFilters', filters: { priceBuckets: [1] } }], { filters: {} }],
])('%s', async (_, actions, expected) => {
  const { store } = initStore();
  actions.forEach((action) => store.dispatch(action));
  expect(store.getState()).toEqual({ ...store.getState(), ...expected });
});
