import { act } from '@testing-library/react-native';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { liked } from '@/looks/favorites';
import { ClothingSmallCardsHorizontalList } from '../ClothingSmallCardsHorizontalList';
import { CatalogFlatList } from './CatalogFlatList';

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

test.each([
  ['row', ClothingSmallCardsHorizontalList],
  ['list', CatalogFlatList],
])('the %s of favorites is not empty while the backend hasn’t told which items are liked', async (_, List) => {
  const items = [1, 2].map((clothing_item_id) => makeClothingItem({ clothing_item_id }));
  const app = await renderApp(<List catalogType="favorites" filtersForExactCatalogType={{ is_liked: true }} />, {
    replies: { 'GET v2/clothing_items': { items, total_count: 2 }, 'GET profiles/me/like_state': 500 },
  });
  expect(app.getAllByText('Nord')).toHaveLength(2);
  await act(async () => liked.set((now) => ({ ...now, clothes: new Set([2]) })));
  expect(app.getAllByText('Nord')).toHaveLength(1);
});
