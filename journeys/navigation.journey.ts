import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { begin, linkFollowed, signIn, startAs } from './people';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const back = (page: Page) => page.evaluate(() => history.back());

test('tabs and screens keep their place, and back leads the way that the user came', async ({ app, backend }) => {
  const { page } = app;
  await startAs(backend);
  await page.setViewportSize({ width: 375, height: 480 });
  await app.open('/?screen=colortypeResult');

  const last = page.getByRole('button', { name: /^Individual Palette/ });
  await expect(last).not.toBeInViewport();
  await expect(() => last.scrollIntoViewIfNeeded({ timeout: 5000 })).toPass(); // replaced when its colors have loaded

  await tab(page, 'Profile').tap();
  await expect(last).toBeHidden();
  await tab(page, 'Kiv').tap();
  await expect(last).toBeInViewport();

  await last.tap();
  await expect(page.getByLabel('colortypePalette')).toBeVisible();
  await expect(tab(page, 'Kiv')).toBeHidden();
  await back(page);
  await expect(last).toBeInViewport();

  await tab(page, 'Kiv').tap(); // a tap on the current tab leads to its first screen
  await expect(last).toHaveCount(0);
});

test('back goes on working where no page came before the app', async ({ page }) => {
  await signIn(page);
  const [alone] = await Promise.all([
    page.waitForEvent('popup'),
    page.evaluate(() => void window.open('/?screen=colortypeResult')),
  ]);
  await expect(tab(alone, 'Kiv')).toBeVisible();
  const pressBack = async () => {
    await back(alone);
    return alone.evaluate(() => history.state);
  };
  await expect.poll(pressBack).toBeNull(); // the app has nowhere to go back to

  await tab(alone, 'Profile').tap();
  await expect(tab(alone, 'Profile')).toHaveAttribute('aria-selected', 'true');
  await back(alone);
  await expect(tab(alone, 'Kiv')).toHaveAttribute('aria-selected', 'true');
});

test('an app link leads a newcomer to its question', async ({ app: { page, open } }) => {
  await open('/?link=kivapp://onboarding/height');
  await linkFollowed(page);
  await begin(page);
  await expect(page.getByRole('heading', { name: 'How tall are you?' })).toBeInViewport({ ratio: 1 });
});
