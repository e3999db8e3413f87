import { act, fireEvent } from '@testing-library/react-native';
import { makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import MyWardrobeScreen from '../lists/MyWardrobeScreen';
import type { MyWardrobeParams } from '../screens';
import { HorizontalWardrobeV2Cards } from './HorizontalWardrobeV2Cards';

test('from the chosen kinds of a row to all garments of these kinds, though none is among the newest', async () => {
  const replies = { 'GET user_clothing_items': { items: [makeShot({ image_id: 1 })], total_count: 400 } };
  const row = await renderApp(<HorizontalWardrobeV2Cards categoryGroupId={1} headerText="Tops" />, { replies });
  await act(async () => fireEvent.press(await row.findByRole('checkbox', { name: 'Knitwear' })));
  fireEvent.press(await row.findByText('View all'));
  const params = row.openScreen()?.params as MyWardrobeParams;
  const [, asked] = row.backend.paramsOf('GET user_clothing_items');
  row.unmount();

  const list = await renderApp(<MyWardrobeScreen route={{ key: '', name: '', params }} />, { replies });
  await list.findByText('400 items');
  const { ml_category_group_id, ml_category_group_type_id } = asked;
  expect(ml_category_group_id).toBeTruthy();
  expect(list.backend.paramsOf('GET user_clothing_items')[0]).toMatchObject({
    ml_category_group_id,
    ml_category_group_type_id,
  });
});

test('the garments of a row stay until those of the newly chosen kind are there', async () => {
  const row = await renderApp(<HorizontalWardrobeV2Cards categoryGroupId={1} headerText="Tops" />, {
    replies: { 'GET user_clothing_items': { items: [makeShot({ image_id: 1 })], total_count: 1 } },
  });
  await row.findByText('View all');
  row.backend.replies['GET user_clothing_items'] = null;
  await act(async () => fireEvent.press(row.getByRole('checkbox', { name: 'Knitwear' })));
  expect(row.getByText('View all')).toBeVisible();
});
