import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { heading, keptPhotos, press, signIn, signOut } from './people';

const analysis = 'POST crm/tasks';
const camera = '/?screen=styleTypeAnalysisScreen';
const again = (page: Page) => page.getByRole('button', { name: 'Use this photo' });

/** Takes a selfie that can't be sent. */
async function takeSelfie(page: Page) {
  await page.goto(camera);
  await press(page, 'Take a selfie');
  await expect(again(page)).toBeVisible();
  await expect.poll(() => keptPhotos(page)).toContainEqual(expect.stringMatching('unsent-selfie'));
}

test('a selfie that no line took is there after a reload, until it is analyzed', async ({ page, backend }) => {
  await backend.stage(analysis, { drop: true }, { times: 0 });
  await takeSelfie(page);
  await page.reload();
  await expect(again(page)).toBeVisible();
  await backend.heal();
  await again(page).tap();
  await expect.poll(async () => (await backend.log(analysis)).at(-1)?.status).toBe(200);
  await expect.poll(() => keptPhotos(page)).not.toContainEqual(expect.stringMatching('unsent'));
});

test('the next user finds no photo of the one before', async ({ page, backend }) => {
  await signIn(page);
  await backend.stage(analysis, { drop: true }, { times: 0 });
  await takeSelfie(page);
  await page.goto('/');
  await signOut(page);
  await expect.poll(() => keptPhotos(page)).toEqual([]);
  await page.goto(camera);
  await expect(page.getByRole('button', { name: 'Take a selfie' })).toBeEnabled();
  await expect(again(page)).toBeHidden();
});

test('photos of garments can be sent again until the garments are in the closet', async ({ page, backend }) => {
  const add = '/?link=kivapp://wardrobe/add_item';
  const findAgain = async () => {
    await page.goto(add);
    await expect(page.getByText('These photos haven’t been added yet')).toBeVisible();
    await press(page, 'RETRY');
  };
  await signIn(page, 'bob@example.com');
  await backend.stage('POST one_to_many', { hang: true }, { times: 0 });
  await page.goto(add);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles(['assets/images/wardrobe/jacket.png', 'assets/images/wardrobe/pants.png']);
  await backend.wait('POST one_to_many', 2);
  await backend.heal();
  await findAgain();
  await expect(heading(page, 'Select items to add')).toBeVisible();
  await findAgain();
  await press(page, 'Select all');
  await press(page, 'ADD SELECTED');
  await expect.poll(() => keptPhotos(page)).not.toContainEqual(expect.stringMatching('unsent'));
});
