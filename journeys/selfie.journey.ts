import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { signedIn } from './people';

const camera = '/?screen=styleTypeAnalysisScreen';

async function takeSelfie(page: Page) {
  await page.getByRole('button', { name: 'Take a selfie' }).tap();
  await expect(page.getByRole('progressbar', { name: 'Analyzing...' })).toBeVisible();
}
const expectCamera = (page: Page) => expect(page.getByRole('button', { name: 'Take a selfie' })).toBeVisible();
/** Expects the camera to be closed: a new user is back at the intro. */
const expectClosed = (page: Page) => expect(page.getByRole('button', { name: /let's start/i })).toBeVisible();

/** The types that analyses have saved in the user's profile. */
async function savedTypes(backend: Backend) {
  const patches = await backend.log('PATCH profiles/me');
  return patches
    .filter(({ status }) => status === 200)
    .map(({ body }) => body as Record<string, unknown>)
    .filter((patch) => 'color_type_id' in patch);
}

test('a selfie tells the color type and the style type', async ({ app, backend }) => {
  await app.open();
  await backend.switch('PATCH', `users/${await signedIn(app.page)}`, { figure_type_id: 1, height: 170 });
  await app.open();
  const stored = () => app.page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(stored).toMatch(/height\W+170/);
  await app.open('/?screen=takePhotoInstructionNew');
  await app.page.getByRole('button', { name: 'Scan your face' }).tap();
  await takeSelfie(app.page);
  await expectClosed(app.page);
  expect(await savedTypes(backend)).toEqual([
    {
      color_type_id: expect.any(Number),
      archetype_id: expect.any(Number),
      favorite_ct_task_id: expect.any(Number),
      do_not_log_at_ct_change: true,
      sf_color: true,
      sf_fabric: true,
      sf_print: true,
      sf_shape: true,
    },
  ]);
});

test('where no camera can be opened, the shutter takes a photo that there is', async ({ app }) => {
  await app.page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('Requested device not found', 'NotFoundError');
    };
  });
  await app.open(camera);
  await expect(app.page.getByText("Your camera can't be opened. Choose a photo instead.")).toBeVisible();
  const chooser = app.page.waitForEvent('filechooser');
  await app.page.getByRole('button', { name: 'Take a selfie' }).tap();
  await (await chooser).setFiles('assets/images/wardrobe/jacket.png');
  await expect(app.page.getByRole('progressbar', { name: 'Analyzing...' })).toBeVisible();
});

test('the camera waits for a phone held upright, and says so', async ({ app }) => {
  await app.open(camera);
  const shutter = app.page.getByRole('button', { name: 'Take a selfie' });
  const hint = app.page.getByText('Hold your phone upright');
  const hold = (x: number) =>
    app.page.evaluate((x) => {
      const accelerationIncludingGravity = { x, y: 9 };
      dispatchEvent(Object.assign(new Event('devicemotion'), { accelerationIncludingGravity }));
    }, x);
  await expect(shutter).toBeEnabled();
  await hold(5);
  await expect(shutter).toBeDisabled();
  await expect(hint).toBeVisible();
  await hold(0);
  await expect(shutter).toBeEnabled();
  await expect(hint).toBeHidden();
});

/** In the order of the backend's codes, from 1. */
const faults = [
  ...['Unknown error.', 'Face not found.', 'Partially shown face.', 'Multiple persons detected.'],
  ...['The camera is positioned far away.', 'Avoid looking down.', 'Half-closed eyes.', 'Sunlight interference.'],
  ...['Poor lighting conditions.', 'Incorrect lighting.', 'No white sheet of paper.', 'Take off your glasses.'],
  ...['Retake the photo without makeup.', 'Take off your hat.', 'Please, do not smile.'],
];

for (const first of [1, 6, 11])
  test(`faults ${first} to ${first + 4} of a photo are named, and lead back to the camera`, async ({
    app,
    backend,
  }) => {
    const codes = [0, 1, 2, 3, 4].map((i) => first + i);
    await backend.switch('POST', 'speed', { factor: 0 });
    await backend.next(
      'color_task',
      codes.map((ml_error_id) => ({ status: 'FROZEN', ml_error_info: { ml_error_id } })),
    );
    await app.open(camera);
    for (const code of codes) {
      await takeSelfie(app.page);
      await expect(app.page.getByRole('alert')).toContainText(faults[code - 1]);
      await expect(app.page.getByRole('button', { name: 'Use this photo' })).toBeHidden();
      await app.page.getByRole('button', { name: 'Retake photo' }).tap();
      await expectCamera(app.page);
    }
    expect(await savedTypes(backend)).toEqual([]);
  });

test('a photo with a small fault can be used all the same', async ({ app, backend }) => {
  await backend.next('color_task', [{ ml_error_info: { ml_skipped_error_ids: [9] } }]);
  await app.open(camera);
  await takeSelfie(app.page);
  await expect(app.page.getByRole('alert')).toContainText('Use natural daylight');
  await app.page.getByRole('button', { name: 'Use this photo' }).tap();
  await expect(app.page.getByRole('progressbar', { name: 'Analyzing...' })).toBeVisible();
  await expectClosed(app.page);
  expect(await savedTypes(backend)).toHaveLength(1);
  expect(await backend.log('POST crm/tasks')).toHaveLength(1);
});

for (const [what, fate] of [
  ['a backend out of order', { status: 500 }],
  ['a dead line', { drop: true }],
] as const)
  test(`${what} leads back to the camera, and keeps the photo for another attempt`, async ({ app, backend }) => {
    await backend.stage('POST crm/tasks', fate, { times: 0 });
    await app.open(camera);
    await takeSelfie(app.page);
    await expect(app.page.getByText('Something went wrong. Please, try again later')).toBeVisible();
    await expectCamera(app.page);
    await backend.heal();
    await app.page.getByRole('button', { name: 'Use this photo' }).tap();
    await expectClosed(app.page);
  });

test('a backend that hangs keeps the photo for another attempt', async ({ app, backend }) => {
  await backend.stage('POST crm/tasks', { hang: true });
  await app.page.clock.install();
  await app.open(camera);
  await takeSelfie(app.page);
  await backend.wait('POST crm/tasks');
  await app.page.clock.fastForward(61_000);
  await expect(app.page.getByRole('heading', { name: 'Slow internet connection' })).toBeVisible();
  await app.page.getByRole('button', { name: 'Retry' }).tap();
  await expectClosed(app.page);
  expect(await savedTypes(backend)).toHaveLength(1);
});

test('a photo that the storage refuses four times is not analyzed, and kept for another attempt', async ({
  app,
  backend,
}) => {
  await backend.stage('PUT storage', { status: 500 }, { times: 4 });
  await app.open(camera);
  await takeSelfie(app.page);
  await expect(app.page.getByText(/upload your photo/)).toBeVisible();
  expect(await backend.log('POST crm/tasks')).toEqual([]);
  await app.page.getByRole('button', { name: 'Retry' }).tap();
  await expectClosed(app.page);
  expect(await savedTypes(backend)).toHaveLength(1);
});

test('a result that can’t be saved is not lost', async ({ app, backend }) => {
  await app.open(camera);
  await backend.wait('PATCH profiles/me', 3); // the start sends three of its own
  await backend.stage('PATCH profiles/me', { status: 500 }, { times: 3 });
  await takeSelfie(app.page);
  const question = app.page.getByRole('alertdialog');
  await expect(question).toContainText('Your result isn’t saved yet');
  await question.getByRole('button', { name: 'Retry' }).tap();
  await expectClosed(app.page);
  expect(await savedTypes(backend)).toHaveLength(1);
});
