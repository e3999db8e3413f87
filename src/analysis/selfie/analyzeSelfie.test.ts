import { makeTask } from 'testing/records';
import { latest } from '@/api/latest';
import { connectNetworkFlags } from '@/api/networkFlags';
import type { ColortypeTask } from '@/api/tasksAPI';
import { strings } from '@/i18n/strings';
import { makeErrorInfo } from '../testData';
import { analyzeSelfie } from './analyzeSelfie';

jest.mock('@/device/photo', () => ({
  fitPhoto: async (uri: string) => {
    if (uri === 'broken') throw new Error('Not a picture');
    return { uri: `${uri} fitted` };
  },
  photoBlob: async () => 'the bytes',
}));

/** The backend's reply to each request. By default, a good analysis after two seconds. */
type Fate = { status?: number; body?: unknown; text?: string; ms?: number; isDead?: true };
let fates: { address?: Fate; upload?: Fate; analysis?: Fate };
let requests: string[];
let isPoorNetwork: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  fates = {};
  requests = [];
  isPoorNetwork = false;
  connectNetworkFlags(
    (isPoor) => {
      isPoorNetwork = isPoor;
    },
    () => {},
  );
  global.fetch = async (input, { signal } = {}) => {
    const name = String(input).includes('file_upload_url')
      ? 'address'
      : String(input).includes('crm/tasks')
        ? 'analysis'
        : 'upload';
    if (!/outside|arbitrary/.test(String(input))) requests.push(name);
    const defaults = {
      address: { presigned_url: 'http://storage/put', url: 'http://storage/get' },
      upload: {},
      analysis: { task_group_id: 1, tasks: [makeTask()] },
    };
    const { status = 200, body = defaults[name], ms = 2000, isDead, ...fate }: Fate = fates[name] ?? {};
    const text = fate.text ?? (body === null ? '' : JSON.stringify(body));
    if (isDead) throw new TypeError('Failed to fetch');
    await new Promise((answer, fail) => {
      setTimeout(answer, ms);
      signal?.addEventListener('abort', () => fail(new Error('Aborted')));
    });
    return { ok: status < 300, status, text: async () => text } as Response;
  };
});

function start(photo = 'selfie') {
  const guard = latest();
  const answered: string[] = [];
  const outcome = analyzeSelfie(photo, guard.start(), {
    ignoreErrors: true,
    isRetake: false,
    onSend: () => {},
    onAnswer: (sent) => answered.push(sent),
  });
  return { outcome, answered, close: guard.drop };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const analysisOf = (parts: Partial<ColortypeTask>): typeof fates => ({
  analysis: { body: { task_group_id: 1, tasks: [makeTask(parts)] } },
});
const tolerated = makeErrorInfo({ ml_skipped_error_ids: [9], skipped_errors: ['Poor light'] });
const failed = (message: string, isPhotoFine = false) => ({ kind: 'failed', message, isPhotoFine });
const unreachable = (message: string) => ({ kind: 'unreachable', message });

test.each<[string, typeof fates, object]>([
  ['a good selfie', {}, { kind: 'done', photo: 'selfie fitted' }],
  ['a fault that can be tolerated', analysisOf({ ml_error_info: tolerated }), { kind: 'declined', isUsable: true }],
  ['half a result', analysisOf({ archetype_id: null }), failed(strings.somethingWentWrong)],
  ['an empty answer', { analysis: { body: null } }, failed(strings.somethingWentWrong, true)],
  ['a hotel’s network', { address: { text: '<h1>Welcome</h1>' } }, failed(strings.badConnection2, true)],
  ['a guest without an account yet', { analysis: { status: 401 } }, failed(strings.badConnection2, true)],
  ['a question that is refused', { analysis: { status: 404 } }, failed(strings.badConnection2)],
  ['a backend out of order', { analysis: { status: 503 } }, failed(strings.somethingWentWrong, true)],
  ['a line that dies before the answer', { analysis: { isDead: true } }, failed(strings.somethingWentWrong, true)],
  ['an answer that never comes', { analysis: { ms: 90_000 } }, unreachable(strings.somethingWentWrong)],
  ['an upload that never ends', { upload: { ms: 90_000 } }, unreachable(strings.somethingWentWrong)],
  ['a storage that refuses the photo', { upload: { status: 403, ms: 0 } }, unreachable(strings.connectionError)],
  ['a storage out of reach', { upload: { isDead: true } }, unreachable(strings.connectionError)],
])('%s', async (_, staged, expected) => {
  fates = staged;
  const { outcome } = start();
  await pass(90_000);
  expect(await outcome).toMatchObject(expected);
});

test('a photo that never reached the storage is not analyzed', async () => {
  fates = { upload: { status: 500, ms: 0 } };
  start();
  await pass(60_000);
  expect(requests).toEqual(['address', 'upload', 'upload', 'upload', 'upload']);
});

test('a photo that no phone can read', async () => {
  expect(await start('broken').outcome).toEqual(failed(strings.somethingWentWrong));
  expect(requests).toEqual([]);
});

test('the photo is kept once the backend has answered, whatever it says', async () => {
  fates = { analysis: { body: { task_group_id: 1, tasks: [] } } };
  const { answered } = start();
  await pass(5_999);
  expect(answered).toEqual([]);
  await pass(1);
  expect(answered).toEqual(['selfie fitted']);
});

test('no analysis is requested if the user leaves during the upload', async () => {
  const { outcome, close } = start();
  await pass(3000);
  close();
  await pass(60_000);
  expect(await outcome).toBeUndefined();
  expect(requests).toEqual(['address', 'upload']);
});

test('the result is ignored if the user leaves during the analysis', async () => {
  const { outcome, answered, close } = start();
  await pass(5000);
  close();
  await pass(60_000);
  expect([await outcome, answered]).toEqual([undefined, []]);
});

test('the network counts as poor from the thirtieth second to the end', async () => {
  fates = { upload: { ms: 12_000 }, analysis: { ms: 20_000 } };
  const { outcome } = start();
  await pass(29_999);
  expect(isPoorNetwork).toBe(false);
  await pass(1);
  expect(isPoorNetwork).toBe(true);
  await pass(4000);
  expect([isPoorNetwork, (await outcome)?.kind]).toEqual([false, 'done']);
});
