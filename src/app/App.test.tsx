import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { currentUser } from '@/api/credentials';
import { openScreens, pass, startTestApp } from './testApp';

beforeEach(() => jest.useFakeTimers());

/** The attribution service's reply about this launch. */
const launch = (isFirst: boolean, deep_link: object = { deepLinkStatus: 'NOT_FOUND' }) => ({
  'GET outside/attribution': { id: 'af', conversion: { data: { is_first_launch: isFirst } }, deep_link },
});
const linked = (deep_link_value: string, deep_link_sub1?: string) =>
  launch(true, { deepLinkStatus: 'FOUND', status: 'success', data: { deep_link_value, deep_link_sub1 } });

test('the splash goes after three seconds at the latest', async () => {
  const app = await startTestApp();
  expect(app.queryByTestId('splash')).toBeTruthy();
  await pass(3000);
  expect(app.queryByTestId('splash')).toBeNull();
});

test('the splash goes at once when no link is to be followed', async () => {
  const app = await startTestApp({ replies: launch(false) });
  expect(app.queryByTestId('splash')).toBeNull();
});

const home = 'servicesTab > services';
const signIn = { access_token: 'new', user_id: 'bea', user: { user_id: 'bea' } };

test.each<[string, string | undefined, string, object?]>([
  ['onboarding/style_formula', undefined, `${home} | onboarding`],
  ['figure_screen', undefined, `${home} | intro`],
  ['app_to_web', undefined, `${home} | onboarding`],
  ['app_to_web', undefined, home, { 'GET profiles/me': 500 }],
  ['something_new', undefined, home],
  ['login_by_code', undefined, home],
  ['login_by_code', 'old', `${home} | onboarding`, { 'POST authorize/auth': 404 }],
  ['token_auth', 'old', home, { 'POST authorize/one_time_url': 404 }],
  ['token_auth', 'good', home, { 'POST authorize/one_time_url': signIn }],
])('a start by the attribution link %s (%s)', async (value, secret, expected, ...[replies]) => {
  const app = await startTestApp({ replies: { ...linked(value, secret), ...replies } });
  expect(openScreens()).toBe(expected);
  expect(JSON.stringify(app.backend.bodiesOf('POST arbitrary_data'))).not.toContain(secret ?? 'deep_link_sub1');
});

test('a link still signs in after a hiccup of the line', async () => {
  const replies = { ...linked('token_auth', 'good'), 'POST authorize/one_time_url': 503 };
  const { backend } = await startTestApp({ replies });
  Object.assign(backend.replies, { 'POST authorize/one_time_url': signIn });
  await pass(2000);
  expect(currentUser.get()).toBe('bea');
});

test.each([
  ['nothing', {}],
  ['a link without data', { deep_link: { status: 'success', data: null } }],
])('attribution that answers %s ends no start', async (_, answer) => {
  await startTestApp({ replies: { 'GET outside/attribution': answer } });
  expect(openScreens()).toBe(home);
});

test('a link can lead back into the running app', async () => {
  const hear = jest.spyOn(AppState, 'addEventListener');
  const { backend } = await startTestApp({ replies: launch(false) });
  const comeBack = () =>
    act(async () => hear.mock.calls.forEach(([event, listener]) => event === 'change' && listener('active')));
  await comeBack();
  await pass(100);
  expect(openScreens()).toBe(home);
  Object.assign(backend.replies, linked('onboarding/height'));
  await comeBack();
  await pass(100);
  expect(openScreens()).toBe(`${home} | onboarding`);
});
