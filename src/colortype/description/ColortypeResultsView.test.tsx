import { act } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Profile } from '@/api/account';
import ColortypeResultsView from './ColortypeResultsView';

test('the page follows a change of the color type while it is open', async () => {
  const app = await renderApp(<ColortypeResultsView />, { account: { color_type_id: 30 } });
  const range = (scale: string) => app.getByTestId(`${scale}Range`);
  await app.findByText('Deep Winter');
  app.getByText(/midnight blue/);
  expect(range('lightness')).toHaveStyle({ left: '60%', width: '40%' });

  const account = makeAccount({ color_type_id: 38 }) as Profile;
  await act(async () => app.store.dispatch({ type: 'queryAnswered', key: '', status: 200, entities: { account } }));
  app.getByText('Light Spring');
  app.getByText(/butter yellow/);
  expect(range('lightness')).toHaveStyle({ left: '0%', width: '40%' });
});

test('a color type that nobody knows has no place on the scales', async () => {
  const app = await renderApp(<ColortypeResultsView />, { account: { color_type_id: 45 } });
  app.getByText(/This colortype is unknown/);
  app.getByText('Lightness');
  expect(app.queryByTestId('lightnessRange')).toBeNull();
});
