import type { Server } from 'node:http';
import { serve } from '@hono/node-server';
import { startBackend } from '../testClient';

let server: Server;
let url: string;
let backend: ReturnType<typeof startBackend>;

beforeAll(
  () =>
    new Promise<void>((done) => {
      backend = startBackend();
      server = serve({ fetch: backend.app.fetch, port: 0, hostname: '127.0.0.1' }, ({ port }) => {
        url = `http://127.0.0.1:${port}`;
        done();
      }) as Server;
    }),
);
afterAll(() => {
  server.close();
  server.closeAllConnections();
});
beforeEach(() => backend.call('POST /__test/reset', {}));

const stage = (...rules: object[]) => backend.call('POST /__test/rules', rules);
const health = (timeout = 1000) =>
  fetch(`${url}/api/health`, { signal: AbortSignal.timeout(timeout) }).then(
    (reply) => reply.status,
    (error: Error) => error.name,
  );

test('staged answers come in their turn, then everything is normal again', async () => {
  await stage({ path: 'health', skip: 1, times: 2, then: { status: 500 } }, { path: 'health', then: { status: 404 } });
  expect([await health(), await health(), await health(), await health(), await health()]).toEqual([
    404, 500, 500, 200, 200,
  ]);
});

test('a request can hang, lose its connection or wait', async () => {
  await stage(
    { path: 'health$', then: { hang: true } },
    { path: 'health$', then: { drop: true } },
    { then: { delay: 200, pass: true } },
  );
  expect(await health(100)).toBe('TimeoutError');
  expect(await health()).toBe('TypeError');
  const began = Date.now();
  expect(await health()).toBe(200);
  expect(Date.now() - began).toBeGreaterThanOrEqual(195);
});

test('a reset ends what still waits: later it would take what the next test has staged', async () => {
  await stage({ path: 'health$', then: { delay: 60_000 } });
  const waiting = health(10_000);
  await backend.call('GET /__test/wait?path=health');
  await backend.call('POST /__test/reset', {});
  expect(await waiting).toBe(200);
});

test('the log tells every request, but no secret', async () => {
  const body = { engine: 'email', credentials: { email: 'ann@example.com', password: 'password1' } };
  const waiting = backend.call('GET /__test/wait?method=POST&path=authorize&count=2');
  await backend.call('POST authorize/auth?a[]=1&a[]=2', body);
  await backend.call('POST authorize/auth', body);
  const [first, second] = (await waiting).body;
  expect(first).toMatchObject({
    path: '/api/authorize/auth',
    query: { 'a[]': '1,2' },
    body: { credentials: { email: 'ann@example.com' } },
  });
  expect(first.body.credentials.password).toMatch(/^masked-/);
  expect(second.body.credentials.password).toBe(first.body.credentials.password);
  await backend.call('GET /outside/attribution');
  const { body: log } = await backend.call('GET /__test/log?path=^/outside/');
  expect(log).toMatchObject([{ method: 'GET', path: '/outside/attribution', status: 200 }]);
});

test('a token can expire, a profile be set, and a day go by', async () => {
  const { call, world } = backend;
  const { access_token } = (await call('POST /__test/login', { email: 'ann@example.com' })).body;
  const { body } = await call('PATCH /__test/users/1001', {
    accuracy: { score: 100 },
    settings: { guide_chat: true },
    tasks: [],
  });
  expect(body).toMatchObject({ accuracy: { score: 100 }, settings: { guide_chat: true, guide_match: true } });
  expect((await call('GET crm/tasks', undefined, access_token)).body.items).toEqual([]);
  await call('POST /__test/expire', { user: 'ann@example.com' });
  expect((await call('GET profiles/me', undefined, access_token)).body.error_code).toBe(7);
  await call('POST /__test/clock', { advance: 86_400_000 });
  expect(world.clock.now()).toBeGreaterThan(Date.now() + 86_000_000);
});
