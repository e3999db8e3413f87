import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { StagedExperiments } from '@/state/experiments';
import type { OnboardingEntryParams } from '../screens';
import IntroScreen from './IntroScreen';

const route = { key: 'intro', name: 'intro', params: { questionName: 'body_type' } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = "I agree, let's start";

test('nobody can go on without agreeing to the terms', async () => {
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

test('only users who aren’t signed in are offered to sign in', async () => {
  const signIn = { name: 'Have an account? sign in' };
  const guest = await renderApp(<IntroScreen route={route} />, { screen: 'intro', account: { email: null } });
  fireEvent.press(guest.getByRole('button', signIn));
  expect(guest.openScreen()).toMatchObject({ name: 'loginWithoutSwipe', params: { skipDisabled: true } });
  guest.unmount();

  const user = await renderApp(<IntroScreen route={route} />, { screen: 'intro' });
  expect(user.queryByRole('button', signIn)).toBeNull();
});

describe('in the experiment with the sign-in', () => {
  const updatedRegistration = { value: true, isFetched: true };
  async function show(params: OnboardingEntryParams) {
    const screen = (
      <StagedExperiments value={{ updatedRegistration }}>
        <IntroScreen route={{ key: 'intro', name: 'intro', params }} />
      </StagedExperiments>
    );
    const app = await renderApp(screen, { screen: 'intro', account: { email: null } });
    await act(() => jest.advanceTimersByTimeAsync(100)); // the screen's code loads late
    return app;
  }

  test('the cross leads past it into the quiz', async () => {
    const app = await show({ questionName: 'height' });
    fireEvent.press(app.getByRole('button', { name: 'Close' }));
    expect(app.openScreen()).toMatchObject({ name: 'onboarding', params: { questionName: 'height' } });
  });

  test('users who began on the web can sign in by e-mail only', async () => {
    const app = await show({ hideClose: true, emailLoginOnly: true });
    expect(app.getAllByRole('button')).toHaveLength(1);
    fireEvent.press(app.getByRole('button', { name: 'Continue with Email' }));
    expect(app.openScreen()?.name).toBe('unifiedEmailAuth');
  });
});
