import { act, fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { strings } from '@/i18n/strings';
import { WardrobeItemCard } from './WardrobeItemCard';

test('a garment that is being deleted keeps its picture and opens no page, the next one in its card does', async () => {
  const open = jest.fn();
  function List() {
    const [id, setId] = useState(1);
    const item = makeShot({ image_id: id, item: { additional_info: { item_brand_name: 'Nord' } } });
    return (
      <>
        <Text onPress={() => setId(2)}>scroll</Text>
        <WardrobeItemCard item={item} binInsteadHanger onPress={({ image_id }) => open(image_id)} />
      </>
    );
  }
  const app = await renderApp(<List />, { replies: { 'DELETE user_clothing_items/1': {} } });
  const brand = app.getByText('Nord');
  fireEvent.press(app.getByLabelText(strings.editShotScreen_delete));
  expect(app.getByText('Nord') === brand).toBe(true); // not mounted anew
  fireEvent.press(brand);
  fireEvent.press(app.getByText('scroll'));
  fireEvent.press(brand);
  expect(open.mock.calls).toEqual([[2]]);
  await act(async () => {});
});
