import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { setAuthInformation, setFCMToken } from '@/state/actions';
import { initStore } from '@/state/store';
import { user_properties } from '@/telemetry/analytics';
import { AccountProvider, useAccountContext } from './AccountProvider';
import type { Profile } from './account';
import { setCredentials } from './credentials';
import { openOutbox } from './outbox';

const { store } = initStore();
openOutbox(store);
setCredentials({ accessToken: 'token', userId: 'ann' });
const requests: [request: string, body: unknown][] = [];
/** Replies by "METHOD path". Every other request fails. */
let replies: Record<string, object>;

beforeEach(() => {
  requests.length = 0;
  replies = {};
  store.dispatch({ type: 'USER_LOGOUT' });
  global.fetch = async (url, { method, body } = {}) => {
    const request = `${method} ${String(url).split('/api/')[1]}`;
    requests.push([request, body && JSON.parse(String(body))]);
    return (
      request in replies
        ? { status: 200, text: async () => JSON.stringify(replies[request]) }
        : { status: 400, text: async () => '{"error_code":1}' }
    ) as Response;
  };
});

const ann = { user_id: 'ann', gender: 'FEMALE', email: 'ann@example.com', favorite_ct_task_id: null } as Profile;

/** Puts a profile into the store, as each reply with a profile does. */
const receive = (account: Partial<Profile>) =>
  act(async () => store.dispatch({ type: 'queryAnswered', key: 'me', status: 200, entities: { account } }));

function renderAccount() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>
      <AccountProvider>{children}</AccountProvider>
    </StoreProvider>
  );
  return renderHook(useAccountContext, { wrapper }).result;
}

const sent = (request: string) => requests.filter(([name]) => name === request).map(([, body]) => body);

test('a change to the profile tells whether it was saved', async () => {
  const account = renderAccount();
  await receive(ann);
  await act(async () => expect(await account.current.profilePatchAsync({ height: 180 })).toEqual({ saved: false }));
  expect(account.current.height).toBeNull();

  const changed = { ...ann, height: 180 };
  replies = { 'PATCH profiles/me': changed };
  await act(async () =>
    expect(await account.current.profilePatchAsync({ height: 180 })).toEqual({ saved: true, account: changed }),
  );
  expect(account.current.height).toBe(180);
});

test('what still has to be sent shows as the user has left it, until the backend refuses it', async () => {
  const account = renderAccount();
  await receive({ ...ann, full_name: 'Ann', filters: { season: 'winter' } });
  const { fetch } = global;
  let refuse = () => {};
  global.fetch = async (...request) => {
    await new Promise<void>((end) => (refuse = end));
    return fetch(...request);
  };
  const change = { full_name: 'Anna', filters: { plus_size: true } };
  await act(async () => void account.current.profilePatchAsync(change, { isPatient: true }));
  expect(account.current).toMatchObject({ full_name: 'Anna', filters: { season: 'winter', plus_size: true } });
  await act(async () => refuse());
  expect(account.current).toMatchObject({ full_name: 'Ann', filters: { season: 'winter' } });
});

test("the next user's profile takes the place of the last one's, and nothing shines through", async () => {
  const account = renderAccount();
  await receive({ ...ann, sf_color: true, figure_type_id: 3, ephemeral_token: 'secret' });
  expect([account.current.isLoggedIn(), 'ephemeral_token' in account.current]).toEqual([true, false]);

  await act(async () => store.dispatch({ type: 'USER_LOGOUT' }));
  expect(account.current.isLoggedIn()).toBe(false); // at once, though no other profile is there yet
  expect(user_properties.figure_type_id).toBeUndefined();
  await receive({ user_id: 'anon', gender: 'MALE' });
  const { email, sf_color, gender } = account.current;
  expect({ email, sf_color, gender, in: account.current.isLoggedIn() }).toEqual({
    email: null,
    sf_color: undefined,
    gender: 'MALE',
    in: false,
  });
});

test('the favourite analysis follows the profile, and goes with its user', async () => {
  const account = renderAccount();
  replies = { 'GET crm/tasks/7': { task_id: 7 }, 'GET crm/tasks/8': { task_id: 8 } };
  await receive({ ...ann, favorite_ct_task_id: 7 });
  expect(account.current.selectedColorTypeTask).toMatchObject({ task_id: 7 });
  await receive({ ...ann, favorite_ct_task_id: 8, height: 170 });
  expect(account.current.selectedColorTypeTask).toMatchObject({ task_id: 8 });
  await receive({ user_id: 'anon', gender: 'MALE' });
  expect(account.current.selectedColorTypeTask).toBeNull();
  expect([sent('GET crm/tasks/7').length, sent('GET crm/tasks/8').length]).toEqual([1, 1]);
});

test('the style course goes with its user, too', async () => {
  const account = renderAccount();
  const done = { guide_wardrobe: true, guide_chat: true, guide_how_to_style: true, guide_match: true };
  replies = { 'GET profiles/me/guide_state/': done };
  const types = { archetype_id: 40, color_type_id: 30 };
  await receive({ ...ann, ...types });
  expect(account.current.styleCourseCompleted).toBe(true);
  await receive({ user_id: 'anon', gender: 'MALE' });
  expect(account.current.styleCourseCompleted).toBe(false);
  await receive({ ...ann, user_id: 'eve', ...types });
  expect(sent('GET profiles/me/guide_state/').length).toBe(2);
});

test('a profile without a gender gets one, once, even if the server forgets it', async () => {
  replies = { 'PATCH profiles/me': { user_id: 'ann' } };
  const account = renderAccount();
  await receive({ user_id: 'ann' });
  await receive({ user_id: 'ann', height: 170 });
  expect(sent('PATCH profiles/me')).toEqual([{ gender: 'FEMALE' }]);
  expect(account.current.gender).toBe('FEMALE');
});

test('the push token is sent once for each user', async () => {
  renderAccount();
  await act(async () => store.dispatch(setFCMToken('push-1')));
  expect(sent('POST profiles/me/fcm_tokens/')).toEqual([]);
  await act(async () => store.dispatch(setAuthInformation('token', 'ann')));
  await receive(ann);
  await act(async () => store.dispatch(setAuthInformation('new token', 'ann')));
  expect(sent('POST profiles/me/fcm_tokens/')).toEqual([{ fcm_token: 'push-1' }]);
  await act(async () => store.dispatch(setAuthInformation('token', 'bob')));
  expect(sent('POST profiles/me/fcm_tokens/').length).toBe(2);
});
