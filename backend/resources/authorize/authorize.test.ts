import { startBackend } from '../../testClient';

const byEmail = (email: string, password: string, ephemeral_token?: string) => ({
  engine: 'email',
  credentials: { email, password, ephemeral_token },
});

test.each([
  ['a registration without a password', 'register', byEmail('eve@example.com', ''), 400, 3],
  ['a registration without a real address', 'register', byEmail('eve@example', 'secret'), 400, 4],
  ['a registration with a taken address', 'register', byEmail(' ANN@example.com', 'secret'), 409, 13],
  ['a wrong password', 'auth', byEmail('ann@example.com', 'secret'), 401, 7],
  ['an address without a password of its own', 'auth', byEmail('gina@example.com', 'secret'), 401, 7],
  ['an unknown ephemeral token', 'auth', { engine: 'ephemeral', credentials: { ephemeral_token: 'x' } }, 401, 7],
  ['a restore for an unknown address', 'restore', byEmail('eve@example.com', ''), 404, 10],
  ['a restore without an address', 'restore', byEmail('', ''), 400, 3],
  [
    'a social token that nobody gave out',
    'social',
    { engine: 'google_plus', credentials: { user_id: 'google-1004' } },
    401,
    7,
  ],
])('%s is refused', async (_, path, body, status, code) => {
  const reply = await startBackend().call(`POST authorize/${path}`, body);
  expect([reply.status, reply.body.error_code]).toEqual([status, code]);
});

test('a guest who registers keeps the account and all that is in it', async () => {
  const { call, beGuest } = startBackend();
  const guest = await beGuest('MALE');
  await call('PATCH profiles/me', { color_type_id: 33 }, guest.access_token);

  const { body } = await call('POST authorize/register', {
    ...byEmail(' Eve@example.com ', 'secret', guest.user.ephemeral_token),
    profile: { nick_name: 'eve-1', locale: 'de_DE' },
  });
  expect(body.user_id).toBe(guest.user_id);
  expect(body.user).toMatchObject({ email: 'Eve@example.com', gender: 'MALE', color_type_id: 33, locale: 'de_DE' });
  expect((await call('POST authorize/auth', byEmail('eve@EXAMPLE.com', 'secret'))).body.user_id).toBe(guest.user_id);
});

describe('a guest who signs in to an account they had', () => {
  test('fills its empty fields, and their old tokens work for it', async () => {
    const { call, beGuest } = startBackend();
    const guest = await beGuest();
    await call(
      'PATCH profiles/me',
      { figure_type_id: 8, gender: 'MALE', filters: { season: 'winter' } },
      guest.access_token,
    );
    await call('POST profiles/me/quiz/onboarding_v1_12', { 104: 2 }, guest.access_token);

    const { body } = await call(
      'POST authorize/auth',
      byEmail('new@example.com', 'password1', guest.user.ephemeral_token),
    );
    expect(body.user).toMatchObject({
      user_id: '1002',
      gender: 'FEMALE',
      figure_type_id: 8,
      filters: { season: 'winter' },
    });
    const quiz = await call('GET profiles/me/quiz/onboarding_v1_12', undefined, body.access_token);
    expect(quiz.body[3].client_answer).toEqual({ answer_data: 2 });

    // requests of the guest are still under way, and the app may use the ephemeral token again
    expect((await call('GET profiles/me', undefined, guest.access_token)).body.user_id).toBe('1002');
    const again = await call('POST authorize/auth', {
      engine: 'ephemeral',
      credentials: { ephemeral_token: guest.user.ephemeral_token },
    });
    expect(again.body.user_id).toBe('1002');
  });

  test("doesn't bring along what belongs to the person before them", async () => {
    const { call, signIn } = startBackend();
    const ann = await signIn('ann@example.com');
    const { body } = await call(
      'POST authorize/auth',
      byEmail('new@example.com', 'password1', ann.user.ephemeral_token),
    );
    expect(body.user.color_type_id).toBeNull();
    expect((await signIn('ann@example.com')).user_id).toBe('1001');
  });
});

test('a Google account finds its owner by id, then by address, else makes an account', async () => {
  const { call, world, beGuest } = startBackend();
  const signInAs = async (user_id: string, email: string, ephemeral_token?: string) => {
    world.socialTokens.set(user_id, { engine: 'google_plus', user_id, email, full_name: 'A Name' });
    const credentials = { access_token: user_id, user_id, ephemeral_token };
    return (await call('POST authorize/social', { engine: 'google_plus', credentials })).body;
  };
  expect((await signInAs('google-1004', 'other@example.com')).user_id).toBe('1004');
  expect((await signInAs('google-ann', 'Ann@example.com')).user_id).toBe('1001');
  const guest = await beGuest();
  const { user } = await signInAs('google-new', 'nora@example.com', guest.user.ephemeral_token);
  expect(user).toMatchObject({ user_id: guest.user_id, email: 'nora@example.com', is_email_confirmed: true });
});

test('a mailed code sets a new password once', async () => {
  const { call, world } = startBackend();
  await call('POST authorize/restore', byEmail('ann@example.com', ''));
  const restore_code = world.state.outbox[0].code;
  const restore = () =>
    call('PATCH authorize/restore', { engine: 'email', credentials: { restore_code, password: 'fresh' } });
  expect((await restore()).status).toBe(200);
  expect((await restore()).status).toBe(400);
  expect((await call('POST authorize/auth', byEmail('ann@example.com', 'fresh'))).status).toBe(200);
});

test('a sign-in link works once', async () => {
  const { call, world } = startBackend();
  expect((await call('POST authorize/auth_email_only', { email: 'ann@example.com' })).body.status).toBe('has_password');
  expect((await call('POST authorize/auth_email_only', { email: 'gina@example.com' })).body.status).toBe(
    'login_link_sent',
  );
  const token = world.state.outbox[0].code;
  // the mail's link opens the app, which reads the code from install attribution
  const onPhone = { 'User-Agent': 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X)' };
  expect((await call(`GET /site/mail/${token}`)).body).toContain('href="/"');
  expect((await call(`GET /site/mail/${token}`, undefined, undefined, onPhone)).body).toContain('href="kivapp://"');
  const { deep_link } = (await call('GET /outside/attribution')).body;
  expect(deep_link.data).toEqual({ deep_link_value: 'token_auth', deep_link_sub1: token });
  expect((await call('POST authorize/one_time_url', { token })).body.user_id).toBe('1004');
  expect((await call('POST authorize/one_time_url', { token })).status).toBe(404);
  expect((await call(`GET /site/mail/${token}`)).status).toBe(404);
});
