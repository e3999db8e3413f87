import sharp from 'sharp';
import { colorTypePortraits, portrait } from '../../../art/people';
import { startBackend } from '../../testClient';

const selfieOf = (id: number, width = 720) => {
  const { look } = colorTypePortraits.find((known) => known.id === id)!;
  const drawing = portrait({ ...look, gender: 'FEMALE', pose: undefined });
  return sharp(Buffer.from(drawing)).resize({ width, height: 960 }).jpeg().toBuffer();
};

async function begin() {
  const backend = startBackend();
  const { call, world } = backend;
  const { access_token } = await backend.beGuest();
  world.clock.setWaits(0);

  async function upload(photo: Buffer) {
    const { body } = await call('GET file_upload_url/face_magic/jpg', undefined, access_token);
    const { status } = await call(`PUT ${body.presigned_url}`, photo);
    return { status, url: body.url as string };
  }
  async function analyze(photo: Buffer, params = {}, rest = { long_polling_classify: true }) {
    const { url } = await upload(photo);
    const task = { task_type: 'CLASSIFY_COLOR_TYPE', image_url: url, params };
    return (await call('POST crm/tasks', { tasks: [task], ...rest }, access_token)).body;
  }
  const read = async (path: string) => (await call(`GET ${path}`, undefined, access_token)).body;
  return { ...backend, upload, analyze, read };
}

test('a selfie tells its own color type, from its own colors', async () => {
  const { analyze } = await begin();
  const [winter, autumn] = [
    await analyze(await selfieOf(31), { classify_archetype: true }),
    await analyze(await selfieOf(42, 540)),
  ].map(({ tasks }) => tasks[0]);

  expect(winter).toMatchObject({ status: 'FINISHED', color_type_id: 31, ml_error_info: null });
  expect(winter.archetype_id).toBeGreaterThanOrEqual(38);
  expect(Object.keys(winter.ml_color_palette)).toEqual(['lips', 'eyes', 'skin', 'hair']);
  expect(winter.ml_color_palette.hair.base[0]).toMatch(/^#1[\dA-F]1[\dA-F]1[\dA-F]$/);
  expect(autumn).toMatchObject({ status: 'FINISHED', color_type_id: 42, archetype_id: null });
  expect(winter.images[0].slices_info.map(({ title }: { title: string }) => title)).toEqual([
    'origin',
    'middle',
    'large',
    'small',
  ]);
});

test('an analysis replies at once if asked to, and is finished two seconds later', async () => {
  const { analyze, read, world } = await begin();
  world.clock.setWaits(1);
  const { tasks } = await analyze(await selfieOf(35), {}, { long_polling_classify: false });
  expect(tasks[0]).toMatchObject({ status: 'PROCESSING', color_type_id: null, ml_error_info: null });
  const path = `crm/tasks/${tasks[0].task_id}`;
  expect((await read(path)).status).toBe('PROCESSING');
  world.clock.advance(2000);
  expect(await read(path)).toMatchObject({ status: 'FINISHED', color_type_id: 35 });
  expect((await read('crm/tasks?status=FINISHED&sorting=time_updated{desc}&limit=1')).items[0].task_id).toBe(
    tasks[0].task_id,
  );
});

test('a test declines photos, but not for a fault that the task overlooks', async () => {
  const { analyze, call } = await begin();
  const photo = await selfieOf(30);
  const tooFar = { status: 'FROZEN', ml_error_info: { ml_error_id: 5 } };
  const badLight = { ml_error_info: { ml_skipped_error_ids: [9] } };
  await call('POST /__test/next', { kind: 'color_task', answers: [tooFar, badLight, badLight, { tasks: [] }] });

  const [declined] = (await analyze(photo)).tasks;
  expect(declined).toMatchObject({ status: 'FROZEN', ml_error_info: { ml_error_id: 5, skipped_errors: [] } });
  const [tolerated] = (await analyze(photo)).tasks;
  expect(tolerated).toMatchObject({ status: 'FINISHED', ml_error_info: { skipped_errors: ['Poor light'] } });
  expect((await analyze(photo, { disabled_error_ids: [9, 10] })).tasks[0].ml_error_info).toBeNull();
  expect((await analyze(photo)).tasks).toEqual([]);
});

test('a test can prolong an analysis; reading an older task doesn’t use up what it has staged', async () => {
  const { analyze, read, call } = await begin();
  const photo = await selfieOf(30);
  const [old] = (await analyze(photo)).tasks;
  const answers = [{ status: 'PROCESSING' }, { status: 'PROCESSING' }, { face_landmarks: null }];
  await call('POST /__test/next', { kind: 'color_task', answers });

  const [task] = (await analyze(photo, {}, { long_polling_classify: false })).tasks;
  const poll = () => read(`crm/tasks/${task.task_id}`);
  expect([task.status, (await poll()).status]).toEqual(['PROCESSING', 'PROCESSING']);
  expect((await read(`crm/tasks/${old.task_id}`)).status).toBe('FINISHED');
  expect(await poll()).toMatchObject({ status: 'FINISHED', face_landmarks: null });
});

test('a photo that never arrived, or is no photo of anybody, is declined', async () => {
  const { analyze, call, upload } = await begin();
  await call('POST /__test/next', { kind: 'upload', answers: [500] });
  expect((await analyze(await selfieOf(30))).tasks[0]).toMatchObject({
    status: 'FROZEN',
    ml_error_info: { ml_error_id: 1 },
  });
  expect((await upload(Buffer.from('<html>'))).status).toBe(400);

  const strip = { create: { width: 2000, height: 8, channels: 3, background: '#aa8866' } } as const;
  const began = process.cpuUsage();
  expect((await analyze(await sharp(strip).jpeg().toBuffer())).tasks[0].status).toBe('FROZEN');
  expect(process.cpuUsage(began).user / 1000).toBeLessThan(1500); // clock time would depend on the machine
});

test('nobody writes to the storage without a signature, or out of it', async () => {
  const { call, upload } = await begin();
  const photo = await selfieOf(30);
  const { url } = await upload(photo);
  expect((await call(`PUT ${url}`, photo)).status).toBe(403);
  for (const path of ['..%2f..%2fstate.json', '%2e%2e/state.json', 'face_magic/..%2f..%2f..%2fstate.json'])
    expect((await call(`GET /storage/uploads/${path}`)).status).toBe(404);
});
