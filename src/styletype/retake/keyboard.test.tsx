import { act, fireEvent } from '@testing-library/react-native';
import { layPageOut, openKeyboard, roomBelow } from 'testing/keyboard';
import { renderApp } from 'testing/renderApp';
import ChangeHeight from './ChangeHeight';
import RetakeSelfieAndQuiz from './RetakeSelfieAndQuiz';

jest.useFakeTimers();
beforeEach(() => layPageOut(778));

test('the button below the height stands above the keyboard, in the short retake', async () => {
  const route = { key: '', name: '', params: { shape: 0 } };
  const app = await renderApp(<ChangeHeight route={route} />, { screen: 'changeHeight' });
  await openKeyboard();
  expect(roomBelow(app.getByRole('button', { name: 'Continue' }))).toBe(266);
});

test('and in the long one', async () => {
  const route = { key: '', name: '', params: undefined };
  const app = await renderApp(<RetakeSelfieAndQuiz route={route} />, { screen: 'retakeSelfieAndQuiz' });
  const next = () => app.getByRole('button', { name: /got it/i });
  for (let step = 0; step < 2; step++) {
    fireEvent.press(next());
    await act(() => jest.advanceTimersByTimeAsync(1500));
  }
  app.getByLabelText(/^(CM|FT)$/);
  await openKeyboard();
  expect(roomBelow(next())).toBe(266);
});
