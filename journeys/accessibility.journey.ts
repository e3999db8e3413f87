import type { Page } from '@playwright/test';
import type { AxeResults } from 'axe-core';
import type { ScreenKey } from '@/navigation/screenNames';
import { rootStack, tabStacks } from '@/navigation/stacks';
import { expect, test } from './harness';
import { begin, home, settled, signIn } from './people';
import { screenParams } from './screenParams';

test('the questions can be answered with the keys alone', async ({ app: { page } }) => {
  await page.goto('/');
  await begin(page);
  const answer = (name: string) => page.getByRole('checkbox', { name });
  await answer('Bring out my natural beauty').focus();
  await page.keyboard.press('Space');
  await expect(answer('Bring out my natural beauty')).toBeChecked();
  for (let n = 0; n < 4; n++) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(answer('Show me my colors and my best shapes')).toBeInViewport();
  await page.keyboard.press('Tab');
  await expect(answer('Show me my colors and my best shapes')).toBeFocused();
});

test('the keyboard goes on where it left a screen', async ({ app: { page } }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Profile' }).tap();
  const contacts = page.getByRole('button', { name: 'Contacts' });
  await contacts.press('Enter');
  await expect(page.getByRole('heading', { name: 'Contact' })).toBeVisible();
  await expect(contacts).toBeHidden(); // while the new page slides in, the keyboard still belongs to the old one
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter'); // the first Tab leads to the back button
  await expect(contacts).toBeFocused();
});

test('the keyboard goes down a long list garment by garment', async ({ app: { page, open } }) => {
  await signIn(page);
  await open('/?link=kivapp://my_shop/all');
  await page.getByRole('button', { name: 'Add to favorites' }).filter({ visible: true }).first().focus();
  /** The distance of the focused element from the top of the list, in points. */
  const place = () =>
    page.evaluate(() => {
      const at = document.activeElement!;
      let list = at.parentElement;
      while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
      return list ? list.scrollTop + at.getBoundingClientRect().top : -1;
    });
  const places = [await place()];
  for (let n = 0; n < 56; n++) {
    await page.keyboard.press('Tab', { delay: 50 }); // to the last garment but one of the first page
    places.push(await place());
  }
  const rowHeight = 300;
  // a card may be drawn anew just as it has the focus, when the next page comes: the next Tab goes on from there
  const seen = places.filter((top) => top !== -1);
  expect(seen.length).toBeGreaterThanOrEqual(places.length - 1);
  expect(seen.filter((top, n) => n > 0 && top < seen[n - 1] - rowHeight)).toEqual([]);
  expect(seen.at(-1)).toBeGreaterThan(8 * rowHeight);
});

const stacks = Object.assign({}, rootStack, ...Object.values(tabStacks));
const names = Object.keys(stacks) as ScreenKey[];
const parts = 8;
const rules = {
  'scrollable-region-focusable': { enabled: false }, // every page can be scrolled with the keyboard
  'label-content-name-mismatch': { enabled: false }, // the card of an outfit has one name for everything on it
};

/** Opens a screen over the tabs alone, and waits until it has come to rest. */
async function show(page: Page, screen: string, params?: object) {
  await page.evaluate(
    (asked) => {
      for (const detail of [{ screen: 'Root' }, asked]) dispatchEvent(new CustomEvent('screen', { detail }));
    },
    { screen, params },
  );
  await settled(page);
}

for (let part = 0; part < parts; part++) {
  test(`screen readers find their way in part ${part + 1} of the screens`, async ({ app: { page }, backend }) => {
    test.setTimeout(240_000);
    await signIn(page);
    const params = await screenParams(backend);
    const found: Record<string, string[]> = {};
    // a screen whose parameters are missing ends the app, and a sheet would cover all further screens
    const inTheWay = page.getByText('Something went wrong').or(page.locator('[aria-modal=true]'));
    for (const [n, name] of names.filter((_, n) => n % parts === part).entries()) {
      if (n === 0 || (await inTheWay.count())) {
        await page.goto('/');
        await expect(home(page)).toBeVisible();
        await page.addScriptTag({ path: require.resolve('axe-core') });
      }
      await show(page, name, params[name]);
      if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/${name}.png` });
      const { violations } = await page.evaluate(
        (rules) =>
          (globalThis as unknown as { axe: { run: (options: object) => Promise<AxeResults> } }).axe.run({
            runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
            rules,
          }),
        rules,
      );
      for (const { id, nodes } of violations) (found[id] ??= []).push(`${name}: ${nodes[0].html.slice(0, 300)}`);
    }
    expect(found).toEqual({});
  });
}
