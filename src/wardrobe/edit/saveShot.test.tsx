import { fakeBackend } from 'testing/fakeBackend';
import { makeShot } from 'testing/records';
import { getShot } from '../shots';
import { saveCategory } from './saveShot';

test('of two kinds chosen one after the other, the second is saved last, and the first stays if that fails', async () => {
  const garment = (ml_category_group_id: number, ml_category: string) =>
    makeShot({ image_id: 7, item: { ml_category_group_id, ml_category } });
  let answers = 0;
  const answersBefore: number[] = [];
  fakeBackend({
    'PATCH user_clothing_items/7'({ ml_category_group_id: group }) {
      answersBefore.push(answers);
      void Promise.resolve().then(() => answers++);
      return group === 2 ? garment(2, 'skirt') : 500;
    },
  });
  const first = saveCategory(garment(1, 'bag'), 2);
  await Promise.all([first, saveCategory(garment(1, 'bag'), 3)]);
  expect(answersBefore).toEqual([0, 1]);
  expect(getShot(7)?.item).toMatchObject({ ml_category_group_id: 2, ml_category: 'skirt' });
});
