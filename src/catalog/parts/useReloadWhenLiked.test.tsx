import { act } from '@testing-library/react-native';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { liked } from '@/looks/favorites';
import { ClothingSmallCardsHorizontalList } from '../ClothingSmallCardsHorizontalList';

test('the first item that the user likes stands in the row of their favorites', async () => {
  const app = await renderApp(
    <ClothingSmallCardsHorizontalList catalogType="favorites" filtersForExactCatalogType={{ is_liked: true }} />,
    { replies: { 'GET v2/clothing_items': { items: [] } } },
  );
  expect(app.queryByText('Nord')).toBeNull();
  app.backend.replies['GET v2/clothing_items'] = { items: [makeClothingItem({ clothing_item_id: 7 })] };
  await act(async () => liked.set((now) => ({ ...now, clothes: new Set([7]) })));
  expect(app.getByText('Nord')).toBeTruthy();
});
