import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { ann, begin, heading, home, intro, press, signedIn, startAs } from './people';

const userOf = async (backend: Backend) => (await backend.log('GET profiles/me$')).at(-1)?.user;

/** Goes from the intro to the password field, for an address that has a password. */
async function enterAddress(page: Page, email: string) {
  await press(page, 'Have an account? sign in');
  await page.getByPlaceholder('Email').fill(email);
  await press(page, 'Continue');
  await expect(page.getByPlaceholder('Password')).toBeFocused();
}

async function enterPassword(page: Page, password: string) {
  await page.getByPlaceholder('Password').fill(password);
  await press(page, 'Continue');
}

test('Ann signs in on a new phone, mistypes her password first, signs out and comes back', async ({
  app: { page, open },
  backend,
}) => {
  await open();
  await enterAddress(page, 'ann@example.com');
  await enterPassword(page, 'pasword1');
  await expect(page.getByText('Wrong e-mail or password')).toBeVisible();
  await expect(page.getByPlaceholder('Email')).toHaveValue('ann@example.com');
  await expect(page.getByPlaceholder('Password')).toHaveValue('pasword1');

  await enterPassword(page, 'password1');
  await expect(home(page)).toBeVisible();
  expect(await userOf(backend)).toBe('1001');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('password1');
  expect(JSON.stringify(await backend.events())).not.toContain('password1');

  await page.getByRole('tab', { name: 'Profile' }).tap();
  await press(page, 'Sign Out');
  await enterAddress(page, 'ann@example.com');
  await enterPassword(page, 'password1');
  await expect(home(page)).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByPlaceholder('Email')).toHaveCount(0); // going back must not lead to the form
});

test('an anonymous user registers and keeps all that the app knows of them', async ({
  app: { page, open },
  backend,
}) => {
  await open();
  const guest = await signedIn(page);
  const profile = { body_measurements: { height: 171 }, figure_type_id: 1, color_type_id: 33, archetype_id: 40 };
  await backend.switch('PATCH', `users/${guest}`, { gender: 'FEMALE', ...profile });
  const stored = expect.poll(() => page.evaluate(() => localStorage.getItem('root')));
  await open();
  await stored.toContain('"color_type_id":33');
  await begin(page);
  await stored.toContain('"agree":true');
  await open();

  await page.getByRole('tab', { name: 'Profile' }).tap();
  await press(page, 'Sign up or log in');
  await press(page, 'Continue with Email');
  await page.getByLabel('Email').fill('eve@example.com');
  await press(page, 'CONTINUE');
  await expect(heading(page, 'Finish signing up')).toBeVisible();
  await page.getByRole('textbox', { name: 'Password' }).fill('a secret');
  await press(page, 'CONTINUE');
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Sign Out' })).toBeVisible();
  expect(await userOf(backend)).toBe(guest);
  expect(await backend.switch('POST', 'login', { email: 'eve@example.com' })).toMatchObject({ user: profile });
});

test('who forgot the password gets a mail, and is led back to the password', async ({
  app: { page, open },
  backend,
}) => {
  await open('/?screen=unifiedEmailAuth');
  await page.getByLabel('Email').fill(' Bob@example.com');
  await press(page, 'CONTINUE');
  await page.getByRole('link', { name: 'Forgot password' }).tap();
  await press(page, 'Got it');
  await expect(heading(page, 'Finish logging in')).toBeVisible();
  const mails = await backend.switch<object[]>('GET', 'outbox?email=bob@example.com');
  expect(mails).toHaveLength(1);
});

test('who began on the web waits for a mail after registering, and can have it sent again', async ({
  app: { page, open },
  backend,
}) => {
  await backend.config({ android_web_onboarding: 'a' });
  await open('/?os=android');
  await begin(page);
  await page.getByPlaceholder('Email').fill('eve@example.com');
  await page.getByPlaceholder('Password').fill('a secret');
  await press(page, 'Sign Up');
  await expect(heading(page, 'Welcome to Orvelle!')).toBeVisible();
  await press(page, /^Resend email/);
  await expect(page.getByRole('button', { name: /in \d+s$/ })).toBeVisible();
  const sent = await backend.wait('POST authorize/register', 3); // the first made the anonymous account
  expect(sent.map(({ status }) => status)).toEqual([200, 200, 200]);
  await expect(heading(page, 'Welcome to Orvelle!')).toBeVisible();
});

test('a new password that the user looks at while typing is the one that signs in', async ({ page, backend }) => {
  const password = 'Gr@ße2027';
  await startAs(backend);
  await page.goto('/?screen=changePassword');
  await page.getByRole('textbox', { name: 'Current password' }).fill('password1');
  await page.getByRole('switch', { name: 'Show password' }).tap();
  for (const field of ['New password', 'Repeat password']) {
    await page.getByRole('textbox', { name: field }).pressSequentially(password);
  }
  await press(page, 'Save changes');
  await expect(page.getByRole('textbox', { name: 'New password' })).toHaveCount(0);
  const body = JSON.stringify({ engine: 'email', credentials: { email: ann, password } });
  const headers = { 'Content-Type': 'application/json' };
  const reply = await fetch(`${backend.url}/api/authorize/auth`, { method: 'POST', headers, body });
  expect(reply.status).toBe(200);
});

test('an address with an umlaut is the same account in a browser and on a phone', async ({ page, backend }) => {
  await page.goto('/?screen=registration');
  await page.getByPlaceholder('Email').pressSequentially('eve@müller.de');
  await page.getByPlaceholder('Password').fill('a secret');
  await press(page, 'Sign Up');
  const [, { body }] = await backend.wait('POST authorize/register', 2); // the first made the anonymous account
  expect(body).toMatchObject({ credentials: { email: 'eve@müller.de' } });
});

test('who signs out and in again on the intro with the sign-in is at home', async ({ page, backend }) => {
  await backend.config({ updated_registration: 'a' });
  await page.goto('/');
  for (const time of ['the first', 'the second']) {
    await test.step(time, async () => {
      await press(page, 'Continue with Email');
      await page.getByRole('textbox', { name: 'Email' }).fill(ann);
      await press(page, 'CONTINUE');
      await page.getByRole('textbox', { name: 'Password' }).fill('password1');
      await press(page, 'CONTINUE');
      await expect(home(page)).toBeVisible();
      await page.getByRole('tab', { name: 'Profile' }).tap();
      await press(page, 'Sign Out');
    });
  }
});

test('who leaves a slow log-in that the server has carried out is at home, not before a selfie', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await enterAddress(page, ann);
  await backend.stage('POST authorize/auth$', { delay: 4000, pass: true });
  await enterPassword(page, 'password1');
  await backend.wait('POST authorize/auth$');
  await press(page, 'Skip');
  await expect(intro(page)).toBeVisible();
  await expect.poll(async () => (await backend.log('POST authorize/auth$'))[0].status).toBe(200);
  await begin(page);
  await expect(page.getByRole('tablist')).toBeVisible();
});
