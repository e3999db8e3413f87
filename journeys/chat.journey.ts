import { expect, test } from './harness';
import { ann, signIn } from './people';

const question = 'What does smart casual mean?';

test('the stylist answers over a poor line, once, and remembers the talk', async ({ app, backend }) => {
  const { page, open } = app;
  await signIn(page);
  await open('/?link=kivapp://ai_stylist');
  await backend.stage('POST ai_chat', { drop: true }, { times: 2 });
  await page.getByPlaceholder('Ask me any Style question').fill(question);
  await page.getByRole('button', { name: 'Send' }).tap();
  await page.getByRole('button', { name: 'Show me outfits' }).tap();
  await expect(page.getByRole('button', { name: 'OUTFIT' })).toHaveCount(3);

  // it must be there before the backend has sent the messages, also together with a new one
  await backend.stage('GET ai_chat/messages', { delay: 15_000, pass: true }, { times: 0 });
  await open('/?link=kivapp://ai_stylist');
  await page.getByPlaceholder('Ask me any Style question').fill('Thanks!');
  await page.getByRole('button', { name: 'Send' }).tap();
  await expect(page.getByText('Thanks!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'OUTFIT' })).toHaveCount(3);
  await expect(page.getByText(question).filter({ visible: true })).toHaveCount(1); // the home screen may suggest it
});

test('a garment of the closet comes into the talk, with what goes with it', async ({ app, backend }) => {
  const { page, open } = app;
  await signIn(page);
  await open('/?link=kivapp://ai_stylist');
  await page.getByRole('button', { name: /pair with my Closet item/ }).dblclick(); // must ask only once
  await expect(page.getByPlaceholder('Ask me any Style question')).toHaveCount(0);
  await page.getByRole('button', { name: 'Choose from my closet' }).tap();
  await page.getByRole('button', { name: 'Loafers' }).first().tap();
  await expect(page.getByText(/go with it|good company|next to it|into an outfit/).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'View all' })).toBeVisible();
  const [, garment, request] = await backend.log('POST ai_chat');
  expect(request.body).toMatchObject({
    request_params: { matching_user_clothing_item_id: (garment.body as Record<string, number>).user_clothing_item_id },
  });
});

test('the beginning of a long answer stays in view while the rest of it appears', async ({ app, backend }) => {
  const { page, open } = app;
  await signIn(page);
  await open('/?link=kivapp://ai_stylist');
  await backend.next('chat', [[{ text: `Well, ${'extraordinarily '.repeat(70)}good.` }]]);
  await page.getByPlaceholder('Ask me any Style question').fill(question);
  await page.getByRole('button', { name: 'Send' }).tap();
  const answer = page.getByText(/^Well, .* good\.$/);
  await expect(answer).toBeVisible();
  const header = await page.getByRole('button', { name: 'Uploaded items' }).boundingBox();
  expect((await answer.boundingBox())!.y).toBeGreaterThan(header!.y + header!.height);
});

test('the stylist’s first words can be asked for again when the line was down', async ({ app, backend }) => {
  const { page, open } = app;
  await backend.config({ context_chat_call_2: 'a' });
  await signIn(page);
  await open('/?screen=colortypeResult');
  await expect(page.getByText('True Autumn').first()).toBeVisible();
  await backend.stage('POST ai_chat', { status: 500 }, { times: 4 });
  await open('/?link=kivapp://ai_stylist');
  await page.getByRole('button', { name: 'TRY AGAIN' }).tap();
  await expect(page.getByRole('button', { name: 'I love my colors' })).toBeVisible();
});

test('a new result is talked about at the next visit, though the user came with a question before', async ({
  app,
  backend,
}) => {
  const { page, open } = app;
  await backend.config({ context_chat_call_2: 'a' });
  await signIn(page);
  await open('/?screen=colortypeResult');
  await expect(page.getByText('True Autumn').first()).toBeVisible();
  const params = JSON.stringify({ sendMessageParams: { message_type: 0, text: question } });
  await open(`/?screen=webWidgetMain&params=${encodeURIComponent(params)}`);
  await expect(page.getByRole('button', { name: 'Show me outfits' })).toBeVisible();
  await page.getByRole('tab', { name: 'Profile' }).tap();
  await page.getByRole('tab', { name: 'AI Stylist' }).tap();
  await expect(page.getByRole('button', { name: 'I love my colors' })).toBeVisible();
});

test('older messages come, though the user was at the oldest one before the backend had answered', async ({
  app,
  backend,
}) => {
  const { page, open } = app;
  const { access_token } = await backend.switch<{ access_token: string }>('POST', 'login', { email: ann });
  const headers = { 'Content-Type': 'application/json', 'X-Pell-Auth-Token': access_token };
  const body = JSON.stringify({ message_type: 0, text: question });
  const say = () => fetch(`${backend.url}/api/ai_chat/messages`, { method: 'POST', headers, body });
  await Promise.all(Array.from({ length: 15 }, say));
  await signIn(page);
  await open('/?link=kivapp://ai_stylist');
  const newest = page.getByRole('button', { name: 'Show me outfits' });
  await expect(newest).toBeVisible();
  await backend.stage('GET ai_chat/messages', { delay: 4000, pass: true });
  await open('/?link=kivapp://ai_stylist');
  await newest.hover();
  for (let n = 0; n < 10; n++) await page.mouse.wheel(0, -600);
  const lastOffset = async () => (await backend.log('GET ai_chat/messages')).at(-1)!.query.offset;
  await expect.poll(lastOffset).toBe('20');
});
