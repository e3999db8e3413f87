import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import type { Account } from '@/api/account';
import { setCredentials } from '@/api/credentials';
import { openOutbox } from '@/api/outbox';
import { nest, outerProviders } from '@/app/outerProviders';
import { sendReports } from '@/device/reports';
import { navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Screen, StackNavigator } from '@/navigation/stack';
import { readExperiments } from '@/state/experiments';
import { initStore, type RootState } from '@/state/store';
import { loadLateParts } from '@/ui/latePart';
import { ModalProvider } from '@/ui/ModalProvider';
import { fakeBackend, type Replies } from './fakeBackend';
import { makeAccount } from './records';

const { store } = initStore();
openOutbox(store);

/** Nothing in memory is left of the user, nor is anything sent for them any more. */
function forgetUser() {
  store.dispatch({ type: 'USER_LOGOUT' });
  setCredentials({});
}
/** What the app would try again later ends with its tests: Jest waits for it. */
afterAll(forgetUser);

type Options = {
  /** What the signed-in user differs in from `makeAccount()`. */
  account?: Partial<Account>;
  /** What else the store holds. */
  state?: Partial<RootState>;
  /** Of the backend, by "METHOD path": see `fakeBackend`. A profile patch answers the changed profile. */
  replies?: Replies;
  /** Under which screen's name, and with which parameters, the element stands. */
  screen?: keyof typeof ScreenNames;
  params?: object;
};

type Report = { service: string; kind: string; name: string; params?: object };

/** What the phone's own bars take of the window: here Android's, with its three buttons. */
export const insets = { top: 24, left: 0, right: 0, bottom: 48 };
const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets };

/**
 * Shows an element as the app would: real store, providers, theme and texts, on a stack in which every screen can be
 * opened (and shows nothing). Only the backend is replaced.
 *
 *     const app = await renderApp(<FavoritesScreen />, { replies: { 'GET profiles/me/like_state': likes } });
 *     fireEvent.press(app.getByRole('button', { name: 'Save' }));
 *     expect(app.openScreen()).toMatchObject({ name: 'lookView', params: { lookId: 7 } });
 */
export async function renderApp(element: ReactElement, options: Options = {}) {
  const { account, state, replies = {}, screen, params } = options;
  const profile = makeAccount(account);
  const backend = fakeBackend({ 'GET profiles/me': profile, ...replies });
  const shown = ScreenNames[screen ?? 'landingScreen'];
  await loadLateParts();
  void readExperiments();
  await act(async () => {
    forgetUser();
    setCredentials({ accessToken: 'token', userId: profile.user_id });
    store.dispatch({
      type: 'restored',
      state: {
        terms: { agree: true },
        authInformation: { token: 'token', userId: profile.user_id },
        queryEntities: { account: profile },
        ...state,
      },
    });
  });
  const screens = (
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: shown, params }] }}>
      <ModalProvider>
        <StackNavigator>
          {Object.values(ScreenNames).map((name) => (
            <Screen key={name} name={name}>
              {() => (name === shown ? element : null)}
            </Screen>
          ))}
        </StackNavigator>
      </ModalProvider>
    </NavigationContainer>
  );
  const app = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <StoreProvider store={store}>{nest(outerProviders, screens)}</StoreProvider>
    </SafeAreaProvider>,
  );
  await act(async () => {}); // the first replies
  /** What analytics and its kin have heard so far: reports wait for a quiet moment, so this sends them first. */
  async function reports() {
    await act(sendReports);
    return backend.bodiesOf('POST outside/events').flat() as Report[];
  }
  return { ...app, store, backend, reports, openScreen: () => navigationRef.getCurrentRoute() };
}
