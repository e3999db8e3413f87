import { expect, test } from './harness';
import { press, pressAgain, signIn, signOut } from './people';

test('the search of the mailbox outlasts a restart and a bad line, and what the user picks comes into the closet', async ({
  app: { page },
  backend,
}) => {
  await backend.config({ wardrobe_email_parse: 'a', adding_item_to_closet: 'a' });
  await signIn(page, 'bob@example.com');
  await page.getByRole('tab', { name: 'Closet' }).tap();
  await press(page, 'CONNECT YOUR EMAIL');
  await press(page, 'CONNECT GMAIL');
  await page.getByText('gina@example.com').tap();
  await expect(page.getByText('Synchronization started ...')).toBeVisible();

  await backend.stage('GET email_parse_tasks', { status: 500 });
  await page.reload();
  await page.getByRole('tab', { name: 'Closet' }).tap();
  await expect(page.getByText('Synchronization completed!')).toBeVisible();
  await press(page, 'VIEW RESULTS');
  await expect(page.getByRole('checkbox')).toHaveCount(3);
  await page.getByRole('checkbox').first().tap();

  await backend.stage('POST set_likes', { status: 500 });
  await press(page, 'ADD SELECTED (1)');
  await expect(page.getByText(/Something went wrong/)).toBeVisible();
  await pressAgain(page, 'ADD SELECTED (1)');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  await expect(page.getByText(/Something went wrong/)).toBeHidden({ timeout: 1000 });
  await press(page, 'VIEW CLOSET');
  await expect(page.getByText('Synchronization completed!')).toBeHidden();
});

test('a search that is under way is nothing to the next user', async ({ app: { page }, backend }) => {
  await backend.config({ wardrobe_email_parse: 'a' });
  await backend.next('email_import', [[1, 1, 1, 5]]);
  await signIn(page, 'bob@example.com');
  await page.getByRole('tab', { name: 'Closet' }).tap();
  await press(page, 'CONNECT YOUR EMAIL');
  await press(page, 'CONNECT GMAIL');
  await page.getByText('gina@example.com').tap();
  await press(page, 'Got it');
  await expect(page.getByText('Synchronization in progress...')).toBeVisible();
  await signOut(page);
  await signIn(page);
  await page.getByRole('tab', { name: 'Closet' }).tap();
  await expect(page.getByRole('button', { name: 'CONNECT YOUR EMAIL' })).toBeVisible();
  await expect(page.getByText(/Synchronization/)).toBeHidden();
});
