import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { home, openStyleFormula } from './people';

async function press(page: Page, name: string | RegExp) {
  const button = page.getByRole('button', { name });
  await expect(button).toHaveCount(1); // the screen before is gone
  await button.tap();
}
const back = (page: Page) => press(page, 'Back');
const expectPage = (page: Page, name: string) => expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

/** Ann has used the app before: it opens with its home screen. */
async function comeBack({ page, open }: { page: Page; open: () => Promise<void> }, backend: Backend) {
  const body = await backend.switch('POST', 'login', { email: 'ann@example.com' });
  await backend.stage('POST authorize/register', { status: 200, body });
  await open();
  await backend.wait('GET profiles/me$');
  await page.getByTestId('introCheckbox').tap();
  await press(page, /let's start/i);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('"agree":true');
  await open();
  await expect(home(page)).toBeVisible();
}

test('the home screen leads to what makes up the style, and back', async ({ app, backend }) => {
  const { page } = app;
  await comeBack(app, backend);

  await openStyleFormula(page);
  await press(page, /Discover your Color Palette/);
  await expectPage(page, 'Color Palette');
  await back(page);
  await expectPage(page, 'Triangle');
  await back(page);
  await expect(page.getByRole('heading', { name: 'My Outfits', exact: true })).toBeVisible();
});

test('who signs out leaves nothing behind and begins anew', async ({ app, backend }) => {
  const { page } = app;
  await comeBack(app, backend);
  await page.getByRole('tab', { name: 'Profile' }).tap();
  await expectPage(page, 'Ann Parker');
  await press(page, 'Sign Out');

  const intro = page.getByRole('heading', { name: 'Meet your AI stylist' });
  await expect(intro).toBeVisible();
  await backend.wait('POST authorize/register', 2);
  await expect.poll(async () => (await backend.log('GET profiles/me$')).at(-1)?.user).not.toBe('1001');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Ann|1001/);
  await page.waitForTimeout(100); // the intro takes over the back button a moment after it has opened
  await page.evaluate(() => history.back());
  await expect(intro).toBeVisible();
  await app.open();
  await expect(intro).toBeVisible();
});
