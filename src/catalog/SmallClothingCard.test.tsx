import { fireEvent } from '@testing-library/react-native';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { ClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { SmallClothingCard } from './SmallClothingCard';

const show = (item: Partial<ClothingItem> = {}, card: object = {}, liked: number[] = []) =>
  renderApp(<SmallClothingCard clothingItem={makeClothingItem(item)} {...card} />, {
    replies: { 'GET profiles/me/like_state': { liked_clothing_item_ids: liked, liked_look_ids: [] } },
  });

test('a press opens the page of the item, and its outfits have a button of their own', async () => {
  const app = await show({ clothing_item_id: 7, clothing_subcategory_id: 3 }, { eventPrefix: 'favorites_' });
  fireEvent.press(app.getByText('Nord'));
  expect(app.openScreen()).toMatchObject({ name: 'clothingCard', params: { clothingItem: { clothing_item_id: 7 } } });
  expect(await app.reports()).toContainEqual(
    expect.objectContaining({
      name: 'favorites_click_small_clothing_card',
      params: { source: 'landingScreen', subCategoryId: 3 },
    }),
  );
});

test('only an item that outfits can be made of leads to them', async () => {
  const app = await show();
  fireEvent.press(app.getByRole('button', { name: strings.viewOutfits }));
  expect(app.openScreen()).toMatchObject({ name: 'recommendationsView', params: { item: { clothing_item_id: 1 } } });
  expect((await show({ look_gen_available: false })).queryByLabelText(strings.viewOutfits)).toBeNull();
});

test.each<[string, Partial<ClothingItem>, string[]]>([
  ['the price', {}, ['$49.50']],
  ['the price and the one before', { old_price: 60, local_old_price: 60 }, ['$60', '$49.50']],
  ['the price alone when the one before was none', { old_price: 0, local_old_price: 0 }, ['$49.50']],
])('the card tells %s', async (_, item, prices) => {
  const app = await show(item);
  expect(app.getAllByText(/\$/).map((text) => text.props.children)).toEqual(prices);
});

test('among the favorites only what is liked shows', async () => {
  expect((await show({}, { catalogType: 'favorites' }, [1])).queryByText('Nord')).toBeTruthy();
  expect((await show({}, { catalogType: 'favorites' }, [2])).queryByText('Nord')).toBeNull();
});
