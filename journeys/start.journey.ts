import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { home, intro, signIn } from './people';

/** In letters of code. A blank page alone has 330,000. */
const limits = { start: 872_000, home: 125_000 };
const advice = 'This has grown: docs/start.md tells how to keep the start quick';

/**
 * Delays all timers of a second or more by a minute. On a slow machine they would otherwise load code before the first
 * screen is drawn, and it would be counted.
 */
const holdLaterWork = (page: Page) =>
  page.addInitScript(() => {
    const wait = window.setTimeout;
    const hold = (run: () => void, ms = 0) => wait(run, ms < 1000 ? ms : ms + 60_000);
    window.setTimeout = hold as typeof wait;
  });

/** Letters of code: `start` came with the page itself, `home` was loaded afterwards. */
const sizes = (page: Page) =>
  page.evaluate(() => {
    const first = new Set([...document.querySelectorAll<HTMLScriptElement>('body script')].map(({ src }) => src));
    const size = { start: 0, home: 0 };
    for (const entry of performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      if (entry.name.endsWith('.js')) size[first.has(entry.name) ? 'start' : 'home'] += entry.decodedBodySize;
    return size;
  });

test('the app starts without the code of later screens', async ({ app: { page, open } }) => {
  await holdLaterWork(page);
  await open();
  await expect(intro(page)).toBeVisible();
  expect((await sizes(page)).start, advice).toBeLessThan(limits.start);

  await signIn(page);
  // with half a profile, the next start would lead to the questions
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('root')))
    .toMatch(/"account":{[^}]*"color_type_id":\d/);
  await open();
  await expect(home(page)).toBeVisible();
  expect((await sizes(page)).home, advice).toBeLessThan(limits.home);
});
