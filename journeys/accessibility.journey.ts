import { expect, test } from './harness';
import { begin } from './people';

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
