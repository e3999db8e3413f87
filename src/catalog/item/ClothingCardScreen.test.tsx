import { act } from '@testing-library/react-native';
import { makeAccount, makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import ClothingCardScreen from './ClothingCardScreen';

const clothingItem = makeClothingItem({ clothing_item_id: 5, compatible_wardrobe_items: 2 });
const item = 'GET v2/clothing_items/5';

function open(reply: object | number) {
  const route = { key: '', name: 'clothingCard', params: { clothingItem } } as const;
  return renderApp(<ClothingCardScreen route={route} />, { replies: { [item]: reply } });
}

test('what is known of an item stays when a new style type can’t bring its verdict', async () => {
  const app = await open(clothingItem);
  expect(app.getByText('2 Closet matches')).toBeTruthy();

  app.backend.replies[item] = 500;
  const account = makeAccount({ archetype_id: 45 });
  await act(async () => app.store.dispatch({ type: 'queryAnswered', key: 'me', status: 200, entities: { account } }));
  expect(app.backend.paramsOf(item)).toHaveLength(2);
  expect(app.getByText('2 Closet matches')).toBeTruthy();
});

test('a verdict that didn’t come is asked for again', async () => {
  jest.useFakeTimers();
  const app = await open(500);
  expect(app.queryByText('2 Closet matches')).toBeNull();
  app.backend.replies[item] = clothingItem;
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(app.getByText('2 Closet matches')).toBeTruthy();
});
