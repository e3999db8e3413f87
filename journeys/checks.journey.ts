import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { ann, heading, press, pressAgain, settled, signIn } from './people';

/** Goes from the invitation to the photo of a jacket. */
async function photograph(page: Page) {
  await press(page, /^check item/i);
  await press(page, 'NEXT');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chooser).setFiles('assets/images/wardrobe/jacket.png');
  await press(page, 'Done');
}

test('a jacket on a photo: which of the two garments, whether it suits her, and into the closet after a bad line', async ({
  app: { page },
  backend,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await backend.next('detection', [
    [
      { cut: 'jacket/trucker', color: 'denim blue' },
      { cut: 'trousers/wide', color: 'black' },
    ],
  ]);
  await photograph(page);
  await page.getByRole('radio').first().tap();
  await press(page, 'CONTINUE');
  await expect(heading(page, 'Result')).toBeVisible();
  const [{ body }] = await backend.wait('POST user_clothing_items/set_likes');
  expect(body).toMatchObject({ selected: [], unselected: [expect.any(Number)] });
  await expect(page.getByText(/% match|not a match/i)).toBeVisible();

  await backend.stage('PATCH user_clothing_items', { status: 500 });
  await press(page, 'Add to closet');
  await expect(page.getByText(/Something went wrong/)).toBeVisible();
  await expect(heading(page, 'Result')).toBeVisible();
  await pressAgain(page, 'Add to closet');
  await expect(heading(page, 'My shop')).toBeVisible();
  await expect(heading(page, 'Check if the item is a Match')).toBeVisible();
});

test('who leaves while a garment is judged sees nothing of it, and a photo without one leads to another', async ({
  app: { page },
  backend,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'My shop' }).tap();
  await backend.stage('GET user_clothing_items/\\d+', { delay: 3000, pass: true });
  await photograph(page);
  await backend.wait('GET user_clothing_items/\\d+');
  await press(page, 'Back');
  await press(page, 'Retake');
  const isAnswered = async () => (await backend.log('GET user_clothing_items/\\d+')).every(({ status }) => status);
  await expect.poll(isAnswered).toBe(true);
  await settled(page);
  await expect(heading(page, 'Camera')).toBeVisible();
  await press(page, 'Back');

  await backend.next('detection', [{ status: 400, message: 'A wall' }]);
  await photograph(page);
  await expect(heading(page, 'No Items found')).toBeVisible();
  await press(page, 'CHANGE PHOTO');
  await expect(page.getByRole('button', { name: 'NEXT' })).toBeVisible();
  await press(page, 'Back');
  await expect(heading(page, 'My shop')).toBeVisible();
});

test('who has no types yet gets no verdict, but the way to a selfie and back', async ({
  app: { page, open },
  backend,
}) => {
  await signIn(page);
  const noTypes = { color_type_id: null, archetype_id: null, favorite_ct_task_id: null };
  await backend.switch('PATCH', `users/${ann}`, noTypes);
  await backend.config({ onboarding_13: 'a' }); // this quiz only saves the types at its end, so there are none yet
  await open('/?screen=services');
  await page.getByRole('tab', { name: 'My shop' }).tap();
  const item = page.getByText(/[$€£]\d/).first();
  const verdict = page.getByText(/match!|not a match/i);
  await item.tap();
  await expect(page.getByText(/see what clothes suit you/)).toBeVisible();
  await expect(verdict).toHaveCount(0);
  await press(page, 'Back');

  await press(page, /^check item/i);
  await press(page, 'Continue');
  await press(page, /scan your face/i);
  await press(page, 'Take a selfie');
  await expect(heading(page, 'My shop')).toBeVisible();
  await item.tap();
  await expect(verdict).toBeVisible();
});

test('in a shop’s own site a tapped picture is judged, and keeps the verdict', async ({
  app: { page, open },
  backend,
}) => {
  await signIn(page);
  await open('/?link=kivapp://ai_stylist/all_stores');
  await press(page, /Lindelo/);
  await press(page, 'Got it');
  const shop = page.frameLocator('iframe');
  const badges = shop.getByRole('button', { name: 'Check Item' });
  await backend.next('classification', [{ match: true, score: 87, reads: 3 }]);
  await badges.nth(1).tap();
  await expect(heading(page, 'Result')).toBeVisible();
  await expect(page.getByText(/87% Match/)).toBeVisible();
  await press(page, 'Back');
  await expect(badges.nth(1)).toHaveText('87%');

  await shop.getByRole('link', { name: /\$/ }).first().tap();
  await expect(shop.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(badges.first()).toBeVisible();
  await page.goBack({ waitUntil: 'commit', timeout: 2000 }).catch(() => {}); // the app handles it, so no page loads
  await expect(badges.nth(1)).toHaveText('87%');
  await shop.getByRole('link', { name: /\$/ }).nth(9).tap(); // far down, where the shop's header is hidden
  await expect(shop.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(badges.first()).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).first().tap(); // the second one closes the tip
  await expect(heading(page, 'Shopping with AI Stylist')).toBeVisible();
});
