import { writeFileSync } from 'node:fs';
import { expect, test } from './harness';
import { press, pressAgain, signIn } from './people';

const photosOf = (...names: string[]) => names.map((name) => `assets/images/wardrobe/${name}.png`);

test('of the photos chosen together one meets a bad line: it goes up again alone, and all garments come in', async ({
  app: { page, open },
  backend,
}) => {
  await signIn(page, 'bob@example.com');
  await open('/?link=kivapp://wardrobe/add_item');
  await backend.stage('POST one_to_many', { status: 503 });
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles(photosOf('jacket', 'pants', 'shoes'));

  await expect(page.getByText('We couldn’t upload this photo')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await press(page, 'RETRY');
  await expect(page.getByRole('checkbox')).toHaveCount(3);
  expect(await backend.log('POST one_to_many')).toHaveLength(4);

  await press(page, 'Select all');
  await press(page, 'ADD SELECTED');
  await expect(page.getByText('Your items have been added')).toBeVisible();
  await press(page, 'I’LL DO IT LATER');
  await expect(page.getByText('4 / 7 ITEMS UPLOADED')).toBeVisible();
});

test('ten photos at once, one with three garments and one with none: each garment comes in with its kind, and they are counted', async ({
  app: { page, open },
  backend,
}) => {
  await signIn(page, 'bob@example.com');
  await open('/?link=kivapp://wardrobe/add_item');
  const cuts = ['shirt/classic', 'polo/classic', 'hoodie/zip', 'jeans/wide', 'shorts/denim', 'boots/chelsea'];
  const alone = [...cuts, 'belt/classic', 'coat/trench'].map((cut) => [{ cut, color: 'black' }]);
  const outfit = ['t-shirt/crew', 'jeans/straight', 'sneakers/court'].map((cut) => ({ cut, color: 'navy' }));
  await backend.next('detection', [outfit, { status: 400 }, ...alone]);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  const photos = photosOf('jacket', 'pants', 'shoes', 'outfits', 'hanger');
  await (await chooser).setFiles([...photos, ...photos]);

  await expect(page.getByText('No items found')).toHaveCount(1, { timeout: 60_000 });
  await expect(page.getByRole('checkbox')).toHaveCount(11);
  await press(page, 'Select all');
  await press(page, 'ADD SELECTED');
  await expect(page.getByText('Your items have been added')).toBeVisible();
  await open('/?link=kivapp://wardrobe/my_items');
  await expect(page.getByText('13 items')).toBeVisible(); // Bob had two before
  for (const kind of ['Jeans', 'Shorts', 'Boots']) {
    await expect(page.getByRole('button', { name: kind }).first()).toBeAttached();
  }
});

test('a correction that the backend refuses stays on its page', async ({ app: { page, open }, backend }) => {
  await signIn(page, 'bob@example.com');
  await open('/?link=kivapp://wardrobe/my_items');
  await page.getByText('2 items').waitFor();
  await page.getByText('Jeans').tap();
  await press(page, 'Edit');
  await page.getByPlaceholder('Add title').fill('For the garden');
  await backend.stage('PATCH user_clothing_items', { status: 500 });
  await press(page, 'Save');
  await expect(page.getByText(/Something went wrong/)).toBeVisible();
  await expect(page.getByPlaceholder('Add title')).toHaveValue('For the garden');
  await pressAgain(page, 'Save');
  await expect(page.getByText('For the garden')).toBeVisible();
});

test('who has added a garment goes back to the ways to add one: what they passed over on the photo is gone', async ({
  app: { page, open },
  backend,
}) => {
  await signIn(page, 'bob@example.com');
  await open('/?link=kivapp://wardrobe/add_item');
  const garments = ['coat/trench', 'boots/chelsea'].map((cut) => ({ cut, color: 'navy' }));
  await backend.next('detection', [garments, garments]);
  const outfit = ['t-shirt/crew', 'jeans/straight'].map((cut) => ({ cut, color: 'navy' }));
  await backend.next('detection', [outfit]);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles(photosOf('outfits'));
  await page.getByRole('checkbox').first().tap();
  await press(page, 'ADD SELECTED');
  await expect(page.getByText('Your item has been added')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Choose photo' })).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);

  await press(page, 'Take new');
  for (const step of ['NEXT', 'Take photo', 'Done']) await press(page, step);
  await press(page, 'Select all');
  await press(page, 'ADD SELECTED');
  await expect(page.getByText('Your items have been added')).toBeVisible();
  await page.goBack(); // must not lead to the camera's photo, which would be added a second time
  await expect(page.getByRole('button', { name: 'Choose photo' })).toBeVisible();
});

test('garments that are saved after the user has left open no page over where they are', async ({
  app: { page, open },
  backend,
}) => {
  await signIn(page, 'bob@example.com');
  await open('/?link=kivapp://wardrobe/add_item');
  const outfit = ['t-shirt/crew', 'jeans/straight'].map((cut) => ({ cut, color: 'navy' }));
  await backend.next('detection', [outfit]);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles(photosOf('outfits'));
  await page.getByRole('checkbox').first().tap();
  await backend.stage('POST set_likes', { delay: 2000, pass: true });
  await press(page, 'ADD SELECTED');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Choose photo' })).toBeVisible();
  const before = (await backend.log('GET wardrobe_v2/stat')).length;
  await backend.wait('GET wardrobe_v2/stat', before + 1);
  await expect(page.getByText('Your item has been added')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Choose photo' })).toBeVisible();
});

test('of eleven photos ten go up, and one that the browser can’t show holds up none of them', async ({
  app: { page, open },
  backend,
}, info) => {
  const unknown = info.outputPath('IMG_0001.HEIC');
  writeFileSync(unknown, 'ftypheic');
  await signIn(page, 'bob@example.com');
  await page.evaluate(() => localStorage.setItem('photosTooltip', '1')); // no hint, as it contains the same words
  await open('/?link=kivapp://wardrobe/add_item');
  await backend.next('detection', Array(9).fill([{ cut: 'coat/trench', color: 'navy' }]));
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles([unknown, ...photosOf(...Array(10).fill('jacket'))]);
  await expect(page.getByText(/up to 10 photos/)).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Coat' })).toHaveCount(9, { timeout: 60_000 });
});

test('Back leads from a picture that the search has found to the other ones', async ({ app: { page, open } }) => {
  await signIn(page, 'bob@example.com');
  await open('/?link=kivapp://wardrobe/add_item');
  const words = page.getByPlaceholder('Zara black t-shirt');
  await words.fill('white shirt');
  await page.keyboard.press('Enter');
  await press(page, 'White classic shirt');
  await expect(page.getByRole('button', { name: 'Next' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Next' })).toBeHidden();
  await expect(words).toHaveValue('white shirt');
});
