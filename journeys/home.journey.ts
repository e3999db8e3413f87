import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { ann, begin, home, openStyleFormula, press, settled, signIn, startAs } from './people';

const back = (page: Page) => press(page, 'Back');
const expectPage = (page: Page, name: string) => expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

/** Opens the app with its home screen, as Ann has used it before. */
async function comeBack({ page, open }: { page: Page; open: () => Promise<void> }, backend: Backend) {
  await startAs(backend);
  await open();
  await backend.wait('GET profiles/me$');
  await begin(page);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toMatch(/"user_id":.*"agree":true/);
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

test.describe('where the phone tells its place', () => {
  test.use({ geolocation: { latitude: 48.85, longitude: 2.35 }, permissions: ['geolocation'] });

  test('outfits come with the weather, questions lead to the stylist, and nothing moves while it all loads', async ({
    app,
    backend,
  }) => {
    const { page } = app;
    const wardrobe_challenge = { day_count: 7, notification_time: { hour: 8, minute: 0 } };
    await backend.switch('PATCH', `users/${ann}`, { settings: { wardrobe_challenge } });
    await comeBack(app, backend);
    await expect(page.getByText(/^Today -?\d+°/)).toBeVisible();
    // from the second visit on, the app knows how much room to leave for blocks that load later
    await expect.poll(() => page.evaluate(() => localStorage.getItem('home.heights'))).toContain('closetChallenge');

    await page.addInitScript(() => {
      const moved = ((window as { moved?: unknown[] }).moved = []) as unknown[];
      new PerformanceObserver((list) => moved.push(...list.getEntries())).observe({ type: 'layout-shift' });
    });
    await app.open();
    const chat = page.getByRole('heading', { name: 'Chat with AI Stylist' });
    await expect(chat).toBeVisible();
    await expect(page.getByRole('button', { name: 'OUTFIT' }).first()).toBeVisible();
    expect(await page.evaluate(() => (window as { moved?: unknown[] }).moved)).toEqual([]);

    const question = chat.locator('xpath=../..').getByRole('button').first();
    const text = await question.innerText();
    await question.tap();
    const [{ body }] = await backend.wait('POST ai_chat/messages');
    expect(JSON.stringify(body)).toContain(text);
    await page.getByRole('tab', { name: 'Kiv' }).tap();
    await expect(chat).toBeVisible();
    await expect(page.getByRole('button', { name: text })).toHaveCount(0); // once asked, it gives way to another
  });
});

test('who has seen a few outfits is asked once whether they like them', async ({ app, backend }) => {
  const { page } = app;
  await comeBack(app, backend);
  const tip = page.getByText('Do you like your outfit suggestions?');
  for (let seen = 0; seen < 3; seen++) {
    await expect(tip).toHaveCount(0);
    await settled(page);
    await page.getByRole('button', { name: 'OUTFIT' }).nth(seen).tap();
    await expect(page.getByRole('heading', { name: 'OUTFIT', exact: true })).toBeVisible();
    await settled(page);
    await back(page);
  }
  await expect(tip).toBeVisible();
  await press(page, /^No$/); // the whole name, as a question may contain the word, too
  await press(page, 'Something else');
  await press(page, 'Got it!');
  await expect(home(page)).toBeVisible();
  await expect(tip).toHaveCount(0);
  await app.open();
  await expect(home(page)).toBeVisible();
  await expect(tip).toHaveCount(0);
});

test('an empty closet invites to fill it, and the newest home leads into the shops', async ({ app, backend }) => {
  const { page } = app;
  const types = { figure_type_id: 1, color_type_id: 33, archetype_id: 40, body_measurements: { height: 171 } };
  await backend.switch('PATCH', 'users/new@example.com', { gender: 'FEMALE', height: 171, ...types });
  await signIn(page, 'new@example.com');
  await press(page, 'ADD ITEM');
  await expectPage(page, 'Add new item');

  await backend.config({ new_main_screen_4: 'a' });
  await app.open();
  await expectPage(page, 'My Style Formula');
  await press(page, /^Shoes$/);
  await expectPage(page, 'Shoes');
});

test('rows of clothes come to rest, also while their page moves', async ({ app, backend }) => {
  const { page } = app;
  await comeBack(app, backend);
  const { access_token } = await backend.switch<{ access_token: string }>('POST', 'login', {
    email: 'ann@example.com',
  });
  const closet = await fetch(`${backend.url}/api/user_clothing_items?limit=1`, {
    headers: { 'X-Pell-Auth-Token': access_token },
  });
  const { items } = await closet.json();
  await page.addInitScript(() => {
    const move = () => document.body.animate({ translate: ['0 0', '0 -37.31px'] }, { duration: 3100, iterations: 9 });
    document.addEventListener('DOMContentLoaded', move);
  });
  const params = encodeURIComponent(JSON.stringify({ shot: items[0] }));
  for (let visit = 0; visit < 5; visit++) {
    await app.open(`/?screen=matchResult&params=${params}`);
    const row = page.getByRole('heading', { name: /Same style items|Better options/ }).locator('xpath=../..');
    await expect(row.getByText(/[$€£]\d/).first()).toBeVisible();
  }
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
  await settled(page);
  await page.evaluate(() => history.back());
  await expect(intro).toBeVisible();
  await app.open();
  await expect(intro).toBeVisible();
});
