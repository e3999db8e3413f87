import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { checkPermission, type PermissionStatus, requestPermission } from '@/device/permissions';
import { productAnalytics } from '@/device/productAnalytics';
import { initStore } from '@/state/store';

import { KivAnalytics } from './KivAnalytics';
import { useRequestNotificationPermission } from './useNotificationPrompt';

jest.mock('@/device/permissions', () => ({ requestPermission: jest.fn(), checkPermission: jest.fn() }));
jest.mock('@/device/push', () => ({ pushToken: async () => 'token-1' }));

const sendEvent = jest.spyOn(KivAnalytics, 'sendEvent').mockReturnValue();
jest.spyOn(global, 'fetch').mockResolvedValue({ ok: true, json: async () => ({ code: 200 }) } as Response);
jest.spyOn(productAnalytics, 'userId').mockReturnValue('u1');

/** Asks for permission. Returns what was stored, and how many events had been reported when `onContinue` was called. */
async function ask() {
  const reportedBefore: number[] = [];
  const { store } = initStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const prompt = renderHook(useRequestNotificationPermission, { wrapper }).result.current;
  await prompt({ onContinue: () => reportedBefore.push(sendEvent.mock.calls.length), fromScreen: 'intro' });
  return {
    reportedBefore,
    flag: await AsyncStorage.getItem('notificationsPermission'),
    token: store.getState().FCMToken,
    events: sendEvent.mock.calls,
  };
}

beforeEach(async () => {
  sendEvent.mockClear();
  await AsyncStorage.clear();
});

const enabled = (is_push_enabled: boolean) => [
  'notification_permission_enabled',
  { is_push_enabled, fromScreen: 'intro' },
];

test.each<[PermissionStatus, string | null, string, unknown[]]>([
  ['granted', 'true', 'token-1', [enabled(true), ['push_token_granted']]],
  ['denied', 'false', 'NO_TOKEN_PROVIDED', [enabled(false)]],
  ['blocked', null, 'NO_TOKEN_PROVIDED', []],
])('%s: the flow goes on once, then the answer is kept', async (status, flag, token, events) => {
  jest.mocked(requestPermission).mockResolvedValue(status);
  jest.mocked(checkPermission).mockResolvedValue(status);
  expect(await ask()).toEqual({ reportedBefore: [0], flag, token, events });
});

test('a phone that cannot ask does not hold up the flow', async () => {
  jest.mocked(requestPermission).mockRejectedValue(new Error('no service'));
  expect(await ask()).toMatchObject({ reportedBefore: [0], flag: null, events: [] });
});
