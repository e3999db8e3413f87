import type { Locator, Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { heading, press, signIn, startAs } from './people';

/** Takes the selfie, and waits for the page that follows its analysis. */
async function takeSelfie(page: Page, button: string, next: Locator) {
  await press(page, button);
  await expect(next).toBeVisible();
}

/** The style types that were saved so far, newest last. */
const savedTypes = async (backend: Backend) =>
  (await backend.log('PATCH profiles/me'))
    .filter(({ status, body }) => status === 200 && 'archetype_id' in (body as object))
    .map(({ body }) => (body as { archetype_id: number }).archetype_id);

/** Answers all questions of the quiz, each with the option at this place. */
async function answer(page: Page, place: number, next: string) {
  for (let question = 0; question < 8; question++) {
    const group = page.getByRole('radiogroup');
    await expect(group).toHaveCount(1); // the question before has moved out
    await group.getByRole('radio').nth(place).tap();
    if (question < 7) await press(page, next);
  }
}

test('the style type is what she chose: by hand, and after a selfie with the quiz', async ({
  app: { page },
  backend,
}) => {
  await signIn(page);
  await page.goto('/?link=kivapp://profile/ps/style_profile');
  await expect(heading(page, 'Classic Natural')).toBeVisible();

  await press(page, 'Edit');
  await press(page, /Select Manually/);
  await page.getByRole('radio', { name: 'Gamine', exact: true }).tap();
  await press(page, 'Save');
  await expect(heading(page, 'Gamine')).toBeVisible();

  await press(page, 'Edit');
  await press(page, /Retake your selfie and Style Quiz/);
  await press(page, 'Got it');
  await page.getByRole('radio', { name: 'Rectangle' }).tap();
  for (let step = 0; step < 5; step++) await press(page, 'Got it');
  await takeSelfie(page, 'Take a selfie', heading(page, 'Complete Style Quiz'));
  await press(page, 'Got it');
  await answer(page, 0, 'Got it');
  await press(page, 'Save');
  await page.getByRole('radio', { name: 'Gamine' }).tap(); // she keeps her own type
  await press(page, 'Save');
  await expect(heading(page, 'Gamine')).toBeVisible();
  expect(await savedTypes(backend)).toEqual([39, 39]);
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('a man finds his style type by the quiz and by a selfie, and reads about it', async ({
    app: { page },
    backend,
  }) => {
    await startAs(backend, 'bob@example.com');
    await page.goto('/');
    await page.getByTestId('introCheckbox').tap();
    await press(page, 'Zustimmen und starten');
    await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toMatch(/"user_id":.*"agree":true/);

    await page.goto('/?link=kivapp://profile/ps/style_type_analysis');
    await page.getByText('Stilquiz', { exact: true }).tap();
    await answer(page, 0, 'Weiter');
    await press(page, 'Zum Ergebnis');
    await expect(heading(page, 'Dramatisch')).toBeVisible();
    await expect(
      page.getByText(/An dich erinnert man sich, auch wenn du nur kurz in der Tür gestanden hast/),
    ).toBeVisible();
    await press(page, 'Verstanden');

    await backend.next('color_task', [{ archetype_id: 54 }]);
    await page.getByText('Stiltyp-Analyse wiederholen').tap();
    await press(page, 'Weiter');
    await expect(heading(page, 'Deine Körpergröße')).toBeVisible();
    await press(page, 'Weiter');
    await expect(page.getByText('Schritt 1')).toBeVisible();
    for (let film = 0; film < 5; film++) await press(page, 'Weiter');
    await takeSelfie(page, 'Selfie machen', page.getByText('Dein ausgewählter Stiltyp'));
    await press(page, 'Speichern');
    await expect(heading(page, 'Ergebnisse')).toBeHidden();
    await page.goto('/?link=kivapp://profile/ps/style_profile');
    await expect(heading(page, 'Natürlich')).toBeVisible();
    expect(await savedTypes(backend)).toEqual([53, 54]);
  });
});

test('the style quiz leads to a style type, and to outfits that she judges', async ({ app: { page }, backend }) => {
  await backend.config({ quiz_style_formula_2: 'a' });
  await backend.next('quiz_result', [{ result: 39 }]);
  await signIn(page);
  await page.goto('/?link=kivapp://profile/ps/style_profile');
  await press(page, 'Edit');
  await press(page, /^Retake Style Quiz/);
  await press(page, "Let's do it");
  for (const slide of ['Rectangle', 'Work', 'Stripes', 'Premium brands', 'natural']) {
    await page
      .getByRole('radio', { name: slide })
      .or(page.getByRole('checkbox', { name: slide }))
      .tap();
    await press(page, /^(next|confirm)$/i);
  }
  for (let optional = 0; optional < 3; optional++) await press(page, /^(next|confirm)$/i);

  await expect(heading(page, 'Results')).toBeVisible();
  await press(page, 'Save');
  await press(page, /^like$/i);
  expect(await savedTypes(backend)).toEqual([39]);
});
