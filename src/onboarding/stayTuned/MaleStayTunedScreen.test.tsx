import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import MaleStayTunedScreen from './MaleStayTunedScreen';

const POST = 'POST arbitrary_data';

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('thanks for an address only once the backend has it', async () => {
  const app = await renderApp(<MaleStayTunedScreen />, { screen: 'maleStayTuned', replies: { [POST]: 500 } });
  const send = async (email: string) => {
    fireEvent.changeText(app.getByPlaceholderText('Email'), email);
    fireEvent.press(app.getByRole('button', { name: 'CONTINUE' }));
    await act(() => jest.advanceTimersByTimeAsync(1000)); // buttons ignore a second press within one second
  };

  await send('tom');
  expect(app.getByText('Your e-mail address looks incorrect')).toBeTruthy();
  expect(app.backend.sent).not.toContainEqual(expect.objectContaining({ request: POST }));

  await send('tom@example.com');
  expect(app.getByText(/^Something went wrong/)).toBeTruthy();
  expect(await AsyncStorage.getItem('maleEmailSent')).toBeNull();

  app.backend.replies[POST] = {};
  await send('tom@example.com');
  expect(app.getByText('Thank you!')).toBeTruthy();
  expect(await AsyncStorage.getItem('maleEmailSent')).toBe('tom@example.com');
});
