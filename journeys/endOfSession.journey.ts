import { expect, type Request, test } from './harness';
import { ann, annsId, begin, heading, intro, press, signIn } from './people';

test('whom the server signs out is led to the intro, even from the home screen', async ({ page, backend }) => {
  await signIn(page);
  await backend.switch('POST', 'expire', { user: ann });
  await backend.stage('GET profiles/me$', { delay: 4000, pass: true }); // later than the home screen
  await page.goto('/');
  await expect(intro(page)).toBeVisible();
});

test('a change that meets the end of the session leads to the intro, too', async ({ page, backend }) => {
  await signIn(page);
  // by now the closet has saved its changes for the day: after the next start it only saves one more
  await expect.poll(() => page.evaluate(() => localStorage.getItem('WardrobeSettingsDate'))).toBeTruthy();
  const { length: before } = await backend.log();
  await page.goto('/?screen=changeBodyType&params={"fromScreen":""}');
  await page.getByRole('radio', { name: 'Rectangle' }).tap();
  await press(page, 'Save');
  await expect(heading(page, /Are you sure/)).toBeInViewport({ ratio: 1 });
  const isClosetsOwn = ({ n, body }: Request) => n > before && 'settings' in Object(body);
  await expect.poll(async () => (await backend.log('PATCH profiles/me$')).some(isClosetsOwn)).toBe(true);
  const refusal = { status: 401, body: { error_code: 7, error_message: 'Invalid token' } };
  // not `expire`, which any request could meet first; and for all such requests, so that no other one uses it up
  await backend.stage('PATCH profiles/me$', refusal, { times: 0, user: annsId });
  await press(page, 'Yes, save it');
  await expect(intro(page)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toContainText('Your session has ended');
});

test('a newcomer’s answers arrive, though the server ended the session twice', async ({ page, backend }) => {
  await page.goto('/');
  const [{ user }] = await backend.wait('PATCH profiles/me$');
  await begin(page);
  const answers = ['Dress for success', 'Find looks from brands I love', 'Every week', 'Female', 'Triangle'];
  for (const [i, name] of answers.entries()) {
    if (i === 0 || i === 2) await backend.switch('POST', 'expire', { user });
    const option = page.getByRole('checkbox', { name }).or(page.getByRole('radio', { name, exact: true }));
    await option.tap();
    await press(page, 'next');
  }
  await expect(page.getByRole('heading', { name: 'How tall are you?' })).toBeInViewport({ ratio: 1 });
  expect((await backend.log('POST quiz/onboarding')).at(-1)).toMatchObject({ user, status: 200 });
});
