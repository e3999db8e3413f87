import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { setCredentials } from '@/api/credentials';
import { openScreens, pass, startTestApp } from '@/app/testApp';
import { navigateByName, navigationRef } from './navigate';

beforeEach(() => jest.useFakeTimers());
afterEach(() => pass(2000)); // the next start call may go out

const home = 'servicesTab > services';

// must be the first test: the configuration is fetched only once per run
test('a backend and a configuration that never answer hold the first screen back for 5 seconds', async () => {
  await startTestApp({ replies: { 'POST app_start': null, 'GET outside/remote_config': null } });
  await pass(3_000);
  expect(navigationRef.isReady()).toBe(false);
  await pass(2_000);
  expect(openScreens()).toBe(home);
  await pass(20_000); // then the call ends without an answer, and the next one may go out
});

test.each([
  ['who has done the onboarding', {}, home],
  ["who hasn't agreed to the terms", { hasAgreed: false }, `${home} | intro`],
  ['whose height is 0', { account: { body_measurements: { height: 0 } } }, `${home} | onboarding`],
  ['without a color type', { account: { color_type_id: null } }, `${home} | onboarding`],
  ['when the backend refuses the start call', { replies: { 'POST app_start': 500 } }, home],
])('the first screen of a user %s', async (_, start, expected) => {
  await startTestApp(start as Parameters<typeof startTestApp>[0]);
  expect(openScreens()).toBe(expected);
});

test('nobody sees the home screen without the consent to the terms', async () => {
  await startTestApp({ hasAgreed: false });
  await act(async () => navigateByName('Root', { screen: 'profileTab' }));
  expect(openScreens()).toBe('profileTab > profileScreenV2');
  await act(async () => navigateByName('Root', { screen: 'servicesTab' }));
  await pass(100);
  expect(openScreens()).toBe(`${home} | intro`);
});

test('a guest who signs in to an existing account goes on from the form, and the guest’s screens close', async () => {
  await startTestApp({ account: { email: null } });
  await act(async () => {
    navigateByName('Root', { screen: 'profileTab' });
    navigateByName('colortypePalette', { palette: ['#AA5566'] });
    navigateByName('login');
  });
  await act(async () => setCredentials({ userId: 'ann of old' }));
  expect(openScreens()).toBe('profileTab > profileScreenV2 | login');
});

test('launches are counted from 0, and the date of the first is kept', async () => {
  await startTestApp();
  const date = await AsyncStorage.getItem('firstLaunchDate');
  expect([await AsyncStorage.getItem('amountOfLaunches'), Boolean(date)]).toEqual(['0', true]);
  await startTestApp({ storage: { amountOfLaunches: '0', firstLaunchDate: 'long ago' } });
  expect(await AsyncStorage.multiGet(['amountOfLaunches', 'firstLaunchDate'])).toEqual([
    ['amountOfLaunches', '1'],
    ['firstLaunchDate', 'long ago'],
  ]);
});

test('each return to the app tells the backend', async () => {
  const hear = jest.spyOn(AppState, 'addEventListener');
  const { backend } = await startTestApp();
  await pass(1000);
  const calls = () => backend.bodiesOf('POST app_start').length;
  const before = calls();
  await act(async () => hear.mock.calls.forEach(([event, listener]) => event === 'change' && listener('active')));
  await pass(0);
  expect(calls()).toBe(before + 1);
});
