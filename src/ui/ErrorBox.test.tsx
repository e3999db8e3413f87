import { render, screen } from '@testing-library/react-native';
import { ErrorBox } from './ErrorBox';
import { loadLateParts } from './latePart';
import { NotificationHost } from './NotificationHost';

beforeAll(loadLateParts);

const page = (errorText: string | undefined, random: number) => (
  <NotificationHost>
    <ErrorBox errorText={errorText} random={random} />
  </NotificationHost>
);

test('an error shows once for each new mark, never for the one it began with', () => {
  jest.useFakeTimers();
  const { rerender } = render(page('Too dark', 1));
  rerender(page('Too blurred', 1));
  expect(screen.queryByRole('alert')).toBeNull();

  rerender(page(undefined, 2));
  rerender(page('Too dark', 2));
  screen.getByText('Too dark');
  rerender(page('Too blurred', 2));
  expect(screen.queryByText('Too blurred')).toBeNull();
});
