import AsyncStorage from '@react-native-async-storage/async-storage';
import type { NavigationState } from '@react-navigation/native';
import { act, fireEvent, render } from '@testing-library/react-native';
import { fakeBackend, type Replies } from 'testing/fakeBackend';
import { makeAccount } from 'testing/records';
import type { Account } from '@/api/account';
import { setCredentials } from '@/api/credentials';
import { navigationRef } from '@/navigation/navigate';
import { readExperiments } from '@/state/experiments';
import { store } from './start';
import { TmpApp } from './TmpApp';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('@/device/screenshots', () => ({ onScreenshot: () => () => {} }));

type Start = {
  /** How the signed-in user differs from `makeAccount()`. */
  account?: Partial<Account>;
  hasAgreed?: boolean;
  /** The content of the device's key-value store. */
  storage?: Record<string, string>;
  replies?: Replies;
};

const window = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** Starts the whole app for a user who has used it before. Needs fake timers. */
export async function startTestApp({ account, hasAgreed = true, storage = {}, replies }: Start = {}) {
  const profile = makeAccount(account);
  const backend = fakeBackend({ 'GET profiles/me': profile, 'POST app_start': {}, ...replies });
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(storage));
  await act(async () => {
    setCredentials({ accessToken: 'token', userId: profile.user_id });
    store.dispatch({ type: 'USER_LOGOUT' });
    store.dispatch({
      type: 'restored',
      state: {
        terms: hasAgreed ? { agree: true } : {},
        authInformation: { token: 'token', userId: profile.user_id },
        queryEntities: { account: profile, authInformation: { user: profile } },
      },
    });
  });
  void readExperiments();
  const app = render(<TmpApp />);
  fireEvent(app.root, 'insetsChange', { nativeEvent: window });
  await pass(1000);
  return { ...app, backend };
}

export const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Returns what is open: the current tab with its screens, then the screens above the tab bar. */
export function openScreens(): string {
  const root = navigationRef.getRootState()!;
  const tabs = root.routes[0].state as NavigationState;
  const tab = tabs.routes[tabs.index];
  const inTab = tab.state?.routes.map(({ name }) => name) ?? [];
  return [[tab.name, ...inTab].join(' > '), ...root.routes.slice(1).map(({ name }) => name)].join(' | ');
}
