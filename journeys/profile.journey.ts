import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { ann, intro, press, pressAgain, signIn, startAs, submitEmail } from './people';

const openProfile = (page: Page) => page.getByRole('tab', { name: 'Profile' }).tap();

test('picture, name and filters change, and are still there on another phone', async ({ app, backend, browser }) => {
  const { page } = app;
  await signIn(page);
  await openProfile(page);
  await press(page, /^Edit/);
  await press(page, 'Take photo');
  await press(page, 'Take photo');
  await backend.stage('POST profiles/me/avatar', { status: 500 });
  await press(page, 'Done');
  await page.getByText('Something went wrong').tap(); // the message covers the photo, which is still there
  await pressAgain(page, 'Done');
  await backend.wait('POST profiles/me/avatar', 2);
  await expect(page.getByRole('button', { name: 'Done' })).toBeHidden();

  await press(page, 'My Information');
  await page.getByLabel('Name').fill('Ann Winter');
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Ann Winter' })).toBeVisible();

  await app.open('/?screen=profileFilter&params={"filter":"season"}');
  await page.getByRole('radio', { name: 'Autumn / Winter' }).tap();
  await backend.stage('PATCH profiles/me', { status: 500 }, { times: 0 });
  await press(page, 'Save');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await backend.heal();
  await pressAgain(page, 'Save');
  await expect(page.getByText('Your Season filters have been successfully saved')).toBeVisible();

  const phone = await browser.newPage({ baseURL: backend.url, viewport: { width: 375, height: 812 }, hasTouch: true });
  await signIn(phone);
  await phone.goto('/?screen=profileFilter&params={"filter":"season"}');
  await expect(phone.getByRole('radio', { name: 'Autumn / Winter', checked: true })).toBeVisible();
  await phone.close();
});

test('who keeps garments is asked for a rating once, and feedback reaches us', async ({ app, backend }) => {
  const { page } = app;
  const question = page.getByRole('heading', { name: /Are you enjoying/ });
  const comeHome = () => page.getByRole('tab', { name: 'Kiv' }).tap();
  await signIn(page);
  await openProfile(page);
  await page.evaluate(() => localStorage.removeItem('AskRate.alreadyShowed')); // the home screen asks next
  await comeHome();
  await expect(question).toBeVisible();
  await press(page, '4/5');
  await page.getByPlaceholder('Give us your feedback').fill('More shoes');
  await press(page, 'continue');
  await press(page, 'Got it');
  expect((await backend.log('POST feedback')).map(({ body }) => body)).toMatchObject([{ content: 'More shoes' }]);
  await openProfile(page);
  await comeHome();
  await page.waitForTimeout(1000); // by then it would have come
  await expect(question).toBeHidden();
});

test('a deleted account is gone for good', async ({ app }) => {
  const { page } = app;
  await signIn(page);
  await openProfile(page);
  await press(page, 'Delete Account');
  await press(page, 'Delete');
  await expect(intro(page)).toBeVisible();
  await press(page, 'Have an account? sign in');
  await submitEmail(page, ann);
  await expect(page.getByText('User not found')).toBeVisible();
});

test('the back button answers a question, and leaves the page where it is', async ({ app: { page } }) => {
  await signIn(page);
  await openProfile(page);
  await press(page, 'Say Thanks');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Say Thanks' })).toBeVisible();
});

test('a picture that is still being saved closes no other photo that the user is cutting out', async ({
  page,
  backend,
}) => {
  async function choosePhoto(file: string) {
    const chooser = page.waitForEvent('filechooser');
    await press(page, /^Edit/);
    await press(page, 'Choose from library');
    await (await chooser).setFiles(file);
    await expect(page.getByRole('button', { name: 'Done' })).toBeEnabled();
  }
  await startAs(backend);
  await page.goto('/?screen=profileScreenV2');
  await choosePhoto('assets/images/wardrobe/jacket.png');
  await backend.stage('POST profiles/me/avatar', { delay: 5000, pass: true });
  await press(page, 'Done');
  await backend.wait('POST profiles/me/avatar');
  await press(page, 'Close');
  await choosePhoto('assets/images/onboarding/woman.png');
  await expect.poll(async () => (await backend.log('POST profiles/me/avatar'))[0].status).toBe(200);
  await press(page, 'Done');
  await backend.wait('POST profiles/me/avatar', 2);
  await expect(page.getByRole('button', { name: 'Done' })).toBeHidden();
});
