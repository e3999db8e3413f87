import { mapTaskErrorToText } from './errors';
import { measurementsOf } from './person';
import { waitForPerson } from './service';

test('what the service couldn’t measure is left out', () => {
  const front_params = { neck_length: 40.5, shoulders: null, upper_hip_height: 80.49 };
  expect(measurementsOf({ front_params, volume_params: { wrist: 0, waist: NaN, chest: 90 } })).toEqual({
    neck: 41,
    leg_length: 80,
    chest: 90,
  });
  expect(measurementsOf({ front_params })).toEqual({ neck: 41, leg_length: 80 });
});

test.each([
  ['The pose is wrong, check your arms', /ensure your arms is correctly/],
  ['The pose is wrong, check your arms. The body is not full', /whole body is in the frame/],
  ['\u0421an not detect the human body', /couldn't find a person/],
  ['Can not detect the human body', /^$/],
  ['timeout', /^$/],
])('"%s" is told as %s', (message, text) => expect(mapTaskErrorToText(message)).toMatch(text));

describe('waiting for the measurements', () => {
  beforeEach(() => jest.useFakeTimers());

  type Answer = { status?: number; body?: unknown; location?: string } | 'offline';
  const working = { body: { is_ready: false, id: 7 } };
  const named = { ...working, location: 'http://scan/api/v2/persons/42/' };
  const person = { id: 42, front_params: {} };
  const failure = (message?: string) => ({ status: 422, body: { sub_tasks: [{ status: 'FAILURE', message }] } });

  test.each<[string, Answer[], result: object, asked: number]>([
    ['a person whose id came on the way', [working, named, { status: 401 }], { person }, 3],
    ['a person who is ready', [named, { body: { is_ready: true, id: 7 } }], { person }, 2],
    ['a bad line', ['offline', { status: 500 }, named, { status: 401 }], { person }, 4],
    ['the service’s message', [working, failure('Side photo in the front')], { error: 'Side photo in the front' }, 2],
    ['a refusal without a message', [{ status: 422 }], { error: '' }, 1],
    ['no end', [failure(), working], { error: 'timeout' }, 11],
    ['no access without an id', [{ status: 401 }], { error: 'timeout' }, 11],
  ])('ends with %s', async (_, answers, result, count) => {
    const asked: number[] = [];
    const start = Date.now();
    global.fetch = async (address) => {
      const isPerson = String(address).includes('persons/42/');
      if (!isPerson) asked.push(Date.now() - start);
      const answer = isPerson ? { body: person } : answers[Math.min(asked.length, answers.length) - 1];
      if (answer === 'offline') throw new Error('offline');
      const headers = answer.location ? { location: answer.location } : undefined;
      return new Response(JSON.stringify(answer.body ?? null), { status: answer.status, headers });
    };
    const ended = waitForPerson('http://scan/queue/7', new AbortController().signal);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await ended).toEqual(result);
    expect(asked).toEqual(Array.from({ length: count }, (_, i) => (i + 1) * 5000));
  });

  test('ends when the service falls silent', async () => {
    global.fetch = (_, options) => new Promise((_, fail) => options?.signal?.addEventListener('abort', fail));
    const ended = waitForPerson('http://scan/queue/7', new AbortController().signal);
    await jest.advanceTimersByTimeAsync(180_000);
    expect(await ended).toEqual({ error: 'timeout' });
  });
});
