import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import OnboardingScreenV3 from './OnboardingScreenV3';

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const stored = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null') as unknown;

async function show(questionName?: string, account: Partial<Account> = {}) {
  const route = { key: 'built-in', name: 'onboardingTest3', params: { questionName } };
  const app = await renderApp(<OnboardingScreenV3 route={route} />, {
    screen: 'onboardingTest3',
    account,
    replies: { 'PATCH profiles/me': makeAccount() },
  });
  await pass(500);
  const press = async (role: 'radio' | 'checkbox' | 'button', name: string) => {
    fireEvent.press(app.getByRole(role, { name }));
    await pass(1000);
  };
  return { ...app, press };
}

test('answers and place stay on the phone, and are added to what was there', async () => {
  await AsyncStorage.setItem('onboardingAnswersV2', '{"1":[3],"9":1}');
  const app = await show();
  expect(app.getByRole('checkbox', { name: 'To stand out from the crowd', checked: true })).toBeTruthy();
  await app.press('checkbox', 'Dress for success');
  await app.press('button', 'Next');
  expect(await stored('onboardingAnswersV2')).toEqual({ 1: [3, 2], 9: 1 });
  expect(await stored('onboardingV2slide')).toBe(1);
});

test('the age becomes a filter of the profile', async () => {
  const app = await show('age');
  await app.press('radio', '25-34');
  await app.press('button', 'Next');
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ filters: { age_group_id: 2 } }]);
});

test('a filter that couldn’t be saved goes out with the next one', async () => {
  const app = await show('brands');
  app.backend.replies['PATCH profiles/me'] = 500;
  await app.press('radio', 'Premium brands');
  await app.press('button', 'Next');
  await app.press('checkbox', 'Online');
  await app.press('button', 'Next');
  await app.press('radio', 'Standard');
  await app.press('button', 'Next');
  expect(app.backend.bodiesOf('PATCH profiles/me')).toContainEqual({
    filters: { price_tier_group_id: 2, plus_size: false },
  });
});

test('the last filter, too, goes out again', async () => {
  const app = await show('plus_size');
  app.backend.replies['PATCH profiles/me'] = 500;
  await app.press('radio', 'Plus size');
  await app.press('button', 'Next');
  app.backend.replies['PATCH profiles/me'] = makeAccount();
  await pass(20_000); // meanwhile the analysis of the answers runs
  const filters = { plus_size: true };
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ filters }, { filters }]);
});

test.each([
  [{ height: 170, figure_type_id: 1 }, 'styleTypeAnalysisScreen'],
  [{ height: null, figure_type_id: 1 }, 'onboardingTest3'],
])('with %j the selfie leads to %s', async (account, screen) => {
  const app = await show('photo_instructions', account);
  for (const button of ['Continue', 'Got it', 'Take a selfie']) await app.press('button', button);
  expect(app.openScreen()?.name).toBe(screen);
});
