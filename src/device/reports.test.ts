import { crashReports } from './crashReports';
import { report, sendReports } from './reports';

type Sent = { name: string; params?: { step: number }; time: number };

let sent: Sent[][] = [];
let answer: (signal?: AbortSignal | null) => Promise<Response> = async () => Response.json({ code: 200 });

beforeEach(async () => {
  jest.useFakeTimers();
  await jest.advanceTimersByTimeAsync(10_000); // the start is over
  sent = [];
  answer = async () => Response.json({ code: 200 });
  global.fetch = async (_url, request) => {
    sent.push(JSON.parse(String(request?.body)));
    return answer(request?.signal);
  };
});

const event = (name: string, params?: object) => report('appAnalytics', { kind: 'event', name, params });
const names = () => sent.map((batch) => batch.map(({ name }) => name));

test('what happens in one moment goes out together, in order and as it was; each caller gets its receipt', async () => {
  const record = { step: 1 };
  const receipts = [event('a', record), event('b')];
  record.step = 2;
  await jest.advanceTimersByTimeAsync(200);
  receipts.push(event('c'));
  expect(sent).toEqual([]);

  await jest.advanceTimersByTimeAsync(400);
  expect(names()).toEqual([['a', 'b', 'c']]);
  expect(sent[0][0].params).toEqual({ step: 1 });
  expect(sent[0][2].time - sent[0][0].time).toBe(200);
  expect(await Promise.all(receipts)).toEqual([{ code: 200 }, { code: 200 }, { code: 200 }]);

  void event('d');
  await jest.advanceTimersByTimeAsync(600);
  expect(names()).toEqual([['a', 'b', 'c'], ['d']]);
});

test.each<[string, typeof answer]>([
  ['is down', async () => Promise.reject(new TypeError('Failed to fetch'))],
  ['fails', async () => new Response('', { status: 502 })],
  ['never answers', (signal) => new Promise((_, fail) => signal?.addEventListener('abort', fail))],
])('a service that %s has refused all of them', async (_, reply) => {
  answer = reply;
  const receipts = Promise.all([event('a'), event('b')]);
  await jest.advanceTimersByTimeAsync(11_000);
  expect(await receipts).toEqual([{ code: 0 }, { code: 0 }]);
});

test('a record that can not be written down keeps no other from going out', async () => {
  const endless: { self?: object } = {};
  endless.self = endless;
  const receipt = event('endless', endless);
  void event('b');
  await sendReports();
  expect(await receipt).toEqual({ code: 0 });
  expect(names()).toEqual([['b']]);
});

test('a crash is told at once, after what led to it', () => {
  void event('a');
  crashReports.exception(new Error('broken'));
  expect(names()).toEqual([['a', 'Error: broken']]);
});
