import { fireEvent } from '@testing-library/react-native';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { ClothingSmallItemNew } from './ClothingSmallItemNew';

test('a press on the small card is reported, and handed on with what the card knows', async () => {
  const onPress = jest.fn();
  const clothingItem = makeClothingItem({ in_wardrobe: true });
  const app = await renderApp(<ClothingSmallItemNew clothingItem={clothingItem} onPress={onPress} />);
  fireEvent.press(app.getByText('Nord'));
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ clothingItem, inWardrobe: true }));
  expect(await app.reports()).toContainEqual(expect.objectContaining({ name: 'SM_Result_same_style' }));
});
