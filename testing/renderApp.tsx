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

/** Removes all that the memory holds of the user, and stops what would still be sent for them. */
function forgetUser() {
  store.dispatch({ type: 'USER_LOGOUT' });
  setCredentials({});
}
/** stops what the app would try again later, as Jest waits for it */
afterAll(forgetUser);

type Options = {
  /** How the signed-in user differs from `makeAccount()`. */
  account?: Partial<Account>;
  /** Further state of the store. */
  state?: Partial<RootState>;
  /** The backend's replies, as for `fakeBackend`. For a PATCH of the profile, give the changed profile. */
  replies?: Replies;
  /** The name and the parameters of the screen that the element stands for. */
  screen?: keyof typeof ScreenNames;
  params?: object;
};

type Report = { service: string; kind: string; name: string; params?: object };

/** The space that the phone's own bars take: here Android's, with three buttons. */
export const insets = { top: 24, left: 0, right: 0, bottom: 48 };
const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets };

/**
 * Renders an element as the app would: with the real store, providers, theme and texts, on a stack that can open every
 * screen (but shows none of them). Only the backend is replaced.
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
  /** All reports to analytics and similar services so far. Sends them first, as the app waits for a quiet moment. */
  async function reports() {
    await act(sendReports);
    return backend.bodiesOf('POST outside/events').flat() as Report[];
  }
  return { ...app, store, backend, reports, openScreen: () => navigationRef.getCurrentRoute() };
}
