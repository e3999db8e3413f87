import type { AxeResults } from 'axe-core';
import { isBuilt } from '@/navigation/isBuilt';
import { ScreenNames } from '@/navigation/screenNames';
import { expect, test } from './harness';
import { begin, signIn } from './people';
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

const names = (Object.keys(ScreenNames) as (keyof typeof ScreenNames)[]).filter(isBuilt);
const parts = 8;

for (let part = 0; part < parts; part++) {
  test(`screen readers find their way in part ${part + 1} of the screens`, async ({ app: { page }, backend }) => {
    test.setTimeout(240_000);
    await signIn(page);
    const params = await screenParams(backend);
    const found: Record<string, string[]> = {};
    for (const name of names.filter((_, n) => n % parts === part)) {
      await page.goto(`/?screen=${name}&params=${encodeURIComponent(JSON.stringify(params[name] ?? null))}`);
      await page.waitForTimeout(1500);
      if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/${name}.png` });
      await page.addScriptTag({ path: require.resolve('axe-core') });
      const { violations } = await page.evaluate(() =>
        (globalThis as unknown as { axe: { run: (options: object) => Promise<AxeResults> } }).axe.run({
          runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
        }),
      );
      for (const { id, nodes } of violations) (found[id] ??= []).push(`${name}: ${nodes[0].html.slice(0, 300)}`);
    }
    expect(found).toEqual({});
  });
}
