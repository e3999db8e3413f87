import { act, fireEvent } from '@testing-library/react-native';
import { makeItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import OutfitFoundItemsScreen from './OutfitFoundItemsScreen';

test('a line that dies after the check-in was saved holds the user for half a minute at most', async () => {
  const params = { shots: [makeItem()], originalUrl: 'file:///outfit.jpg' };
  const app = await renderApp(<OutfitFoundItemsScreen route={{ key: '', name: '', params }} />, {
    screen: 'outfitFoundItems',
    params,
    replies: { 'POST user_clothing_items/set_likes': {}, 'GET wardrobe_v2/challenge_stat': null },
  });
  jest.useFakeTimers();
  fireEvent.press(app.getByRole('radio', { name: 'Original' }));
  await act(async () => void fireEvent.press(app.getByRole('button', { name: 'Continue' })));
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(app.openScreen()?.name).toBe('addItemCongratulations');
});
