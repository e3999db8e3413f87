import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { latePart } from '@/ui/latePart';
import { NotLoaded } from './NotLoaded';

test('a page whose code takes long shows that it is on its way', async () => {
  jest.useFakeTimers();
  const Page = latePart(() => new Promise<never>(() => {}), NotLoaded);
  const app = await renderApp(<Page />);
  expect(app.queryByLabelText('Loading')).toBeNull(); // most pages load at once
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(app.getByLabelText('Loading')).toBeTruthy();
});
