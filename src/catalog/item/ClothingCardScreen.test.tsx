import { act } from '@testing-library/react-native';
import { makeAccount, makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import ClothingCardScreen from './ClothingCardScreen';

test('what is known of an item stays when a new style type can’t bring its verdict', async () => {
  const clothingItem = makeClothingItem({ clothing_item_id: 5, compatible_wardrobe_items: 2 });
  const route = { key: '', name: 'clothingCard', params: { clothingItem } } as const;
  const item = 'GET v2/clothing_items/5';
  const app = await renderApp(<ClothingCardScreen route={route} />, { replies: { [item]: clothingItem } });
  expect(app.getByText('2 Closet matches')).toBeTruthy();

  app.backend.replies[item] = 500;
  const account = makeAccount({ archetype_id: 45 });
  await act(async () => app.store.dispatch({ type: 'queryAnswered', key: 'me', status: 200, entities: { account } }));
  expect(app.backend.paramsOf(item)).toHaveLength(2);
  expect(app.getByText('2 Closet matches')).toBeTruthy();
});
