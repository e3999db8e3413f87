import { startBackend } from '../../testClient';

test('a change merges records, replaces lists, and leaves the rest', async () => {
  const { call, signIn } = startBackend();
  const { access_token } = await signIn('ann@example.com');
  const change = async (part: object) => (await call('PATCH profiles/me', part, access_token)).body;

  const before = await change({});
  const after = await change({
    full_name: null,
    settings: { guide_chat: true, favorite_partner_ids: { 3: 0 } },
    filters: { look_style_ids: [1, 2] },
    user_id: '7',
    accuracy: { score: 100 },
    do_not_log_at_ct_change: true,
  });
  expect(after).toEqual({
    ...before,
    full_name: null,
    settings: { ...before.settings, guide_chat: true, favorite_partner_ids: { 3: 0 } },
    filters: { ...before.filters, look_style_ids: [1, 2] },
  });
  expect((await change({ settings: { favorite_partner_ids: {} } })).settings.favorite_partner_ids).toEqual({});
});

test('the height is the same in both places, whichever is changed', async () => {
  const { call, beGuest } = startBackend();
  const { access_token } = await beGuest();
  const heights = async (part: object) => {
    const { body } = await call('PATCH profiles/me', part, access_token);
    return [body.height, body.body_measurements.height];
  };
  expect(await heights({ height: 170 })).toEqual([170, 170]);
  expect(await heights({ body_measurements: { height: 171, waist: 70 } })).toEqual([171, 171]);
});

test('only users who know their password can change it', async () => {
  const { call, signIn } = startBackend();
  const { access_token } = await signIn('ann@example.com');
  const change = (password_old: string) => call('PATCH profiles/me', { password_old, password: 'fresh' }, access_token);
  expect((await change('wrong')).body).toEqual({ error_code: 7, error_message: 'Invalid old password value' });
  expect((await change('')).body.error_code).toBe(3);
  expect((await change('password1')).body).not.toHaveProperty('password');
  expect(await signIn('ann@example.com')).toMatchObject({ error_code: 7 });
});

test('deleting an account returns an empty body, and deletes its photos', async () => {
  const { call, beGuest } = startBackend();
  const { access_token } = await beGuest();
  const { body: place } = await call('GET file_upload_url/face_magic/jpg', undefined, access_token);
  const photo = Buffer.from([0xff, 0xd8, 0xff, 0xe0]);
  await call(`PUT ${place.presigned_url}`, photo);
  expect((await call(`GET ${place.url}`)).status).toBe(200);

  expect((await call('DELETE profiles/me', undefined, access_token)).body).toBe('');
  expect((await call('GET profiles/me', undefined, access_token)).status).toBe(401);
  expect((await call(`GET ${place.url}`)).status).toBe(404);
});

test('the avatar comes in a form that may lack its boundary', async () => {
  const { app, call, beGuest } = startBackend();
  const { access_token } = await beGuest();
  const bytes = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNgYGD4DwABBAEAwS2OUAAAAABJRU5ErkJggg==',
    'base64',
  );
  const form = Buffer.concat([
    Buffer.from('--xyz\r\nContent-Disposition: form-data; name="picture"; filename="avatarPicture"\r\n\r\n'),
    bytes,
    Buffer.from('\r\n--xyz--\r\n'),
  ]);
  const reply = await app.request('/api/profiles/me/avatar', {
    method: 'POST',
    body: form,
    headers: { 'X-Pell-Auth-Token': access_token, 'Content-Type': 'multipart/form-data' },
  });
  const { slices_info } = (await reply.json()) as { slices_info: { url: string; width: number }[] };
  expect(slices_info[0]).toMatchObject({ width: 1, url: expect.stringMatching(/^http:\/\/localhost\/storage\//) });
  expect((await call('GET profiles/me', undefined, access_token)).body.avatar.slices_info).toHaveLength(4);
});
