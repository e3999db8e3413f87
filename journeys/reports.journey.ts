import { expect, test } from './harness';
import { press } from './people';

test('what the app reports goes out together, and is not lost when the user leaves', async ({ app, backend }) => {
  await app.open();
  await app.page.getByTestId('introCheckbox').tap();
  await app.page.goto('about:blank');
  const names = async () => (await backend.events()).map(({ name }) => name);
  await expect.poll(names).toEqual(expect.arrayContaining(['sessions_cnt', 'first_launch', 'Accept']));
  expect((await backend.log('POST outside/events')).length).toBeLessThan(3);
});

test('an error that nobody caught is reported, and nothing else is', async ({ app: { page, open }, backend }) => {
  await open();
  await press(page, 'Have an account? sign in'); // loads a page's code, which must not be reported
  await expect(page.getByPlaceholder('Email')).toBeVisible();
  await page.evaluate(() => void setTimeout(() => Promise.reject(new Error('a fault'))));
  const crashes = async () =>
    (await backend.events()).filter(({ service, kind }) => service === 'crashReports' && kind === 'message');
  await expect.poll(crashes).toMatchObject([{ name: 'Error: a fault' }]);
});
