import { expect, test } from './harness';
import { begin, heading, home, intro, signIn, signOut } from './people';

test('who signs out in one tab is gone from the other, and stays away', async ({ page, context }) => {
  await signIn(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(home(other)).toBeVisible();
  await signOut(page);
  await expect(intro(other)).toBeVisible();
  await other.waitForTimeout(2500); // it begins anew
  await begin(other);
  await expect(heading(other, 'What’s your main style goal?')).toBeVisible();
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('root'))).not.toContain('Ann Parker');
});
