import { fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import IntroScreen from './IntroScreen';

const route = { key: 'intro', name: 'intro', params: { questionName: 'body_type' } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = "I agree, let's start";

test('nobody gets on without a consent', async () => {
  const app = await renderApp(<IntroScreen route={route} />, { screen: 'intro' });
  const box = app.getByTestId('introCheckbox');
  expect(app.getByRole('button', { name: start, disabled: true })).toBeTruthy();
  fireEvent.press(box);
  fireEvent.press(box);
  expect(app.getByRole('button', { name: start, disabled: true })).toBeTruthy();

  fireEvent.press(box);
  fireEvent.press(app.getByRole('button', { name: start, disabled: false }));
  expect(app.openScreen()).toMatchObject({ name: 'onboarding', params: { questionName: 'body_type' } });
});

test('only who isn’t signed in is offered to sign in', async () => {
  const signIn = { name: 'Have an account? sign in' };
  const guest = await renderApp(<IntroScreen route={route} />, { screen: 'intro', account: { email: null } });
  fireEvent.press(guest.getByRole('button', signIn));
  expect(guest.openScreen()).toMatchObject({ name: 'loginWithoutSwipe', params: { skipDisabled: true } });
  guest.unmount();

  const user = await renderApp(<IntroScreen route={route} />, { screen: 'intro' });
  expect(user.queryByRole('button', signIn)).toBeNull();
});
