import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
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
  const { call, beGuest, dataDir } = startBackend();
  const { access_token, user_id } = await beGuest();
  await call('PATCH profiles/me', { full_name: 'Eve' }, access_token);
  const { body } = await startBackend(dataDir).call('GET profiles/me', undefined, access_token);
  expect(body).toMatchObject({ user_id, full_name: 'Eve' });
});

test('no body of a request leads to a server error, then or later', async () => {
  const { app, call, signIn, world } = startBackend();
  world.clock.setWaits(0);
  const { access_token } = await signIn('ann@example.com');
  const fields = [
    ...['engine', 'credentials', 'profile', 'fcm_token', 'origin', 'email', 'token', 'password', 'password_old'],
    ...[
      'gender',
      'filters',
      'settings',
      'body_measurements',
      'height',
      'locale',
      'figure_type_id',
      'avatar',
      'sf_color',
    ],
    ...['tasks', 'params', 'image_url', 'item_ids', 'selected', 'unselected', 'photo_url', 'url', 'clothing_item_id'],
    ...['ml_category_group_id', 'item_title', 'query', 'limit', 'offset', 'mode', 'colors', 'user_clothing_item_id'],
    ...['look_item_to_replace_id', 'replacement_image_id', 'local_timestamp', 'idempotency_key', '1', '101', '201'],
    ...['text', 'message_type', 'chat_instance_id', 'dialogue_sequence', 'request_params', 'archetype_id_override'],
  ];
  const calls = (methods: RegExp) =>
    app.routes
      .filter(({ method, path }) => methods.test(method) && path.startsWith('/api/'))
      .map(({ method, path }) => `${method} ${path.replace('/:id', '/10001')}`);
  const faults: unknown[] = [];
  for (const odd of [null, 7, 'x', [], {}, [null], [{}], { email: 5, image_url: 5, look_style_ids: 5 }]) {
    const body = Object.fromEntries(fields.map((name) => [name, odd]));
    for (const request of [...calls(/POST|PATCH/), ...calls(/GET/)]) {
      const { status } = await call(request, request.startsWith('GET') ? undefined : body, access_token);
      if (status >= 500) faults.push([request, odd]);
    }
  }
  expect(faults).toEqual([]);
});

test('very deep records are refused, and __proto__ is left out', async () => {
  const { call, beGuest, signIn } = startBackend();
  const { access_token, user } = await beGuest();
  const deep = `{"settings":${'{"a":'.repeat(20_000)}1${'}'.repeat(20_000)}}`;
  expect((await call('PATCH profiles/me', new TextEncoder().encode(deep), access_token)).status).toBe(400);
  const poison = new TextEncoder().encode('{"__proto__":{"a":1},"settings":{"__proto__":{"a":1}}}');
  expect((await call('PATCH profiles/me', poison, access_token)).status).toBe(200);
  const credentials = { email: 'ann@example.com', password: 'password1', ephemeral_token: user.ephemeral_token };
  expect((await call('POST authorize/auth', { engine: 'email', credentials })).status).toBe(200);
  expect((await signIn('bob@example.com')).user_id).toBe('1003');
});

test('a broken state file is renamed, and the server starts with new data', async () => {
  const { dataDir } = startBackend();
  writeFileSync(join(dataDir, 'state.json'), '{"version":1,"users":{"10');
  const { signIn } = startBackend(dataDir);
  expect((await signIn('ann@example.com')).user_id).toBe('1001');
  expect(readdirSync(dataDir)).toContain('state.json.broken');
});
