import { expect, test } from './harness';
import { ann, heading, press, signIn } from './people';

test('a coat in her size and price, from a shop she likes: why it suits her, and where to buy it', async ({
  app,
  backend,
}) => {
  const { page } = app;
  await backend.switch('PATCH', `users/${ann}`, { filters: { price_tier_group_id: 1, plus_size: true } });
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await expect(heading(page, 'My shop')).toBeVisible();

  await press(page, 'Clothing');
  await press(page, 'Coats');
  await expect(page.getByText('Plus-size')).toBeVisible();
  await press(page, 'Filters');
  await press(page, /^Stores/);
  await page.getByRole('checkbox', { name: 'Linterby' }).tap();
  await press(page, /view items/i);
  await page.getByRole('button', { name: /^apply$/i }).dblclick(); // the second press must not reach the tab below
  await expect(page.getByRole('button', { name: 'Close Linterby' })).toBeVisible();
  await expect
    .poll(async () => (await backend.log('GET v2/clothing_items$')).map(({ query }) => query)) // other lists load, too
    .toContainEqual(expect.objectContaining({ 'clothing_subcategory_ids[]': '22', 'partner_ids[]': '1' }));

  const coat = page.getByRole('button', { name: /^Coat/ }).first();
  const price = await coat.getByTestId('price').textContent();
  await page.getByRole('button', { name: 'Add to favorites' }).first().tap();
  await backend.wait('POST clothing_items/.*/likes');
  await coat.tap();
  await expect(page.getByText(/match!/i)).toBeVisible();
  await expect(page.getByTestId('price').filter({ visible: true }).first()).toHaveText(price!); // others follow below
  const shop = page.waitForEvent('popup');
  await press(page, /buy in store/i);
  expect((await shop).url()).toContain('/shops/linterby/');
});

test('who looks up her size from the filters comes back to the shops that she has chosen there', async ({ app }) => {
  const { page } = app;
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await press(page, 'Clothing');
  await press(page, 'All clothing');
  await press(page, 'Filters');
  await press(page, /^Stores/);
  await page.getByRole('checkbox', { name: 'Linterby' }).tap();
  await press(page, /view items/i);
  await press(page, /^My Preferences/);
  await expect(heading(page, 'My Style Formula')).toBeVisible();
  await press(page, 'Back');
  await expect(heading(page, 'Filters')).toBeVisible();
  await press(page, /^apply$/i);
  await expect(heading(page, 'All clothing')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Close Linterby' })).toBeVisible();
});

test('the newer shop keeps her choice over a reload until she clears it', async ({ app, backend }) => {
  const { page } = app;
  await backend.config({ catalog_v3: 'a' });
  const asked = async () => (await backend.log('GET v2/clothing_items$')).at(-1)?.query;
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await press(page, 'Categories');
  await press(page, 'Shoes');
  await press(page, 'Boots');
  await expect(page.getByRole('button', { name: /^Boots/ }).first()).toBeVisible();

  await app.open();
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await expect.poll(asked).toMatchObject({ app_screen: 'basic', 'clothing_subcategory_ids[]': '33' });
  await press(page, 'Categories');
  await press(page, 'Clear');
  await expect.poll(asked).not.toHaveProperty('clothing_subcategory_ids[]');
});

test('a search that failed runs again, and back at what it found no keyboard opens', async ({ app, backend }) => {
  const { page } = app;
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await press(page, 'Search');
  const field = page.getByRole('searchbox');
  await expect(field).toBeFocused();
  await backend.stage('GET v2/clothing_items$', { status: 500 });
  await field.fill('boots');
  await field.press('Enter');
  await expect(page.getByRole('button', { name: /try again/i })).toBeVisible();
  await field.press('Enter');

  await page
    .getByRole('button', { name: /^Boots/ })
    .first()
    .tap();
  await expect(page.getByText(/match!/i)).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText(/match!/i)).toBeHidden();
  await expect(field).not.toBeFocused();
});

test('a brand is found by its name, also from the middle of the list', async ({ app, backend }) => {
  const { page } = app;
  await backend.config({ catalog_v3: 'a' });
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await press(page, 'Brands');
  const first = page.getByRole('checkbox').first();
  await expect(first).toBeInViewport();
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 800); // has no effect until the page has moved in
    await expect(first).not.toBeInViewport({ timeout: 1000 });
  }).toPass();
  await page.getByRole('searchbox').pressSequentially('kastelle', { delay: 100 });
  await expect(page.getByRole('searchbox')).toHaveValue('kastelle');
  await expect(page.getByRole('checkbox')).toHaveText(['Kastelle']);
});

test("the browser's back button leads from the personal shop to the choice before it", async ({ app, backend }) => {
  const { page } = app;
  await backend.config({ catalog_v4: 'a' });
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await press(page, 'Explore');
  await expect(page.getByRole('button', { name: 'Refine' })).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByRole('button', { name: 'Explore' })).toBeVisible();
});
