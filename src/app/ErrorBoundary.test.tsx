import { fireEvent, render, waitFor } from '@testing-library/react-native';
import { hideAsync } from 'expo-splash-screen';
import { renderApp } from 'testing/renderApp';
import { crashReports } from '@/device/crashReports';
import { restartApp } from '@/device/restart';
import { CrashWatch } from './CrashWatch';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/device/restart');
jest.mock('expo-splash-screen', () => ({ hideAsync: jest.fn(async () => {}) }));

function BrokenScreen(): never {
  throw new Error('No items');
}

beforeEach(() => {
  jest.mocked(restartApp).mockClear();
  jest.spyOn(console, 'error').mockImplementation();
});

test('a screen that fails gives way to a page that restarts the app', async () => {
  const report = jest.spyOn(crashReports, 'message').mockImplementation();
  const app = await renderApp(
    <ErrorBoundary>
      <BrokenScreen />
    </ErrorBoundary>,
  );
  expect(report).toHaveBeenCalledWith('Error boundary', {
    error: 'Error: No items',
    info: expect.stringContaining('BrokenScreen'),
  });
  fireEvent.press(app.getByRole('button', { name: 'Reset' }));
  await waitFor(() => expect(restartApp).toHaveBeenCalled());
});

test('a failure outside the screens also leads to a page that restarts the app', async () => {
  const report = jest.spyOn(crashReports, 'exception').mockResolvedValue();
  const app = render(
    <CrashWatch>
      <BrokenScreen />
    </CrashWatch>,
  );
  expect(report).toHaveBeenCalled();
  expect(hideAsync).toHaveBeenCalled();
  fireEvent(app.root, 'insetsChange', { nativeEvent: { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: {} } });
  fireEvent.press(app.getByRole('button', { name: 'Reset' }));
  await waitFor(() => expect(restartApp).toHaveBeenCalled());
});
