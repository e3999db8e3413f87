import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { startAs } from './people';

const allOutfits = '/?screen=subscriptionLooks&params={"filter":"all"}';
const shown = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });

test('an item of an outfit is replaced: the new picture shows in the list and on the page', async ({
  app,
  backend,
}) => {
  const { page } = app;
  const newest = page.locator('img[src*="looks/1000.jpeg"]').filter({ visible: true }).first();
  const picture = () => newest.getAttribute('src');
  async function chooseAnother() {
    await shown(page, 'Edit outfit').first().tap();
    await shown(page, 'Replace this item').first().tap();
    await shown(page, 'T-shirts').tap();
    await page.getByText('KASTELLE').filter({ visible: true }).first().tap();
  }
  await startAs(backend);
  await app.open(allOutfits);
  const old = await picture();

  await backend.stage('PATCH profiles/me/looks/1000', { status: 500 });
  await chooseAnother();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  expect(await picture()).toBe(old);

  await chooseAnother();
  await expect.poll(picture).not.toBe(old);
  const changed = await picture();
  await shown(page, 'OUTFIT').first().tap();
  await expect(page.getByText('In this outfit')).toBeVisible();
  expect(await picture()).toBe(changed);
});

test('who changes an outfit for the first time reaches every arrow that the hint tells of', async ({
  app,
  backend,
}) => {
  const { page } = app;
  await startAs(backend);
  await app.open('/?screen=subscriptionLooks&params={"filter":"wardrobe"}');
  await shown(page, 'Edit outfit').first().tap();
  await expect(page.getByText(/^Change any item/)).toBeVisible();
  for (const arrow of await shown(page, 'Replace this item').all()) await arrow.tap({ trial: true, timeout: 5000 });
});

test('a garment of an outfit gives way to another one of the closet, and the user is back at the outfits', async ({
  app,
  backend,
}) => {
  const { page } = app;
  await startAs(backend);
  await app.open('/?screen=subscriptionLooks&params={"filter":"wardrobe"}');
  await shown(page, 'Edit outfit').first().tap();
  await shown(page, 'Replace this item').first().tap();
  await shown(page, 'All clothes').tap();
  await shown(page, /^(Dress|Coat)/)
    .first()
    .tap();
  await expect(page.getByRole('heading', { name: 'My Outfits' })).toBeVisible();
  const [{ body }] = await backend.wait('PATCH profiles/me/looks/.*');
  expect(body).toMatchObject({ replacement_image_id: expect.any(Number) });
});

test('a liked outfit is among the favorites, and one that is unliked leaves them', async ({ app, backend }) => {
  const { page } = app;
  await startAs(backend);
  await app.open(allOutfits);
  await shown(page, 'Add to favorites').nth(1).tap(); // Ann likes the first two: this ends the second like
  await backend.wait('DELETE profiles/me/looks/1001/likes');
  await app.open('/?screen=favorites');
  const outfits = shown(page, 'OUTFIT');
  await expect(outfits).toHaveCount(2);
  await shown(page, 'Add to favorites').first().tap();
  await expect(outfits).toHaveCount(1);
});
