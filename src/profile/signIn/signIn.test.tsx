import { act, fireEvent } from '@testing-library/react-native';
import { Refusal, type Replies } from 'testing/fakeBackend';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { isIOS } from '@/device/platform';
import { secureGet } from '@/device/secure';
import { subscribeToErrors } from '@/state/events';
import { forgetUser } from '@/state/forgetUser';
import { NotificationHost } from '@/ui/NotificationHost';
import ChangePasswordScreen from './ChangePasswordScreen';
import EmailConfirmationScreen from './EmailConfirmationScreen';
import LoginScreen from './LoginScreen';
import RestorePasswordScreen from './RestorePasswordScreen';
import UnifiedEmailAuthScreen from './UnifiedEmailAuthScreen';

jest.mock('@/device/secure', () => jest.requireActual('testing/device/secure'));
jest.mock('@/device/inbox', () => ({ openInbox() {} }));
jest.mock('@/device/permissions', () => ({
  requestPermission: async () => 'denied',
  checkPermission: async () => 'denied',
}));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const pass = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const email = 'ann@example.com';
const signIn = { access_token: 'new', user_id: 'ann', user: makeAccount() };
const refuse = (error_code: number, status = 400) => new Refusal(status, { error_code });

const unified = (params?: Parameters<typeof UnifiedEmailAuthScreen>[0]['route']['params']) => (
  <UnifiedEmailAuthScreen route={{ key: 'login', name: 'login', params }} />
);
const older = <LoginScreen route={{ key: 'login', name: 'login', params: { skipDisabled: true } }} />;

/** Opens a form as an anonymous user. `press` also waits for the requests that it starts. */
async function open(screen: React.ReactElement, replies: Replies = {}) {
  const app = await renderApp(<NotificationHost>{screen}</NotificationHost>, {
    account: { email: null },
    screen: 'login',
    replies,
  });
  const fill = (fields: Record<string, string>) => {
    for (const [name, text] of Object.entries(fields)) fireEvent.changeText(app.getByLabelText(name), text);
  };
  const press = async (name: string | RegExp) => {
    fireEvent.press(app.getByRole('button', { name }));
    await pass();
  };
  return { ...app, fill, press };
}

const forms = {
  'log-in': {
    screen: unified({ email, state: 'loginPasswordInput' }),
    fields: { Password: 'secret' },
    button: 'CONTINUE',
    request: 'POST authorize/auth',
  },
  registration: {
    screen: unified({ email, state: 'registerPasswordInput' }),
    fields: { Password: 'secret' },
    button: 'CONTINUE',
    request: 'POST authorize/register',
  },
  'address check': {
    screen: older,
    fields: { Email: email },
    button: 'Continue',
    request: 'POST authorize/auth_email_only',
  },
  reset: {
    screen: <RestorePasswordScreen />,
    fields: { 'E-mail': email },
    button: 'Send',
    request: 'POST authorize/restore',
  },
  'new password': {
    screen: <ChangePasswordScreen />,
    fields: { 'Current password': 'old', 'New password': 'new', 'Repeat password': 'new' },
    button: 'Save changes',
    request: 'PATCH profiles/me',
  },
};

test.each<[keyof typeof forms, Refusal | null, string]>([
  ['log-in', refuse(7, 401), 'Wrong e-mail or password'],
  ['log-in', refuse(3), 'Please enter e-mail and password'],
  ['log-in', refuse(99), 'An unknown error has occurred, please, try again later'],
  ['log-in', refuse(7, 500), 'Something went wrong, please try again later.'],
  ['log-in', new Refusal(503, { page: 'busy' }), 'An unknown error has occurred, please, try again later'],
  ['log-in', null, 'Connection failed. Please, try again later'],
  ['registration', refuse(3), 'Please enter e-mail and password'],
  ['registration', refuse(4), 'Your e-mail address looks incorrect'],
  ['registration', refuse(13, 409), 'This address already exists'],
  ['registration', refuse(99), 'An unknown error has occurred, please, try again later'],
  ['address check', refuse(10, 404), 'User not found'],
  ['reset', refuse(10, 404), 'User not found'],
  ['reset', refuse(3), 'Please, leave your e-mail'],
  ['reset', refuse(99), 'Error, please try again later'],
  ['reset', null, 'Unable to connect'],
  ['new password', refuse(7, 401), 'This password is incorrect'],
  ['new password', refuse(3), 'Please enter your current password and new password'],
  ['new password', null, 'Unable to connect'],
])('a failed %s says why, keeps what was typed and can be sent again', async (name, reply, message) => {
  const { screen, fields, button, request } = forms[name];
  const app = await open(screen, { [request]: reply ?? null! });
  app.fill(fields);
  await app.press(button);
  await app.press(button); // ignored while the first attempt runs; otherwise a second attempt
  if (!reply) {
    expect(app.backend.bodiesOf(request)).toHaveLength(1);
    await pass(24_000);
  }
  expect(app.getByText(message)).toBeTruthy();
  for (const [field, text] of Object.entries(fields)) expect(app.getByLabelText(field).props.value).toBe(text);
  expect(app.openScreen()).toMatchObject({ name: 'login' });

  const sent = app.backend.bodiesOf(request).length;
  await pass(1000);
  await app.press(button);
  expect(app.backend.bodiesOf(request)).toHaveLength(sent + 1);
});

test.each(['log-in', 'registration', 'new password'] as const)(
  'nobody reads the password of a %s over the shoulder',
  async (name) => {
    const app = await open(forms[name].screen);
    const passwords = app.getAllByLabelText(/password$/i).filter(({ type }) => type === 'TextInput');
    expect(passwords).toHaveLength(Object.keys(forms[name].fields).length);
    for (const { props } of passwords) {
      expect(props.secureTextEntry).toBe(true);
      // Android combines both settings, and would show the password as an address
      expect(props.keyboardType ?? 'default').toBe('default');
    }
  },
);

test.each<[string, string, object]>([
  [
    'an Apple id',
    isIOS ? 'Continue with Apple' : 'Finish logging in',
    { has_apple_id: true, can_login_with_password: true },
  ],
  ['a Google id', 'Continue with Google', { has_google_id: true, can_login_with_password: true }],
  ['a password', 'Finish logging in', { can_login_with_password: true }],
  ['no account', 'Finish signing up', refuse(10, 404)],
  ['no way in', 'Continue with email', {}],
])('an address with %s leads to "%s"', async (_, next, reply) => {
  const app = await open(unified(), { 'POST authorize/client_id_by_email': reply });
  app.fill({ Email: ' Ann@Example.com ' });
  await app.press('CONTINUE');
  expect(app.getByText(next)).toBeTruthy();
  expect(app.backend.bodiesOf('POST authorize/client_id_by_email')).toEqual([{ email }]);
});

test('a reply about an e-mail address is ignored if the user has changed the address meanwhile', async () => {
  const replies: Replies = { 'POST authorize/auth_email_only': null! };
  const app = await open(older, replies);
  app.fill({ Email: 'an@example.com' });
  await app.press('Continue');
  app.fill({ Email: email });
  await pass(1000);
  expect(app.queryByText('Connection failed. Please, try again later')).toBeNull();
  app.backend.replies['POST authorize/auth_email_only'] = { status: 'has_password' };
  await app.press('Continue');
  expect(app.getByLabelText('Password')).toBeTruthy();
});

test('after a log-in only the secure storage holds the password, until the user signs out', async () => {
  const app = await open(unified({ email, state: 'loginPasswordInput' }), {
    'POST authorize/auth': signIn,
    'POST app_start': {},
  });
  app.fill({ Password: 'secret' });
  await app.press('CONTINUE');
  await pass(1000);
  expect(app.openScreen()).toMatchObject({ name: 'Root' });
  expect(await secureGet('login')).toContain('secret');
  expect(JSON.stringify(app.store.getState())).not.toContain('secret');
  expect(JSON.stringify(await app.reports())).not.toContain('secret');
  await forgetUser();
  expect(await secureGet('login')).toBeNull();
});

test('a new password is saved even if the user has left the screen, and a failure shows an error', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const { screen, fields, button, request } = forms['new password'];
  const app = await open(screen, { [request]: null! });
  app.fill(fields);
  await app.press(button);
  app.unmount();
  await pass(24_000);
  expect(errors.mock.calls).toEqual([['Unable to connect']]);
  subscription.unsubscribe();
});

test('a sign-in service that never replies doesn’t keep the screen covered', async () => {
  const replies: Replies = { 'GET outside/social/google': null };
  const app = await open(older, replies);
  fireEvent.press(app.getByText(/with Google/));
  const isCovered = () => app.queryAllByLabelText('Loading').length > 0;
  expect(isCovered()).toBe(true);
  await pass(10_000);
  await pass();
  expect(isCovered()).toBe(false);
});

test('a mail can be sent again once a minute', async () => {
  const resend = jest.fn();
  const app = await open(<EmailConfirmationScreen route={{ key: 'login', name: 'login', params: { resend } }} />);
  await app.press(/^Resend email/);
  expect(app.getByText('Resend email in 60s')).toBeTruthy();
  await app.press(/^Resend email/);
  await pass(59_900);
  expect(app.getByText('Resend email in 0s')).toBeTruthy();
  await pass(1000);
  await app.press(/^Resend email/);
  expect(resend).toHaveBeenCalledTimes(2);

  jest.setSystemTime(Date.now() + 61_000); // the user is in the mail app, where the phone stops our timers
  await pass(1000);
  await app.press(/^Resend email/);
  expect(resend).toHaveBeenCalledTimes(3);
});

const onIPhone = process.env.PHONE === 'android' ? test.skip : test; // Android has a back button of its own
onIPhone('who waits for a mail in vain finds the way back to the intro', async () => {
  const app = await open(<EmailConfirmationScreen route={{ key: 'login', name: 'login', params: {} }} />);
  act(() => void app.store.dispatch({ type: 'restored', state: { terms: { agree: false } } }));
  await app.press('Back');
  expect(app.openScreen()).toMatchObject({ name: 'intro' });
});
