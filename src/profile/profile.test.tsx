import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { pass, startTestApp } from '@/app/testApp';
import { showDialog } from '@/device/dialog';
import { navigationRef } from '@/navigation/navigate';
import { subscribeToErrors } from '@/state/events';

jest.mock('@/device/dialog', () => ({ showDialog: jest.fn(), DialogHost: () => null }));

type Start = NonNullable<Parameters<typeof startTestApp>[0]>;

/** Opens the profile of a user who has a photo stored on the phone. */
async function openProfile({ account, replies }: Start = {}) {
  jest.useFakeTimers();
  const next = { user_id: 'next', access_token: 'new', user: makeAccount({ user_id: 'next' }) };
  const app = await startTestApp({
    account,
    storage: { user_last_photo: 'data:' },
    replies: { 'POST authorize/register': next, ...replies },
  });
  fireEvent.press(app.getByRole('tab', { name: 'Profile' }));
  await pass(100);
  const press = (name: string) => fireEvent.press(app.getByRole('button', { name }));
  return { ...app, press };
}

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function expectSignedOut(isSignedOut = true) {
  await pass(1000);
  expect(openScreens()).toEqual([isSignedOut ? 'introAnimated' : 'Root']);
  expect(await AsyncStorage.getItem('user_last_photo')).toBe(isSignedOut ? null : 'data:');
}

test('a sign-out leaves nothing of the user, and no way back', async () => {
  const { press } = await openProfile();
  press('Sign Out');
  await expectSignedOut();
});

test.each([
  ['a registered user', 'Delete Account', {}],
  ['an anonymous user', 'Delete my personal data', { email: null }],
])('%s is asked before anything is deleted', async (_, title, account) => {
  const app = await openProfile({ account, replies: { 'DELETE profiles/me': {} } });
  expect(app.queryByRole('button', { name: 'Sign Out' }) === null).toBe('email' in account);
  app.press('Delete Account');
  expect(showDialog).toHaveBeenLastCalledWith(title, expect.any(String), expect.any(Array));
  expect(app.backend.bodiesOf('DELETE profiles/me')).toHaveLength(0);

  const [cancel, confirm] = jest.mocked(showDialog).mock.lastCall![2]!;
  expect(cancel).toEqual({ text: 'Cancel', style: 'cancel' });
  confirm.onPress!();
  await expectSignedOut();
});

test('if the account can’t be deleted, an error shows and the user stays signed in', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const { press } = await openProfile({ replies: { 'DELETE profiles/me': 500 } });
  press('Delete Account');
  jest.mocked(showDialog).mock.lastCall![2]![1].onPress!();
  await expectSignedOut(false);
  expect(errors).toHaveBeenCalledTimes(1);
  subscription.unsubscribe();
});
