import { isAbortRequestError } from '@/general/retries';
import { anyone } from './api';
import { createTaskWithPreSignedUrl, createWBColortypeTask } from './tasksAPI';

jest.mock('@/device/photo', () => ({ photoBlob: async () => 'the bytes' }));

const sent: { url: string; method?: string; headers: object; body: any }[] = [];
/** The storage's status for each upload, in order; the last one is repeated. null means that no answer comes. */
let storage: (number | null)[];
/** Milliseconds that the backend takes to answer a new task. */
let thinkingMs: number;

beforeEach(() => {
  jest.useFakeTimers();
  sent.length = 0;
  thinkingMs = 0;
  global.fetch = async (input, { method, body, headers = {}, signal } = {}) => {
    const url = String(input);
    sent.push({ url, method, headers, body });
    const cancelled = new Promise<never>((_, fail) =>
      signal?.addEventListener('abort', () => fail(new Error('Aborted'))),
    );
    cancelled.catch(() => {}); // not every answer waits for it
    if (url.includes('file_upload_url'))
      return Response.json({ presigned_url: 'http://storage/put', url: 'http://storage/get' });
    if (url.includes('crm/tasks')) {
      await Promise.race([cancelled, new Promise((end) => setTimeout(end, thinkingMs))]);
      return Response.json({ task_group_id: 1, tasks: [] });
    }
    const status = storage.length > 1 ? storage.shift()! : storage[0];
    return status === null ? cancelled : new Response(null, { status });
  };
});

const uploads = () => sent.filter(({ method }) => method === 'PUT');
const tasks = () => sent.filter(({ url }) => url.includes('crm/tasks')).map(({ body }) => JSON.parse(body));

async function outcome(work: Promise<unknown>) {
  const end = work.then(
    () => 'created',
    (error) => (isAbortRequestError(error) ? 'given up' : 'failed'),
  );
  await jest.advanceTimersByTimeAsync(60_000);
  return end;
}

const selfie = { photo: 'file:selfie.jpg', ignoreErrors: false, preventSaving: false };
const retake = { imageUri: 'file:retake.jpg', preventSaving: true, disabledErrorsIds: [11] };

test.each<[string, (number | null)[], number, string, number]>([
  ['a storage that takes it at the fourth attempt', [500, 503, 403, 200], 0, 'created', 1],
  ['a storage that never takes it', [403], 0, 'failed', 0],
  ['a storage that never answers', [null], 0, 'given up', 0],
  ['an analysis that takes 50 s', [200], 50_000, 'created', 1],
])('a guided selfie and %s', async (_, answers, thinking, end, created) => {
  storage = answers;
  thinkingMs = thinking;
  expect([await outcome(createTaskWithPreSignedUrl(selfie, anyone)), tasks().length]).toEqual([end, created]);
  expect(uploads()[0]).toMatchObject({ url: 'http://storage/put', body: 'the bytes', headers: {} });
});

test('a retake has 10 s for everything', async () => {
  storage = [200];
  thinkingMs = 9_999;
  expect(await outcome(createWBColortypeTask(retake, anyone))).toBe('created');
  thinkingMs = 10_001;
  expect(await outcome(createWBColortypeTask(retake, anyone))).toBe('given up');
});

test('a guided selfie and a retake ask for different analyses', async () => {
  storage = [200];
  await outcome(createTaskWithPreSignedUrl(selfie, anyone));
  await outcome(createTaskWithPreSignedUrl({ ...selfie, preventSaving: true }, anyone));
  await outcome(createWBColortypeTask(retake, anyone));
  const guided = { classify_archetype: true, ignore_errors: false, do_not_store_result: true };
  expect(tasks().map((body) => body.tasks[0].params)).toEqual([
    { ...guided, disabled_error_ids: null },
    { ...guided, disabled_error_ids: [9, 10] },
    { do_not_store_result: true, disabled_error_ids: [11] },
  ]);
  expect(tasks().map((body) => body.long_polling_classify)).toEqual([true, true, undefined]);
});
