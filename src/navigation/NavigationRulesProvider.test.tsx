import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { NavigationRulesProvider, useNavigationRules } from './NavigationRulesProvider';

type Rules = ReturnType<typeof useNavigationRules>;

/**
 * Returns a function that counts one use, and resolves to whether the goal is reached and whether registration has
 * opened.
 */
async function startRun(account?: Partial<Account>) {
  let rules!: Rules;
  const Reader = () => {
    rules = useNavigationRules();
    return null;
  };
  const app = await renderApp(
    <NavigationRulesProvider>
      <Reader />
    </NavigationRulesProvider>,
    { account },
  );
  return async (key: Parameters<Rules['handleNavRules']>[0]) => {
    let isReached = false;
    await act(async () => {
      isReached = rules.handleNavRules(key);
      await new Promise(setImmediate); // the store is read and written
    });
    const isOpen = app.openScreen()?.name === 'registration';
    return [isReached, isOpen];
  };
}

const anonymous = { email: null };
beforeEach(() => AsyncStorage.clear());

test('an anonymous user is asked to register at every fourth use', async () => {
  const count = await startRun(anonymous);
  const uses = [];
  for (let use = 1; use <= 8; use++) uses.push(await count('get_inspired'));
  expect(uses.map(([isReached]) => isReached)).toEqual([false, false, false, true, false, false, false, true]);
  expect(uses.map(([, isOpen]) => isOpen).indexOf(true)).toBe(3);
});

test('some features ask each user only once', async () => {
  const count = await startRun(anonymous);
  expect([await count('figure_and_fit'), await count('figure_and_fit')]).toEqual([
    [true, true],
    [false, true],
  ]);
  const nextRun = await startRun(anonymous);
  expect(await nextRun('figure_and_fit')).toEqual([true, false]);
});

test.each(['email', 'apple_id'] as const)('a user with an %s is never asked', async (id) => {
  const count = await startRun({ ...anonymous, [id]: 'ann' });
  expect(await count('personal_style')).toEqual([true, false]);
  expect(await AsyncStorage.getAllKeys()).not.toContain('@NavRulesHandled:personal_style');
});
