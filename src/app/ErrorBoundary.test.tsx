import { fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { crashReports } from '@/device/crashReports';
import { restartApp } from '@/device/restart';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/device/restart');

function BrokenScreen(): never {
  throw new Error('No items');
}

test('a screen that fails gives way to a page that restarts the app', async () => {
  const report = jest.spyOn(crashReports, 'message').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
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
  expect(restartApp).toHaveBeenCalled();
});
