import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { checkPermission, requestPermission } from '@/device/permissions';
import { productAnalytics } from '@/device/productAnalytics';
import { initStore } from '@/state/store';

import { KivAnalytics } from './KivAnalytics';
import { useRequestNotificationPermission } from './useNotificationPrompt';

jest.mock('@/device/permissions', () => ({ requestPermission: jest.fn(), checkPermission: jest.fn() }));
jest.mock('@/device/push', () => ({ pushToken: async () => 'token-1' }));

/** The user answers the phone's dialog; tells what came of it. */
async function answer(status: string) {
  await AsyncStorage.clear();
  jest.mocked(requestPermission).mockResolvedValue(status as 'granted');
  jest.mocked(checkPermission).mockResolvedValue(status as 'granted');
  const sendEvent = jest.spyOn(KivAnalytics, 'sendEvent').mockReset();
  const onContinue = jest.fn(() => expect(sendEvent).not.toHaveBeenCalled());
  const { store } = initStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

  await renderHook(useRequestNotificationPermission, { wrapper }).result.current({ onContinue, fromScreen: 'intro' });

  expect(onContinue).toHaveBeenCalledTimes(1);
  return {
    flag: await AsyncStorage.getItem('notificationsPermission'),
    token: store.getState().FCMToken,
    events: sendEvent.mock.calls.map(([name, params]) => [name, params?.is_push_enabled]),
  };
}

test.each([
  ['granted', 'true', 'token-1', [['notification_permission_enabled', true], ['push_token_granted']]],
  ['denied', 'false', 'NO_TOKEN_PROVIDED', [['notification_permission_enabled', false]]],
  ['blocked', null, 'NO_TOKEN_PROVIDED', []],
])('%s: the flow goes on first, then the answer is kept', async (status, flag, token, events) => {
  jest.spyOn(productAnalytics, 'userId').mockReturnValue('u1');
  expect(await answer(status)).toEqual({ flag, token, events });
});

test('a phone that cannot ask does not hold up the flow', async () => {
  jest.mocked(requestPermission).mockRejectedValue(new Error('no service'));
  const { store } = initStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const onContinue = jest.fn();
  await renderHook(useRequestNotificationPermission, { wrapper }).result.current({ onContinue });
  expect(onContinue).toHaveBeenCalledTimes(1);
});
