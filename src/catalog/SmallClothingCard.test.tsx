import { act, fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { ClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import type { PressedCard } from './parts/usePressedCard';
import { SmallClothingCard } from './SmallClothingCard';

const show = (item: Partial<ClothingItem> = {}, card: object = {}) =>
  renderApp(<SmallClothingCard clothingItem={makeClothingItem(item)} {...card} />);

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

test('what is told of an item stays with it when its card is handed on', async () => {
  const pressed: PressedCard[] = [];
  function List() {
    const [id, setId] = useState(1);
    const item = makeClothingItem({ clothing_item_id: id, in_wardrobe: false });
    return (
      <>
        <Text onPress={() => setId(3 - id)}>scroll</Text>
        <SmallClothingCard clothingItem={item} onPress={(card) => pressed.push(card)} />
      </>
    );
  }
  const app = await renderApp(<List />);
  const press = async () => act(async () => fireEvent.press(app.getByText('Nord')));
  const scroll = async () => act(async () => fireEvent.press(app.getByText('scroll')));
  await press();
  await scroll();
  await act(async () => pressed[0].setInWardrobe(true));
  await press();
  await scroll();
  await press();
  expect(pressed.map(({ inWardrobe }) => inWardrobe)).toEqual([false, false, true]);
});
