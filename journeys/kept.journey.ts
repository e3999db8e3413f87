import { type Backend, expect, test } from './harness';
import { ann, heading, press, signIn, startAs } from './people';

const save = 'PATCH profiles/me$';
/** What was sent to the profile so far. The app saves other things there, too, and may send both at once. */
const sentBy = (backend: Backend) => async () => (await backend.log(save)).map(({ body }) => body);

test('of two names the one typed last stays, though the first took longer to save', async ({ page, backend }) => {
  await startAs(backend);
  await page.goto('/?screen=profileScreenV2');
  await press(page, 'My Information');
  await backend.stage(save, { delay: 4000, pass: true });
  for (const name of ['Ann Winter', 'Ann Winters']) {
    await page.getByRole('textbox', { name: 'Name' }).fill(name);
    await page.getByRole('textbox', { name: 'Name' }).blur();
  }
  const user = () => backend.switch('PATCH', `users/${ann}`, {});
  await expect.poll(user).toMatchObject({ full_name: 'Ann Winters' });
});

test('what could not be sent goes out when the app starts again', async ({ page, backend }) => {
  await signIn(page);
  await page.goto('/?screen=myInformation');
  await backend.stage(save, { drop: true }, { times: 0 });
  await page.getByRole('textbox', { name: 'Name' }).fill('Ann Winter');
  await page.getByRole('textbox', { name: 'Name' }).blur();
  await expect.poll(sentBy(backend)).toContainEqual(expect.objectContaining({ full_name: 'Ann Winter' }));
  await page.goto('about:blank');
  await backend.heal();
  await page.goto('/?screen=profileScreenV2');
  await expect(page.getByRole('heading', { name: 'Ann Winter' })).toBeVisible();
});

test('a filter whose request a reload has cut off is saved all the same', async ({ page, backend }) => {
  await startAs(backend);
  await page.goto('/?screen=profileFilter&params={"filter":"season"}');
  await page.getByRole('radio', { name: 'Autumn / Winter' }).tap();
  const filters = { season: 'winter' };
  await backend.stage(save, { hang: true }, { times: 0 });
  await press(page, 'Save');
  await expect.poll(sentBy(backend)).toContainEqual(expect.objectContaining({ filters }));
  await backend.heal();
  await page.reload();
  await expect.poll(() => backend.switch('PATCH', `users/${ann}`, {})).toMatchObject({ filters });
});

test('a heart that was pressed just before the user left is kept', async ({ page, backend }) => {
  await signIn(page);
  await page.goto('/?link=kivapp://my_shop/all');
  await expect(heading(page, 'All')).toBeVisible(); // before it, the home screen shows other hearts
  const heart = page.getByRole('button', { name: 'Add to favorites' }).filter({ visible: true }).first();
  await expect(heart).toBeVisible();
  // with the page's own timer, as the test would be too late on a busy machine
  await page.evaluate(() =>
    addEventListener('click', () => setTimeout(() => location.assign('/api/health'), 500), {
      once: true,
      capture: true,
    }),
  );
  await heart.tap();
  await page.waitForURL('**/api/health');
  await backend.wait('POST clothing_items/\\d+/likes');
});
