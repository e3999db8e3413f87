import { expect, test } from './harness';
import { signIn } from './people';

const question = 'What do I wear to a wedding?';

test('the stylist answers over a poor line, once, and remembers the talk', async ({ app, backend }) => {
  const { page, open } = app;
  await signIn(page);
  await open('/?link=kivapp://ai_stylist');
  await backend.stage('POST ai_chat', { drop: true }, { times: 2 });
  await page.getByPlaceholder('Ask me any Style question').fill(question);
  await page.getByRole('button', { name: 'Send' }).tap();
  await page.getByRole('button', { name: 'Show me outfits' }).tap();
  await expect(page.getByRole('button', { name: 'OUTFIT' })).toHaveCount(3, { timeout: 15_000 });

  await open('/?link=kivapp://ai_stylist');
  await expect(page.getByRole('button', { name: 'OUTFIT' })).toHaveCount(3);
  await expect(page.getByText(question).filter({ visible: true })).toHaveCount(1); // the home screen may suggest it
});

test('a garment of the closet comes into the talk, with what goes with it', async ({ app, backend }) => {
  const { page, open } = app;
  await signIn(page);
  await open('/?link=kivapp://ai_stylist');
  await page.getByRole('button', { name: /pair with my Closet item/ }).dblclick(); // asks once
  await expect(page.getByPlaceholder('Ask me any Style question')).toHaveCount(0);
  await page.getByRole('button', { name: 'Choose from my closet' }).tap();
  await page.getByRole('button', { name: 'Loafers' }).first().tap();
  await expect(page.getByText(/go with it|good company|next to it|into an outfit/).last()).toBeVisible({
    timeout: 15_000,
  });
  await expect(page.getByRole('button', { name: 'View all' })).toBeVisible();
  const [, garment, request] = await backend.log('POST ai_chat');
  expect(request.body).toMatchObject({
    request_params: { matching_user_clothing_item_id: (garment.body as Record<string, number>).user_clothing_item_id },
  });
});
