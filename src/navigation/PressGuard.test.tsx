import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { pass, startTestApp } from '@/app/testApp';
import { navigateByName, navigationRef, ofTheApp } from './navigate';

beforeEach(() => void jest.useFakeTimers());

test('the second press of a double one goes to no screen that has just come to the front', async () => {
  const app = await startTestApp();
  const isGuarded = () => app.queryByTestId('pressGuard') !== null;
  const after = async (move: () => void) => {
    await act(async () => move());
    const isOn = isGuarded();
    await pass(400);
    return [isOn, isGuarded()];
  };
  expect(await after(() => navigateByName('Root', { screen: 'profileTab' }))).toEqual([false, false]);
  expect(await after(() => navigateByName('myInformation'))).toEqual([true, false]);
  expect(await after(() => navigationRef.goBack())).toEqual([true, false]);
  expect(await after(() => navigateByName('contacts'))).toEqual([true, false]);
  const source = navigationRef.getCurrentRoute()?.key;
  const swiped = { ...StackActions.pop(), source, target: navigationRef.getRootState()?.key }; // as phones report it
  expect(await after(() => navigationRef.dispatch(swiped))).toEqual([false, false]);
  expect(await after(() => navigateByName('contacts'))).toEqual([true, false]);
  const closedByButton = { ...StackActions.pop(), source: navigationRef.getCurrentRoute()?.key }; // as `useNavigation` does
  expect(await after(() => navigationRef.dispatch(closedByButton))).toEqual([true, false]);
  expect(await after(() => navigateByName('contacts'))).toEqual([true, false]);
  const closedByTyped = { ...swiped, source: navigationRef.getCurrentRoute()?.key, ...ofTheApp };
  expect(await after(() => navigationRef.dispatch(closedByTyped))).toEqual([true, false]);
});
