import { act, fireEvent } from '@testing-library/react-native';
import { fakeBackend } from 'testing/fakeBackend';
import { makeShot } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { setCredentials } from '@/api/credentials';
import { getShot } from '../shots';
import EditShotScreen from './EditShotScreen';
import { saveCategory } from './saveShot';

test('a kind that can’t be saved gives way to the one chosen before, which was still on its way', async () => {
  setCredentials({ userId: 'ann' });
  const garment = (ml_category_group_id: number, ml_category: string) =>
    makeShot({ image_id: 7, item: { ml_category_group_id, ml_category } });
  let second: Promise<void> | undefined;
  fakeBackend({
    'PATCH user_clothing_items/7'({ ml_category_group_id: group }) {
      second ??= saveCategory(garment(1, 'bag'), 3);
      return group === 2 ? garment(2, 'skirt') : 500;
    },
  });
  await saveCategory(garment(1, 'bag'), 2);
  expect(getShot(7)?.item).toMatchObject({ ml_category_group_id: 3 });
  await second;
  expect(getShot(7)?.item).toMatchObject({ ml_category_group_id: 2, ml_category: 'skirt' });
});

test('a garment keeps its brand when its title is corrected before the brands have come', async () => {
  const shot = makeShot({ image_id: 7, item: { additional_info: { item_title: 'Jeans', item_brand_id: 3 } } });
  const app = await renderApp(<EditShotScreen route={{ key: '', name: '', params: { item: shot } }} />, {
    replies: { 'GET handbooks/brands': 500, 'PATCH user_clothing_items/7': shot },
  });
  fireEvent.changeText(app.getByLabelText('Add title'), 'For the garden');
  await act(async () => void fireEvent.press(app.getByRole('button', { name: 'Save' })));
  expect(app.backend.bodiesOf('PATCH user_clothing_items/7')).toEqual([
    { item_title: 'For the garden', long_polling_classify: true },
  ]);
});

test('nothing can be typed while a garment is being saved: it would be lost as the page closes', async () => {
  const shot = makeShot({ image_id: 7, item: { additional_info: { item_title: 'Jeans' } } });
  const app = await renderApp(<EditShotScreen route={{ key: '', name: '', params: { item: shot } }} />, {
    replies: { 'PATCH user_clothing_items/7': null },
  });
  const title = app.getByLabelText('Add title');
  fireEvent.changeText(title, 'For the garden');
  await act(async () => void fireEvent.press(app.getByRole('button', { name: 'Save' })));
  fireEvent.changeText(title, 'For Sundays');
  expect(title.props.value).toBe('For the garden');
});
