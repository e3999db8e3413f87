import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { annsId, begin, heading, home, intro, signIn, signOut } from './people';

const markPage = (tab: Page) => tab.evaluate(() => void Object.assign(window, { isSamePage: true }));
/** Whether the tab still shows the page that was marked: false once it has loaded the app again. */
const isSamePage = (tab: Page) => tab.evaluate(() => 'isSamePage' in window).catch(() => true); // fails during loading

test('who signs out in one tab is gone from the other, and stays away', async ({ page, context }) => {
  await signIn(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(home(other)).toBeVisible();
  await markPage(other);
  await signOut(page);
  await expect.poll(() => isSamePage(other)).toBe(false); // it loads the app again
  await expect(intro(other)).toBeVisible();
  await begin(other);
  await expect(heading(other, 'What’s your main style goal?')).toBeVisible();
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('root'))).not.toContain('Ann Parker');
});

test('who begins anew on a slow line is not disturbed by another tab, which finds the same account', async ({
  page,
  context,
  backend,
}) => {
  await signIn(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(home(other)).toBeVisible();
  const question = heading(page, 'What’s your main style goal?');
  for (const tab of [page, other]) await markPage(tab);

  await backend.stage('POST authorize/register', { delay: 8000, pass: true }, { times: 0 });
  await signOut(page);
  await begin(page);
  await expect(question).toBeInViewport({ ratio: 1 });
  await expect.poll(() => isSamePage(other)).toBe(false);
  await expect(other.getByRole('heading').first()).toBeVisible();
  const users = (await backend.log('GET profiles/me$')).map(({ user }) => user);
  expect(users.at(-1)).not.toBe(annsId);
  expect(await isSamePage(page)).toBe(true);
  await expect(question).toBeInViewport({ ratio: 1 });
  expect(await backend.log('POST authorize/register')).toHaveLength(2); // before the sign-in, after the sign-out
});

test('two tabs that are opened at once make one account', async ({ page, context, backend }) => {
  await backend.stage('POST authorize/register', { delay: 2000, pass: true }, { times: 0 });
  const other = await context.newPage();
  await Promise.all([page.goto('/'), other.goto('/')]);
  const reads = await backend.wait('GET profiles/me$', 2);
  expect(new Set(reads.map(({ user }) => user)).size).toBe(1);
  expect(await backend.log('POST authorize/register')).toHaveLength(1);
});

test('what a tab is still sending is left to it, and taken over once it was closed', async ({
  page,
  context,
  backend,
}) => {
  await signIn(page);
  const other = await context.newPage();
  await other.goto('/?screen=myInformation');
  await backend.stage('PATCH profiles/me$', { status: 503 }, { times: 0 });
  await other.getByRole('textbox', { name: 'Name' }).fill('Ann Winter');
  await other.getByRole('textbox', { name: 'Name' }).blur();
  await expect.poll(async () => (await backend.log('PATCH profiles/me$')).at(-1)?.body).toHaveProperty('full_name');
  const reads = (await backend.log('GET profiles/me$')).length;
  await page.goto('/?screen=profileScreenV2');
  await backend.wait('GET profiles/me$', reads + 1);
  await expect(heading(page, 'Ann Parker')).toBeVisible();

  await other.close();
  await page.goto('/?screen=profileScreenV2');
  await expect(heading(page, 'Ann Winter')).toBeVisible();
  await backend.heal();
  await expect.poll(() => backend.switch('PATCH', `users/${annsId}`, {})).toMatchObject({ full_name: 'Ann Winter' });
});

test('a heart pressed in one tab shows in the other', async ({ page, context }) => {
  await signIn(page);
  const other = await context.newPage();
  const heart = (tab: Page) => tab.getByRole('button', { name: 'Add to favorites' }).filter({ visible: true }).first();
  for (const tab of [page, other]) {
    await tab.goto('/?link=kivapp://my_shop/all');
    await expect(heading(tab, 'All')).toBeVisible(); // before it, the home screen shows other hearts
    await expect(heart(tab)).toHaveAttribute('aria-pressed', 'false');
  }
  await heart(page).tap();
  await expect(heart(other)).toHaveAttribute('aria-pressed', 'true');
});
