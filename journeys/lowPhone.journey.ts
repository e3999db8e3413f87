import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { signIn } from './people';
import { screenParams } from './screenParams';

test.use({ viewport: { width: 320, height: 568 } });

/** The texts of elements that are cut off by the window or an element around them, and can't be scrolled to. */
const cutOff = (page: Page) =>
  page.evaluate(() => {
    const isSeen = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) && !element.closest('[aria-hidden]');
    const isOut = (element: Element) => {
      const { top, bottom } = element.getBoundingClientRect();
      for (let box = element.parentElement; box; box = box.parentElement) {
        const { overflowY } = getComputedStyle(box);
        if (/auto|scroll/.test(overflowY) && box.scrollHeight > box.clientHeight) return false;
        const edge = box.getBoundingClientRect();
        if (overflowY !== 'visible' && (top < edge.top - 8 || bottom > edge.bottom + 8)) return true;
      }
      return top < -8 || bottom > innerHeight + 8; // a back button reaches beyond its picture
    };
    const shown = [...document.querySelectorAll('[dir=auto], [role=button]')].filter(isSeen);
    return shown.filter(isOut).map((element) => element.textContent || element.getAttribute('aria-label'));
  });

test('a low phone shows all of a page that does not scroll', async ({ app: { page, open }, backend }) => {
  await signIn(page);
  const params = await screenParams(backend);
  for (const [screen, text] of [
    ['photoInstructionWhiteSheet', 'Let’s retake your selfie'],
    ['confirmChangeBodyType', 'Yes, save it'],
  ]) {
    await open(`/?screen=${screen}&params=${encodeURIComponent(JSON.stringify(params[screen] ?? null))}`);
    await expect(page.getByText(text)).toBeVisible();
    expect.soft(await cutOff(page), screen).toEqual([]);
  }
});

test('a low phone shows all of what explains the shops', async ({ app: { page } }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await page.getByText('Parvola').first().tap();
  const sheet = page.getByRole('dialog', { name: 'Online Shopping with AI Stylist' });
  await expect(sheet.getByRole('button', { name: 'Got it' })).toBeInViewport({ ratio: 1 });
  await expect(sheet.locator('img').first()).toBeInViewport({ ratio: 1 });
});

test('a low phone keeps pictures in their card', async ({ app: { page, open } }) => {
  await signIn(page);
  await open('/?screen=styleTypeSelectResult&params={"detectedArchetypeId":39}');
  const card = page.getByRole('radio').first();
  await expect(card.locator('img')).toHaveCount(3);
  const room = await card.evaluate((element) => {
    const [inner, outer] = [element.querySelector('img')!, element].map((each) => each.getBoundingClientRect().left);
    return inner - outer;
  });
  expect(room).toBeGreaterThan(0);
});
