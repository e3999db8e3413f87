import { startBackend } from '../testClient';

test('an experiment is off until the remote configuration says otherwise', async () => {
  const { call, world } = startBackend();
  const config = async () => (await call('GET /outside/remote_config')).body;
  expect(JSON.parse((await config()).trends).value).toBe('baseline');

  const whole = '{"source": "default", "value": "b"}';
  world.remoteConfig = { trends: 'a', wardrobe_v2: 'true', catalog_v4: whole };
  expect(await config()).toMatchObject({ wardrobe_v2: 'true', catalog_v4: whole });
  expect(JSON.parse((await config()).trends).value).toBe('a');
});

test('reports come singly or in a list, and keep the time at which they were made', async () => {
  const { call, world } = startBackend();
  await call('POST /outside/events', { name: 'a' });
  await call('POST /outside/events', [{ name: 'b', time: 5 }, { name: 'c' }]);
  expect(world.events).toMatchObject([{ name: 'a', time: expect.any(Number) }, { name: 'b', time: 5 }, { name: 'c' }]);
});

test.each([
  ['google', 'google_plus', 'idToken', 'user_id'],
  ['apple', 'apple_id', 'authorizationCode', 'user'],
])('an account of the %s window signs in, and nobody without its token', async (service, engine, token, id) => {
  const { call } = startBackend();
  const [account] = (await call(`GET /outside/social/${service}`)).body;
  const signIn = (access_token: string) =>
    call('POST authorize/social', { engine, credentials: { access_token, user_id: account[id] } });
  expect((await signIn(account[token])).body.user.email).toBe(account.email);
  expect((await signIn('made-up')).status).toBe(401);
});

test('the forecast reaches tomorrow noon, wherever the phone is', async () => {
  const { call, world } = startBackend();
  for (let hour = 0; hour < 24; hour += 5) {
    world.clock.advance(5 * 3_600_000);
    const { list } = (await call('GET /outside/data/2.5/forecast?lat=48&lon=11&units=metric')).body;
    const now = world.clock.now();
    for (const zone of [-10, 0, 13]) {
      const tomorrow = new Date(now + (24 + zone) * 3_600_000).toISOString().slice(0, 10);
      expect(list.map((entry: { dt_txt: string }) => entry.dt_txt)).toContain(`${tomorrow} 12:00:00`);
    }
  }
});

test('install attribution recognizes a phone at every start', async () => {
  const { app } = startBackend();
  const idOf = async (agent: string) => {
    const reply = await app.request('/outside/attribution', { headers: { 'User-Agent': agent } });
    return ((await reply.json()) as { id: string }).id;
  };
  expect(await idOf('Pixel')).toBe(await idOf('Pixel'));
  expect(await idOf('Pixel')).not.toBe(await idOf('iPhone'));
});

test.each(['term-of-use', 'privacy-policy', 'crowdfunding'])('the site has its page %s', async (name) => {
  expect((await startBackend().call(`GET /site/${name}`)).body).toMatch(/<h1>.+<h2>/s);
});

test('the survey keeps what was answered, and by whom', async () => {
  const { app, call } = startBackend();
  expect((await call('GET /site/survey')).body).toContain('<form');
  const body = new URLSearchParams({ likes: 'The colors', other: 'x' });
  const reply = await app.request('/site/survey?utm_content=1001', { method: 'POST', body });
  expect(await reply.text()).toContain('Thank you');
  const [record] = (await call('GET /__test/records')).body;
  expect(record).toMatchObject({ kind: 'survey', content: { user: '1001', likes: 'The colors', misses: '' } });
  expect(record.content).not.toHaveProperty('other');
});

test('a body scan works for a while, then gives the measurements', async () => {
  const { call } = startBackend();
  const photos = { front_image: 'AA==', side_image: 'AA==' };
  const begun = await call('POST /outside/body_scan/api/v2/persons/?measurements_type=all', {
    ...{ gender: 'female', height: 168, weight: 60 },
    ...photos,
  });
  const ask = () => call(`GET ${begun.body.task_set_url}`);
  expect((await ask()).headers.get('Location')).toBeNull();
  const person = (await ask()).headers.get('Location');
  expect((await ask()).status).toBe(401);
  const { volume_params: girths } = (await call(`GET ${person}`)).body;
  expect(girths.waist).toBeGreaterThan(60);
  expect(girths.low_hips).toBeGreaterThan(girths.waist);
});

test('a shop shows its range, and each item has a page', async () => {
  const { call } = startBackend();
  const list = (await call('GET /shops/linterby/')).body;
  const [item] = /\/shops\/linterby\/\d+/.exec(list) ?? [];
  expect((await call(`GET ${item}`)).body).toContain('<h1>');
  expect((await call('GET /shops/elsewhere/')).status).toBe(404);
});
