import { expect, test } from './harness';

test('what the app reports goes out together, and is not lost when the user leaves', async ({ app, backend }) => {
  await app.open();
  await app.page.getByTestId('introCheckbox').tap();
  await app.page.goto('about:blank');
  const names = async () => (await backend.events()).map(({ name }) => name);
  await expect.poll(names).toEqual(expect.arrayContaining(['sessions_cnt', 'first_launch', 'Accept']));
  expect((await backend.log('POST outside/events')).length).toBeLessThan(3);
});
