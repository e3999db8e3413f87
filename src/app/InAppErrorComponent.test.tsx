import { act, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { hideError, showError } from '@/state/events';
import { NotificationHost } from '@/ui/NotificationHost';
import { InAppErrorComponent } from './InAppErrorComponent';

test('an error anywhere in the app shows over the screen, until the next attempt', async () => {
  const metrics = {
    frame: { x: 0, y: 0, width: 375, height: 812 },
    insets: { top: 47, left: 0, right: 0, bottom: 34 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NotificationHost>
        <InAppErrorComponent>{null}</InAppErrorComponent>
      </NotificationHost>
    </SafeAreaProvider>,
  );
  await act(async () => showError('Please try another photo'));
  expect(screen.getByText('Please try another photo')).toBeOnTheScreen();
  await act(async () => hideError());
  await waitFor(() => expect(screen.queryByText('Please try another photo')).toBeNull());
  screen.unmount();
  showError('Nobody is there');
});
