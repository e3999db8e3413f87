import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { heading, press, pressAgain, signIn, signOut } from './people';

const openCloset = (page: Page) => page.getByRole('tab', { name: 'Closet' }).tap();

test('from the invitation to the first check-in, whose photo outlasts a bad line', async ({
  app: { page },
  backend,
  context,
}) => {
  await context.grantPermissions(['camera', 'notifications']);
  await backend.config({ wardrobe_challenge: 'a', adding_item_to_closet: 'a' });
  await signIn(page, 'bob@example.com');
  await openCloset(page);
  await press(page, "Let's do it");
  await page.getByRole('radio', { name: '10', exact: true }).tap();
  await expect(page.getByRole('radio', { name: '10', exact: true })).toBeChecked();
  await page.getByRole('radio', { name: 'PM' }).tap();
  await expect(page.getByRole('radio', { name: 'PM' })).toBeChecked();
  await press(page, "Let's do it");
  await page.getByText('14 Days with AI Stylist').tap();

  await backend.stage('PATCH profiles/me', { status: 500 });
  await press(page, 'Continue');
  await expect(page.getByText(/Something went wrong/)).toBeVisible();
  await pressAgain(page, 'Continue');
  await press(page, 'Complete Check-in');
  const settings = (await backend.log('PATCH profiles/me')).map(({ body }) => JSON.stringify(body));
  expect(settings.at(-1)).toContain('"day_count":14,"notification_time":{"hour":22,"minute":0}');

  await press(page, 'Got it');
  const error_details = { message: 'There are two people in your photo' };
  await backend.stage('POST one_to_many', { status: 400, body: { error_details } });
  await press(page, 'Take photo');
  await expect(heading(page, error_details.message)).toBeVisible();
  await press(page, 'CHANGE PHOTO');
  await backend.stage('POST one_to_many', { status: 503 });
  await press(page, 'Take photo');
  await press(page, 'TRY AGAIN');
  await page.getByRole('radio', { name: 'Original' }).first().tap();
  await press(page, 'Continue');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).last().tap();
  await expect(page.getByText('And just like that, you’ve started a streak!')).toBeVisible();
  await press(page, 'Great!');
  await expect(heading(page, 'Closet Challenge')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Complete Check-in' })).toBeHidden();
});

/** Signs in as Bob, who has begun a challenge of a week. `window.shown` collects the reminders from then on. */
async function remindBob(page: Page, backend: Backend) {
  const wardrobe_challenge = { day_count: 7, notification_time: { hour: 8, minute: 0 } };
  await backend.switch('PATCH', 'users/bob@example.com', { settings: { wardrobe_challenge } });
  await page.addInitScript(() => {
    const shown: Notification[] = [];
    class Shown {
      onclick = () => {};
      close() {}
      constructor(_title: string, { tag }: { tag: string }) {
        shown.push(Object.assign(this, { tag }) as unknown as Notification);
      }
    }
    Object.assign(window, { Notification: Shown, shown });
  });
  await page.clock.install();
  await signIn(page, 'bob@example.com');
  await backend.wait('GET challenge_stat');
  await expect(page.getByText('Closet Challenge')).toBeVisible();
}
type Reminded = Window & { shown: { tag: string; onclick: () => void }[] };

test('the next day a reminder leads to the camera', async ({ app: { page }, backend }) => {
  await remindBob(page, backend);
  await page.clock.fastForward('32:01:00');
  expect(await page.evaluate(() => (window as unknown as Reminded).shown.length)).toBeGreaterThan(0);
  await page.evaluate(() => (window as unknown as Reminded).shown[0].onclick());
  await expect(page.getByText('Welcome to Check-In')).toBeVisible();
});

test('a garment found after a reminder has led elsewhere waits for the user', async ({ app: { page }, backend }) => {
  await remindBob(page, backend);
  await page.clock.fastForward('32:01:00');
  await openCloset(page);
  await page.getByRole('button', { name: 'ADD ITEM', exact: true }).last().tap();
  await backend.next('detection', [[{ cut: 'coat/trench', color: 'navy' }]]);
  await backend.stage('POST one_to_many', { delay: 3000, pass: true });
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles('assets/images/wardrobe/jacket.png');
  await page.getByText('Analyzing your photos').waitFor();
  await page.evaluate(() => (window as unknown as Reminded).shown[0].onclick());
  await expect(page.getByText('Welcome to Check-In')).toBeVisible();
  await expect(page.getByText('Select items to add')).toBeAttached();
  await page.goBack();
  await expect(page.getByRole('checkbox', { name: 'Coat' })).toBeVisible();
  expect(await backend.log('POST set_likes')).toHaveLength(0);
});

test('nobody is reminded of the challenge of the user before', async ({ app: { page }, backend }) => {
  await remindBob(page, backend);
  await signOut(page);
  await page.clock.fastForward('32:01:00');
  expect(await page.evaluate(() => (window as unknown as Reminded).shown.length)).toBe(0);
});
