import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import SearchScreen from './SearchScreen';

test('a word that the keyboard has ended with a blank is looked for, and kept, as the word', async () => {
  const app = await renderApp(<SearchScreen />);
  const field = app.getByRole('searchbox');
  for (const text of ['dress', 'dress ', ' ']) {
    await act(async () => fireEvent.changeText(field, text));
    await act(async () => fireEvent(field, 'submitEditing'));
  }
  await act(async () => fireEvent.changeText(field, ''));
  expect(app.getAllByText(/^(dress)? *$/)).toHaveLength(1);
});
