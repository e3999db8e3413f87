import { latest, type Turn } from '@/api/latest';
import type { ColortypeTask } from '@/api/tasksAPI';
import { analyzeColors } from './analyzeColors';

jest.mock('@/device/photo', () => ({
  fitPhoto: async (uri: string) => ({ uri: `small ${uri}`, width: 900, height: 1200 }),
  photoBlob: async () => 'the bytes',
}));

type Answer = Partial<ColortypeTask> | 'silence' | 'broken';
const underWay: Answer = { status: 'PROCESSING' };
const done: Answer = { status: 'FINISHED', color_type_id: 41, face_landmarks: { chin: [[0.5, 0.7]] } };
const fault = (id: number | null, en?: string): Answer => ({
  status: 'FROZEN',
  ml_error_info: { ml_error_id: id, ml_skipped_error_ids: [], skipped_errors: [], error_details: en ? { en } : {} },
});

/** The backend's reply to the new task, and its answers to the requests that follow. The last answer is repeated. */
let created: Answer | null;
let answers: Answer[];
/** When the backend was asked, in seconds. */
let askedAt: number[];

const cancelled = (signal?: AbortSignal | null) =>
  new Promise<never>((_, fail) => signal?.addEventListener('abort', () => fail(new Error('Aborted'))));

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  created = underWay;
  askedAt = [];
  global.fetch = async (input, { method = 'GET', signal } = {}) => {
    const url = String(input);
    if (url.includes('file_upload_url')) return Response.json({ presigned_url: 'http://storage/put', url: 'a photo' });
    if (method === 'PUT') return new Response();
    if (method === 'POST') return Response.json({ tasks: created ? [{ task_id: 7, ...(created as object) }] : [] });
    askedAt.push(Date.now() / 1000);
    const answer = answers.length > 1 ? answers.shift()! : answers[0];
    if (answer === 'silence') return cancelled(signal);
    return answer === 'broken' ? new Response('?', { status: 500 }) : Response.json({ task_id: 7, ...answer });
  };
});

function start(turn: Turn = latest().start()) {
  const told: string[] = [];
  const analysis = analyzeColors('photo', turn, {
    preventSaving: false,
    disabledErrorsIds: [11],
    onPhoto: ({ uri }) => told.push(uri),
    onTask: ({ status }) => told.push(status),
  });
  return { told, outcome: analysis.then((end) => end && { kind: end.kind, after: Date.now() / 1000 }) };
}

test.each<[string, Answer | null, Answer[], string, number, number[]]>([
  ['asked for until it is done', underWay, [underWay, underWay, done], 'done', 2, [0, 1, 2]],
  ['done, but slow to tell the landmarks', underWay, [underWay, { ...done, face_landmarks: null }], 'done', 10, [0, 1]],
  ['declined at once', fault(5, 'Too far away'), [], 'declined', 0, []],
  ['declined later', underWay, [underWay, fault(5, 'Too far away')], 'declined', 1, [0, 1]],
  ['without a white sheet', underWay, [fault(11, 'No white sheet found')], 'noWhiteSheet', 0, [0]],
  ['stopped without a word', underWay, [fault(null)], 'failed', 0, [0]],
  ['never begun', underWay, [{ status: 'INITIAL' }], 'failed', 0, [0]],
  ['done without a color type', underWay, [{ status: 'FINISHED', color_type_id: null }], 'failed', 0, [0]],
  ['of no photo', null, [], 'failed', 0, []],
  ['lost at a broken server', underWay, [underWay, 'broken'], 'failed', 1, [0, 1]],
  ['lost on a dead line', underWay, [underWay, 'silence'], 'unreachable', 11, [0, 1]],
])('an analysis %s', async (_, first, then, kind, after, asked) => {
  created = first;
  answers = then;
  const { outcome } = start();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toEqual({ kind, after });
  expect(askedAt).toEqual(asked);
});

test('a photo that takes too long to arrive can be sent again', async () => {
  global.fetch = async (_, { signal } = {}) => cancelled(signal);
  const { outcome } = start();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toEqual({ kind: 'unreachable', after: 10 });
});

test('after another photo, or after leaving, the first analysis is ignored and no longer requested', async () => {
  answers = [underWay];
  const photos = latest();
  const first = start(photos.start());
  await jest.advanceTimersByTimeAsync(1500);
  photos.start();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await first.outcome).toBeUndefined();
  expect(first.told).toEqual(['small photo', 'PROCESSING', 'PROCESSING']);
  expect(askedAt).toEqual([0, 1]);
});
