import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { begin, heading, press, settled } from './people';

const camera = (page: Page) => page.getByRole('button', { name: 'Take a selfie' });
const home = (page: Page) => expect(page.getByRole('tablist')).toBeVisible({ timeout: 40_000 });
const option = (page: Page, place: number) => page.getByRole('radio').or(page.getByRole('checkbox')).nth(place);

/** Answers every slide, whatever it asks, until the one about the selfie. */
async function answerAll(page: Page) {
  while (!(await heading(page, /Time for\s*your selfie/).isVisible())) {
    const fields = page.getByRole('textbox');
    const isAboutStores = await heading(page, 'Pick three stores you love').isVisible();
    const hasFields = await fields.first().isVisible();
    const hasOptions = !hasFields && (await option(page, 0).isVisible());
    if (hasFields) for (const i of [0, 1]) await fields.nth(i).fill(String(5 + i));
    if (hasOptions) for (const i of isAboutStores ? [0, 1, 2] : [0]) await option(page, i).tap();
    // nothing is chosen yet: if "next" is off, the options are still loading
    const disabled = hasFields || hasOptions ? undefined : false;
    const next = page.getByRole('button', { name: 'next', exact: true, disabled });
    if (await next.isVisible()) await next.tap(); // other slides go on by themselves
    await settled(page);
  }
}

async function takeSelfie(page: Page) {
  while (!(await camera(page).isVisible())) {
    await page.getByRole('button', { name: /^(next|continue)$/i }).tap();
    await settled(page);
  }
  await expect(camera(page)).toBeEnabled();
  await camera(page).tap();
}

for (const [quiz, experiment, variant] of [
  ['onboarding_v1_9', 'web_onboarding_quiz', 'a'],
  ['onboarding_v1_10', 'web_onboarding_quiz', 'b'],
  ['onboarding_v1_13', 'onboarding_13', 'a'],
  ['onboarding_v1_15', 'short_onboarding', 'a'],
])
  test(`none of the slides of ${quiz} is passed over, and all answers are saved`, async ({
    app: { page },
    backend,
  }) => {
    test.slow();
    await backend.config({ [experiment]: variant });
    await page.goto('/');
    const reply = page.waitForResponse((answer) => answer.url().endsWith(`/quiz/${quiz}`) && answer.ok());
    await begin(page);
    const slides = (await (await reply).json()) as { quiz_question_id: number; hide_button: boolean }[];
    await answerAll(page);
    const answers = (await backend.log(`POST profiles/me/quiz/${quiz}`)).at(-1)?.body as object;
    const asking = slides.slice(1).filter(({ hide_button }) => !hide_button);
    expect(Object.keys(answers)).toEqual(asking.map(({ quiz_question_id }) => String(quiz_question_id)).sort());
    if (quiz !== 'onboarding_v1_13') return;
    await takeSelfie(page); // this quiz saves the types itself; the others end like the usual one
    await home(page);
    expect((await backend.log('PATCH profiles/me')).at(-1)?.body).toMatchObject({ color_type_id: expect.any(Number) });
  });

test('the newest quiz tells stories, judges a garment and puts it into the closet', async ({
  app: { page },
  backend,
}) => {
  test.slow();
  await backend.config({ onboarding_story_telling: 'a', updated_registration: 'a' });
  await page.goto('/');
  await press(page, 'Close');
  await answerAll(page);
  await takeSelfie(page);

  await expect(heading(page, /unsure if it’ll suit you/)).toBeVisible({ timeout: 40_000 });
  await backend.next('detection', [
    [
      { cut: 'jacket/trucker', color: 'denim blue' },
      { cut: 'trousers/wide', color: 'black' },
    ],
  ]);
  await press(page, 'Continue');
  await press(page, 'NEXT');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chooser).setFiles('assets/images/wardrobe/jacket.png');
  await press(page, 'Done');
  await option(page, 0).tap();
  await press(page, 'CONTINUE');

  await expect(page.getByText(/% match|not a match/i)).toBeVisible();
  const [{ body }] = await backend.wait('POST user_clothing_items/set_likes');
  expect(body).toEqual({ selected: [expect.any(Number)], unselected: [expect.any(Number)] });
  for (const title of ['Get inspired with outfit ideas', 'Easily find similar style items', /^Save to Closet/]) {
    await press(page, /^next$/i);
    await expect(heading(page, title)).toBeInViewport({ ratio: 1 });
  }
  const similar = (await backend.log('GET v2/clothing_items$')).find(({ query }) => query.similar_image_id);
  expect(similar?.query).toMatchObject({ use_style_formula: 'false', wardrobe_match: 'false' });
  await press(page, /add to closet/i);
  await home(page);
});

test('what the stylist proposes is judged, too, though the first attempt to keep it fails', async ({
  app: { page },
  backend,
}) => {
  await backend.config({ onboarding_story_telling: 'a' });
  const body = await backend.switch('POST', 'login', { email: 'ann@example.com' });
  await backend.stage('POST authorize/register', { status: 200, body });
  await page.goto('/?screen=onboarding&params={"questionName":"upload_photo"}');
  await page.getByRole('radio', { name: 'Message your AI Stylist' }).tap();
  await press(page, 'Continue');
  await page.getByRole('textbox').fill('A red dress');
  await press(page, 'Send');
  const choice = page.getByRole('button', { name: /^select /i }).first();
  await expect(choice).toBeVisible();
  await backend.stage('POST user_clothing_items$', { status: 500 });
  await choice.tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await choice.tap();
  await expect(page.getByText(/% match|not a match/i)).toBeVisible();
});
