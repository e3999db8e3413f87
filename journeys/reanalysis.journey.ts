import type { Page } from '@playwright/test';
import { type Backend, expect, test } from './harness';
import { press, startAs } from './people';

const question = (page: Page) => page.getByRole('heading', { name: /Do these colors/ });
/** Not "Retake a selfie", which is another button. */
const camera = /^take a selfie/i;
const expectCamera = (page: Page) => expect(page.getByRole('button', { name: camera })).toBeEnabled();

async function openCamera(page: Page, backend: Backend) {
  await startAs(backend);
  await page.goto('/?screen=colorAnalysisCamera');
  await expectCamera(page);
}
/** Makes the next analysis find this color type. */
const findColors = (backend: Backend, color_type_id: number) =>
  backend.next('color_task', [{ status: 'PROCESSING' }, { color_type_id }]);

/** The color types that were saved so far, newest last. */
const savedColors = async (backend: Backend) =>
  (await backend.log('PATCH profiles/me'))
    .filter(({ status }) => status === 200)
    .map(({ body }) => (body as { color_type_id?: number }).color_type_id)
    .filter(Boolean);

test('another selfie finds other colors, which become the user’s own when she likes them', async ({ app, backend }) => {
  const { page } = app;
  await startAs(backend);
  await app.open('/?screen=colorAnalysisInstruction');
  for (const step of ['Done!', 'I have one', 'The light is perfect', 'I’m ready']) await press(page, step);
  await findColors(backend, 35);
  await press(page, camera);
  await expect(page.getByRole('progressbar', { name: 'Analyzing...' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Your natural colors' })).toBeVisible();
  await expect(question(page)).toBeVisible();
  expect(await savedColors(backend)).toEqual([]);

  await backend.stage('PATCH profiles/me', { status: 500 });
  await press(page, 'I love them');
  await expect(page.getByText('Something went wrong. Please, try again later')).toBeVisible();
  await press(page, 'I love them');
  await expect(question(page)).toBeHidden();
  expect(await savedColors(backend)).toEqual([35]);
});

test('who doesn’t like the new colors chooses others by hand', async ({ page, backend }) => {
  await openCamera(page, backend);
  await press(page, camera);
  await press(page, "I don't like them");
  await page.getByRole('radio', { name: 'Soft Summer' }).tap();
  await expect(page.getByRole('radio', { name: 'Soft Summer', checked: true })).toBeVisible();
  await press(page, 'Save');
  await expect(page.getByRole('heading', { name: 'Choose your Color Type' })).toBeHidden();
  expect(await savedColors(backend)).toEqual([34]);
});

test('the portrait in the middle of the colors is there after a restart, too', async ({ app, backend }) => {
  const { page } = app;
  await startAs(backend);
  await app.open();
  const stored = () => page.evaluate(() => localStorage.getItem('lastTaskPhoto'));
  await expect.poll(stored).toContain('blob:');
  await backend.stage('GET /storage/.*', { status: 500 }, { times: 0 });
  await app.open(`/?screen=colorAnalysisResults&params=${JSON.stringify({ taskPair: [], styleCourse: true })}`);
  const portrait = page.locator('img[src^="blob:"]');
  await expect.poll(() => portrait.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
});

test('an older analysis that is lost doesn’t keep the user from new colors', async ({ page, backend }) => {
  const { user } = await startAs(backend);
  await backend.stage(`GET crm/tasks/${user.favorite_ct_task_id}`, { status: 500 }, { times: 0 });
  await page.goto('/?screen=colorAnalysisCamera');
  await press(page, camera);
  await expect(question(page)).toBeVisible();
});

test('a declined photo is explained, and another one can be taken', async ({ page, backend }) => {
  await openCamera(page, backend);
  const underWay = Array(6).fill({ status: 'PROCESSING' });
  await backend.next('color_task', [...underWay, { status: 'FROZEN', ml_error_info: { ml_error_id: 5 } }]);
  await press(page, camera);
  const bar = page.getByRole('progressbar');
  await expect(bar).toHaveAttribute('aria-valuenow', '35');
  await expect(bar).toHaveAttribute('aria-valuenow', '90'); // it goes on slowly while the backend is at work
  await expect(page.getByText('The camera is positioned far away.')).toBeVisible();
  await press(page, 'Retake photo');
  await expectCamera(page);
  await press(page, camera);
  await expect(question(page)).toBeVisible();
});

test('a photo without a white sheet leads to its page, and from there to a new camera', async ({ page, backend }) => {
  await openCamera(page, backend);
  const body = { status: 'FROZEN', ml_error_info: { ml_error_id: 11, error_details: { en: 'No white sheet' } } };
  await backend.stage('GET crm/tasks/\\d+', { status: 200, body });
  await press(page, camera);
  await expect(page.getByText('Hold a white sheet of paper in front of you')).toBeVisible();
  await press(page, 'Retake a selfie');
  await expectCamera(page);
});

test('a backend out of order leads back to the camera, and keeps the photo for another attempt', async ({
  page,
  backend,
}) => {
  await openCamera(page, backend);
  await backend.next('color_task', [{ status: 'PROCESSING' }, { status: 'PROCESSING' }]);
  await backend.stage('GET crm/tasks/\\d+', { status: 500 }, { skip: 1 });
  await press(page, camera);
  await expect(page.getByText('Something went wrong. Please, try again later')).toBeVisible();
  await expectCamera(page);
  await press(page, 'Use this photo');
  await expect(question(page)).toBeVisible();
});

test('a photo that doesn’t get through is kept for another attempt', async ({ page, backend }) => {
  await page.clock.install();
  await openCamera(page, backend);
  await backend.stage('PUT storage', { hang: true });
  await press(page, camera);
  await backend.wait('PUT storage');
  await page.clock.fastForward(10_000);
  await expect(page.getByRole('heading', { name: 'Slow internet connection' })).toBeVisible();
  await press(page, 'RETRY');
  await expect(question(page)).toBeVisible();
});
