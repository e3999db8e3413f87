import { startBackend } from './testClient';

test('addresses are read in all forms that callers write', async () => {
  const { call, signIn } = startBackend();
  const { access_token } = await signIn('ann@example.com');
  for (const path of ['//api//profiles/me/', '/api/profiles/me?', '/api/profiles/1001'])
    expect((await call(`GET ${path}`, undefined, access_token)).body.user_id).toBe('1001');
  expect((await call('GET /api/profiles/1002', undefined, access_token)).status).toBe(404);
});

test('without a valid token only open calls are answered', async () => {
  const { call } = startBackend();
  for (const token of [undefined, 'unknown', 'constructor']) {
    const reply = await call('GET profiles/me', undefined, token);
    expect([reply.status, reply.body.error_code]).toEqual([401, 7]);
    expect((await call('GET v2/handbooks', undefined, token)).status).toBe(200);
    expect((await call('POST app_start', {}, token)).status).toBe(200);
  }
});

test('a browser may send any header and read every reply, refusals too', async () => {
  const { app } = startBackend();
  const headers = { Origin: 'http://localhost:1', 'Access-Control-Request-Headers': 'authorization,x-pell-auth-token' };
  const asked = await app.request('/api/profiles/me', { method: 'OPTIONS', headers });
  expect(asked.headers.get('Access-Control-Allow-Headers')).toBe('authorization,x-pell-auth-token');
  const refused = await app.request('/api/profiles/me', { headers });
  expect(refused.headers.get('Access-Control-Allow-Origin')).toBe('http://localhost:1');
});

test('accounts, sign-ins and photos outlive a restart', async () => {
  const { call, beGuest, world, dataDir } = startBackend();
  const { access_token, user_id } = await beGuest();
  await call('PATCH profiles/me', { full_name: 'Eve' }, access_token);
  world.flush();
  const { body } = await startBackend(dataDir).call('GET profiles/me', undefined, access_token);
  expect(body).toMatchObject({ user_id, full_name: 'Eve' });
});
