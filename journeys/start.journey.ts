import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { home, startAs } from './people';

/** In letters of code. A blank page has 330,000 of them. */
const limits = { start: 1_015_000, home: 280_000 };
const advice = 'This has grown: docs/start.md tells how to keep the start quick';

/** The code that comes with the page itself, and what the first screen then asks for. */
async function sizes(page: Page) {
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .map((entry) => entry as PerformanceResourceTiming)
      .filter(({ name }) => name.endsWith('.js'))
      .map(({ name, startTime, decodedBodySize }) => ({ file: new URL(name).pathname, startTime, decodedBodySize })),
  );
  const html = await (await page.request.get('/')).text();
  const start = scripts.filter(({ file }) => html.includes(`<script src="${file}"`));
  const later = scripts.filter((script) => !start.includes(script));
  const asked = Math.min(...later.map(({ startTime }) => startTime));
  const home = later.filter(({ startTime }) => startTime < asked + 1000); // 1.5 s later comes what nobody waits for
  const sum = (list: typeof scripts) => list.reduce((size, { decodedBodySize }) => size + decodedBodySize, 0);
  return { start: sum(start), home: sum(home) };
}

test('the app starts without the code of later screens', async ({ app: { page, open }, backend }) => {
  await startAs(backend);
  await open();
  await page.getByTestId('introCheckbox').tap();
  expect((await sizes(page)).start, advice).toBeLessThan(limits.start);

  await page.getByRole('button', { name: /let's start/i }).tap();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toMatch(/"user_id":.*"agree":true/);
  await open();
  await expect(home(page)).toBeVisible();
  expect((await sizes(page)).home, advice).toBeLessThan(limits.home);
});
