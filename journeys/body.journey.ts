import { expect, test } from './harness';
import { press, signIn } from './people';

test('two photos measure the body; photos that can’t be measured say why', async ({ app, backend }) => {
  const { page } = app;
  const takePhotos = async () => {
    for (const title of ['Front photo', 'Side photo']) {
      await expect(page.getByRole('heading', { name: title })).toBeVisible();
      await press(page, 'Take photo');
      await press(page, 'Done');
    }
  };
  const message = 'Side photo in the front';
  await backend.next('scan', [{ status: 422, body: { sub_tasks: [{ status: 'FAILURE', message }] } }]);
  await signIn(page);
  await app.open('/?screen=bodyCamera&params={"weight":"60","isSelfie":false}');
  await takePhotos();
  await expect(page.getByRole('alert')).toContainText('Please upload the correct front photo');

  await press(page, 'Retake photos');
  await takePhotos();
  await expect(page.getByRole('heading', { name: 'Body Measurements' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Chest/ })).toHaveText('Chest35');
});
