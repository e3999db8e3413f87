import { expect, test } from './harness';
import { formula, heading, home, intro, openStyleFormula, press, signIn } from './people';

test('the app starts, though one of its files didn’t come at first', async ({ page }) => {
  let files = 0;
  await page.route(/\.js$/, (route) => (files++ === 3 ? route.abort() : route.continue()));
  await page.goto('/');
  await expect(intro(page)).toBeVisible();
});

test('a selfie taken without a line is kept until there is one', async ({ page, backend }) => {
  await page.goto('/?screen=styleTypeAnalysisScreen');
  const shutter = page.getByRole('button', { name: 'Take a selfie' });
  await expect(shutter).toBeEnabled();
  await page.context().setOffline(true);
  await shutter.tap();
  const retry = page.getByRole('button', { name: /^(retry|use this photo)$/i });
  await expect(retry).toBeVisible();
  await page.context().setOffline(false);
  await retry.tap();
  await expect.poll(async () => (await backend.log('POST crm/tasks')).at(-1)?.status).toBe(200);
});

test('a page that can’t be fetched says so in its place, and opens once there is a line', async ({ page }) => {
  await signIn(page);
  await press(page, 'My Style Formula');
  await page.context().setOffline(true);
  await press(page, formula);
  await expect(heading(page, "Oops, you've lost internet connection")).toBeVisible();
  await press(page, 'Back');
  await expect(home(page)).toBeVisible();
  await press(page, formula);
  await page.context().setOffline(false);
  await expect(heading(page, 'My Style Formula')).toBeVisible();
});

test.describe('the app fetches pages ahead', () => {
  test.use({ fetchesAhead: true });

  test('after some quiet moments pages open without a line', async ({ page }) => {
    await signIn(page);
    await page.evaluate(() => (globalThis as { fetchRestOfCode?: () => Promise<void> }).fetchRestOfCode?.());
    await page.context().setOffline(true);
    await openStyleFormula(page);
    await press(page, /Discover your Color Palette/);
    await press(page, /^Color Palette/);
    await expect(page.getByLabel('colortypePalette')).toBeVisible();
  });
});
