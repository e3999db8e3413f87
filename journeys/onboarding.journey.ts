import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { begin, settled } from './people';

const quiz = 'profiles/me/quiz/onboarding_v1_12';

/** The questions in their order, each with an answer. Slides without an answer are only read. */
const questions: { heading: string; options?: string[]; height?: [string, string] }[] = [
  { heading: 'What’s your main style goal?', options: ['Dress for success', 'Shop smarter and buy less'] },
  { heading: 'How can Orvelle help you most?', options: ['Find looks from brands I love'] },
  { heading: 'How often do you shop for clothes?', options: ['Every week'] },
  { heading: 'Which department do you shop in?', options: ['Female'] },
  { heading: 'Which shape best describes your body?', options: ['Triangle'] },
  { heading: 'How tall are you?', height: ['5', '6'] },
  { heading: 'Which brands do you want to see?', options: ['Premium brands'] },
  { heading: 'What do you need outfits for most?', options: ['Weekends'] },
  { heading: 'Great! Your preferences are noted.' },
  { heading: 'How many pieces are in your closet?', options: ['30 to 60'] },
  { heading: 'Thank you for sharing!' },
  { heading: 'I know which colors and cuts suit me.', options: ['4'] },
];

const expectSlide = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name })).toBeInViewport({ ratio: 1 });
const next = (page: Page) => page.getByRole('button', { name: 'next', exact: true }).tap();
const option = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).or(page.getByRole('checkbox', { name, exact: true }));

async function answer(page: Page, { heading, options = [], height }: (typeof questions)[number]) {
  await expectSlide(page, heading);
  for (const name of options) await option(page, name).tap();
  const fields = page.getByRole('textbox');
  if (height) for (const [i, part] of height.entries()) await fields.nth(i).fill(part);
}

/** What each step has sent to the backend, in order: the answers so far, and the profile's height and figure type. */
async function told(backend: Backend) {
  const requests = await backend.log();
  const steps = requests.filter(({ method, path }) => method === 'PATCH' || (method === 'POST' && path.includes(quiz)));
  return steps
    .map(({ body }) => body as object)
    .filter((body) => !['gender', 'tracker_data', 'settings'].some((key) => key in body));
}

test('a newcomer agrees, answers, takes a selfie and is at home', async ({ app: { page, open }, backend }) => {
  test.slow();
  await open();
  await begin(page);
  for (const question of questions) {
    await answer(page, question);
    await next(page);
  }
  await expectSlide(page, 'Time for your selfie');

  const answers = [[1, 3], [3], 0, '1', 1, '5.6', 1, 1, '', 1, '', 3];
  const ids = [102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 112, 113];
  const maps = answers.map((_, i) => Object.fromEntries(ids.slice(0, i + 1).map((id, k) => [id, answers[k]])));
  expect(await told(backend)).toEqual([
    ...maps.slice(0, 4),
    { figure_type_id: 1 },
    maps[4],
    { height: 167, body_measurements: { height: 167 } },
    ...maps.slice(5),
  ]);

  const camera = page.getByRole('button', { name: 'Take a selfie' });
  while (!(await camera.isVisible())) {
    await page.getByRole('button', { name: /^(next|continue)$/i }).tap(); // one instruction after the other
    await settled(page);
  }
  await camera.tap();
  await expect(page.getByRole('heading', { name: 'Personalizing the application for you' })).toBeVisible();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('after a reload the quiz goes on at the same slide, with the answers before it', async ({ app, backend }) => {
  const { page, open } = app;
  await open();
  await begin(page);
  for (const [i, question] of questions.entries()) {
    await answer(page, question);
    await next(page);
    const following = questions[i + 1]?.heading ?? 'Time for your selfie';
    await expectSlide(page, following);
    if (![0, 3, 5, 11].includes(i)) continue; // several options, the department, the height, the last question

    await page.reload();
    await expectSlide(page, following);
    if (i === 11) break;
    await page.getByRole('button', { name: 'Back' }).tap();
    await expectSlide(page, question.heading);
    for (const name of question.options ?? []) await expect(option(page, name)).toBeChecked();
    if (question.height) await expect(page.getByRole('textbox').first()).toHaveValue(question.height[0]);
    await next(page);
  }
  expect((await backend.log(`POST ${quiz}`)).at(-1)?.body).toMatchObject({ 102: [1, 3], 113: 3 });
});

test('a quiz that doesn’t come is offered again', async ({ app: { page, open }, backend }) => {
  await backend.stage(`GET ${quiz}`, { status: 500 }, { times: 0 });
  await open();
  await begin(page);
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  await backend.heal();
  await retry.tap();
  await expectSlide(page, questions[0].heading);
});

test('men leave their address, and may come back to the question', async ({ app: { page, open }, backend }) => {
  await open();
  await begin(page);
  for (const question of questions.slice(0, 3)) {
    await answer(page, question);
    await next(page);
  }
  await answer(page, { ...questions[3], options: ['Male'] });
  await next(page);
  await page.getByRole('textbox', { name: 'Email' }).fill('tom@example.com');
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.getByRole('button', { name: /can’t wait/i }).tap();
  await expectSlide(page, questions[3].heading);
  expect((await backend.log('POST arbitrary_data')).map(({ body }) => body)).toContainEqual({
    male_email: 'tom@example.com',
  });
  expect((await backend.log(`POST ${quiz}`)).at(-1)?.body).not.toHaveProperty('105');
});

test('neither the phone’s back button nor another size of the window moves anybody', async ({
  app: { page, open },
}) => {
  await open();
  await begin(page);
  await answer(page, questions[0]);
  await next(page);
  await expectSlide(page, questions[1].heading);
  await page.evaluate(() => history.back());
  await page.setViewportSize({ width: 812, height: 375 });
  await expectSlide(page, questions[1].heading);
});
