import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { settled } from './people';

test.beforeEach(async ({ app: { page, open } }) => {
  await open('/?screen=gallery');
  await page.getByRole('button', { name: 'overlays', exact: true }).tap();
});

const opener = (page: Page) => page.getByTestId('Bottom sheet: plain').getByRole('button');

/** Drags a finger in ten steps, one per frame, then rests for `restMs`. `letGo` lifts the finger. */
async function drag(page: Page, from: { x: number; y: number }, by: { x?: number; y?: number }, restMs = 0) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way = 0) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: from.x + way * (by.x ?? 0), y: from.y + way * (by.y ?? 0) }],
    });
  await touch('touchStart');
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', step / 10);
    await page.waitForTimeout(16);
  }
  await page.waitForTimeout(restMs);
  return { letGo: () => touch('touchEnd') };
}

test('a sheet takes the focus, says what it is about, and gives the focus back', async ({ app: { page } }) => {
  await opener(page).press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Change your color type?' });
  const close = sheet.getByRole('button', { name: 'Close it' });
  await expect(close).toBeFocused();
  await expect(close).toHaveCSS('outline-style', 'none'); // the ring is for those who go by Tab
  await page.keyboard.press('Tab');
  await expect(close).toBeFocused(); // nothing behind the sheet can be reached
  await expect(close).toHaveCSS('outline-style', 'solid');
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(opener(page)).toBeFocused();
});

test('a sheet follows the finger, and goes once it was pulled far enough', async ({ app: { page } }) => {
  await opener(page).tap();
  const title = page.getByRole('heading', { name: 'Change your color type?' });
  const top = async () => (await title.boundingBox())?.y ?? NaN;
  await expect.poll(top).toBeLessThan(660);
  await settled(page);
  const start = { x: 180, y: await top() };

  const short = await drag(page, start, { y: 55 }, 200);
  expect(await top()).toBeCloseTo(start.y + 45, -1);
  await short.letGo();
  await expect.poll(top).toBeCloseTo(start.y, 0);

  const far = await drag(page, start, { y: 90 }, 200);
  await far.letGo();
  await expect(title).toHaveCount(0);
});

test('a toast is flung away, and comes back from a slow push', async ({ app: { page } }) => {
  const toast = page.getByRole('status').getByText('Your Season filters have been saved');
  async function open() {
    await expect(toast).toHaveCount(0);
    await page.getByTestId('Toasts: text').getByRole('button').tap();
    await settled(page);
    const box = (await toast.boundingBox())!;
    return { box, start: { x: box.x + 40, y: box.y + 5 } };
  }
  const { box, start } = await open();
  await (await drag(page, start, { x: 80 }, 200)).letGo();
  await expect.poll(async () => (await toast.boundingBox())?.x).toBeCloseTo(box.x, 0);

  await expect(async () => {
    const { start } = await open(); // a new toast for each try: on a busy machine a fling may be as slow as a push
    await (await drag(page, start, { x: 250 })).letGo();
    await expect(toast).toHaveCount(0, { timeout: 1000 }); // much sooner than it would disappear by itself
  }).toPass();
});

test('an error message lies over an open sheet', async ({ app: { page } }) => {
  await page.getByTestId('Banner: error').getByRole('button').tap();
  await opener(page).tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.getByRole('alert').tap({ timeout: 3000 });
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a button that is off leaves the press to the card around it', async ({ app: { page } }) => {
  await page.getByRole('button', { name: 'controls', exact: true }).tap();
  const off = page.getByTestId('LargeButton: disabled').getByRole('button');
  await off.scrollIntoViewIfNeeded();
  const pressed = await off.evaluate((button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  expect(pressed).toBe(false);
});
