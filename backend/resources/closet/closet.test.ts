import sharp from 'sharp';
import { styleTypePicture } from '../../../art/figures';
import { garment, type KindName } from '../../../art/garments';
import { catalogItems, colorValue } from '../../content/catalog';
import { garmentName } from '../../pictures/names';
import { pictureAddress } from '../../pictures/pictures';
import { startBackend } from '../../testClient';

async function begin(email = 'bob@example.com') {
  const backend = startBackend();
  const { access_token } = await backend.signIn(email);
  backend.world.clock.setWaits(0);
  const ask = async (request: string, body?: unknown) => (await backend.call(request, body, access_token)).body;

  async function upload(photo: Buffer) {
    const { presigned_url, url } = await ask('GET file_upload_url/wardrobe_v2/jpg');
    await backend.call(`PUT ${presigned_url}`, photo);
    return url as string;
  }
  const detect = async (photo: Buffer, more = {}) =>
    ask('POST user_clothing_items/one_to_many/', {
      photo_url: await upload(photo),
      app_screen: 'wardrobe_v2',
      ...more,
    });
  const next = (kind: string, ...answers: unknown[]) => ask('POST /__test/next', { kind, answers });
  return { ...backend, ask, upload, detect, next, token: access_token };
}

const photoOf = (svg: string, width = 500) => sharp(Buffer.from(svg)).resize(width).jpeg({ quality: 80 }).toBuffer();
const photoOfGarment = (cut: string, color: string, ground?: string) => {
  const [kind, variant] = cut.split('/');
  return photoOf(garment(kind as KindName, { variant, color: `#${colorValue(color)}`, ground }));
};
const idsOf = ({ items }: { items: { image_id: number }[] }) => items.map(({ image_id }) => image_id);

test.each([
  ['boots/chelsea', 'black', 'boots', '#dddddd'],
  ['trousers/chinos', 'olive', 'trousers', undefined],
  ['t-shirt/crew', 'white', 't-shirts', undefined],
])('a photo of %s in %s shows it, cut out', async (cut, color, category, ground) => {
  const { detect, world } = await begin();
  const { items } = await detect(await photoOfGarment(cut, color, ground));
  expect(items).toMatchObject([
    { ml_category: category, is_liked: false, additional_info: { item_origin: 'wardrobe_v2' } },
  ]);
  const [found] = Object.values(world.state.users['1003'].parts.closet as object).slice(-1);
  expect(found).toMatchObject({ cut, color });
  const { slices_info: slices } = items[0];
  expect(slices[0].url).toMatch(/^http.+png$/);
});

const landscape = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 60"><defs><linearGradient id="sky" x2="0" y2="1">
<stop stop-color="#3f7fc4"/><stop offset="1" stop-color="#d6e6f2"/></linearGradient></defs><path d="M0 0h80v60H0z" fill="url(#sky)"/>
<path d="M0 40L14 21 26 33 43 15 60 34 70 26 80 36V60H0z" fill="#6d7f92"/><path d="M0 43Q20 37 42 43T80 41V60H0z" fill="#4f7a3a"/></svg>`;

test('whoever is in the photo wears a top and a bottom; one without anybody is refused in words for the user', async () => {
  const { detect, token, call, upload } = await begin();
  const { items } = await detect(await photoOf(styleTypePicture('natural', 'MALE', 2)), { find_similar: true });
  expect(items.map((item: { ml_category_group_type_id: number }) => item.ml_category_group_type_id)).toEqual([1, 2]);
  expect(items[0].additional_info.similar_clothing_items).toHaveLength(2);

  const empty = await upload(await photoOf('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"/>'));
  const outdoors = await upload(await photoOf(landscape));
  for (const address of [empty, outdoors, 'http://127.0.0.1:1/a.jpg', 'file:///etc/passwd', 'http://[::1]/a.jpg']) {
    const refused = await call('POST user_clothing_items/one_to_many', { photo_url: address }, token);
    expect([refused.status, refused.body.error_details.message]).toEqual([400, expect.stringMatching(/clothes/)]);
  }
});

test('a photo of which little can be told has garments with a color all the same', async () => {
  const { ask, detect } = await begin('ann@example.com');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 812"><path fill="white" d="M0 0h375v812H0z"/>
<path fill="#181a26" d="M0 45h375v670H0z"/><path d="M35 735h20v20H35zM158 735h60v60h-60z"/></svg>`;
  for (const id of idsOf(await detect(await photoOf(svg, 375))))
    expect(await ask(`GET user_clothing_items/${id}`)).toMatchObject({ item: { image_id: id } });
});

test('a drawing of ours is known by its address, with its print', async () => {
  const { ask } = await begin();
  const drawn = { cut: 'shirt/camp', color: 'petrol', accent: 'cream', pattern: 'floral' };
  const photo_url = `http://localhost:8600${pictureAddress(garmentName(drawn))}`;
  const { items } = await ask('POST user_clothing_items/one_to_many', { photo_url });
  expect(items).toMatchObject([{ ml_category: 'shirts' }]);
  expect((await ask(`GET user_clothing_items/${items[0].image_id}`)).item.slices_info[1].url).toBe(
    items[0].slices_info[1].url,
  );
});

test('garments that are kept from a photo are in the wardrobe, the others are deleted', async () => {
  const { ask, detect, next } = await begin();
  await next('detection', [
    { cut: 'knitwear/cable', color: 'navy' },
    { cut: 'belt/classic', color: 'black' },
  ]);
  const [sweater, belt] = idsOf(await detect(await photoOfGarment('boots/chelsea', 'black')));
  const [old] = idsOf(await ask('GET user_clothing_items?is_liked=true'));
  await ask('POST user_clothing_items/set_likes/', { selected: [sweater], unselected: [belt, old] });
  expect(idsOf(await ask('GET user_clothing_items'))).toEqual([sweater, old, expect.any(Number)]);
  expect((await ask('GET wardrobe_v2/stat')).current_counts).toEqual({ 1: 2, 2: 1 });
  const { items } = await ask('GET user_clothing_items/how_to_style?limit=1');
  expect(items[0]).toMatchObject({ item: { image_id: sweater }, matching_count: 1, matching_items: [{}] });
});

test('an item of a shop becomes one garment, however often it is added', async () => {
  const { ask } = await begin('ann@example.com');
  const { id } = catalogItems.find(({ cut }) => cut === 'skirt/pencil')!;
  const first = await ask('POST user_clothing_items', {
    clothing_item_id: id,
    is_liked: true,
    app_screen: 'wardrobe_v2',
  });
  expect(first).toMatchObject({
    item: { is_liked: true },
    clothing_item: { clothing_item_id: id, in_wardrobe: true, shot_id: first.image_id },
    score_compatibility_v2: { match: expect.any(Boolean) },
    wardrobe_stats: { can_generate_looks: true },
  });
  expect((await ask('POST user_clothing_items', { clothing_item_id: id })).image_id).toBe(first.image_id);
  await ask(`DELETE user_clothing_items/${first.image_id}`);
  expect((await ask(`GET v2/clothing_items/${id}`)).in_wardrobe).toBe(false);
});

test('a guest who signs in brings what they kept, but nothing twice', async () => {
  const { ask, beGuest, call } = await begin('ann@example.com');
  const { access_token, user } = await beGuest();
  const wardrobe = async () => (await ask('GET user_clothing_items?is_liked=true&limit=1')).total_count;
  const before = await wardrobe();
  for (const clothing_item_id of [1030, 1031])
    await call('POST user_clothing_items', { clothing_item_id, is_liked: true }, access_token);
  await ask('POST user_clothing_items', { clothing_item_id: 1030 });
  const credentials = { email: 'ann@example.com', password: 'password1', ephemeral_token: user.ephemeral_token };
  await call('POST authorize/auth', { engine: 'email', credentials });
  expect(await wardrobe()).toBe(before + 2);
});

test('a photo with a chosen group becomes a garment of that group, with its verdict', async () => {
  const { app, ask, token } = await begin();
  const form = new FormData();
  form.set('payload', JSON.stringify({ ml_category_group_id: 3, is_liked: false, generate_looks: 2 }));
  form.set('image', new Blob([new Uint8Array(await photoOfGarment('boots/chelsea', 'rust'))]), 'fitedItemImage');
  const reply = await app.request('/api/user_clothing_items/', {
    method: 'POST',
    body: form,
    headers: { 'X-Pell-Auth-Token': token },
  });
  const shot = await reply.json();
  expect(shot).toMatchObject({
    item: { ml_category: 'knitwear', ml_category_group_id: 3 },
    compatibility: { score_compatibility_v2: { match: expect.any(Boolean) } },
  });
  expect((await ask(`GET v2/profiles/me/looks?look_filter=get_inspired&image_id=${shot.image_id}`)).items).toHaveLength(
    2,
  );

  const changed = await ask(`PATCH user_clothing_items/${shot.image_id}`, {
    item_title: 'My boots',
    item_description: null,
    ml_category_group_id: 9,
  });
  expect(changed.item).toMatchObject({ ml_category: 'boots', additional_info: { item_title: 'My boots' } });
});

test('the verdict comes a second later, or with the reply if the caller asks for it', async () => {
  const { ask, detect, world, next } = await begin();
  await next('classification', { problem: 'Too dark' }, { reads: 1, match: true, score: 72.5 });
  const [dark] = idsOf(await detect(await photoOfGarment('boots/chelsea', 'black')));
  expect((await ask(`GET user_clothing_items/${dark}`)).item.classification_context).toEqual({
    state: 'FAILED',
    error_message_localized: 'Too dark',
  });
  const [staged] = idsOf(await detect(await photoOfGarment('boots/chelsea', 'black')));
  const scoreOf = async (id: number, query = '') =>
    (await ask(`GET user_clothing_items/${id}${query}`)).compatibility.score_compatibility_v2;
  expect([(await scoreOf(staged)).match, await scoreOf(staged)]).toMatchObject([
    undefined,
    { match: true, score: 72.5 },
  ]);

  world.clock.setWaits(1);
  const { image_id } = await ask('POST user_clothing_items', { clothing_item_id: 1300 });
  expect((await scoreOf(image_id)).match).toBeUndefined();
  const reading = scoreOf(image_id, '?with_style_formula=false');
  setTimeout(() => world.clock.advance(1000), 50);
  expect((await reading).match).toEqual(expect.any(Boolean));
});

test('lists are narrowed by group, origin, flow and what goes with a garment', async () => {
  const { ask, detect } = await begin('ann@example.com');
  const [boots] = idsOf(await detect(await photoOfGarment('boots/chelsea', 'black'), { creation_flow: 'match_check' }));
  const list = (query: string) => ask(`GET user_clothing_items?limit=100&${query}`);
  expect(idsOf(await list('creation_flows=match_check'))).toEqual([boots]);
  expect((await list('is_liked=true&ml_category_group_id=6,7')).total_count).toBe(6);
  expect((await list('is_liked=true&ml_category_group_type_id=2&ml_category_group_id=')).total_count).toBe(11);
  expect((await list('item_origin=photo')).total_count).toBe(39);
  const matching = idsOf(
    await list(`is_liked=true&include_matching_item=true&matching_user_clothing_item_id=${boots}`),
  );
  expect(matching[0]).toBe(boots);
  expect((await ask(`GET user_clothing_items/${boots}`)).compatible_wardrobe_count).toBe(matching.length - 1);
});

test('a day counts once for the challenge, whatever is kept of its outfits', async () => {
  const { ask, detect, world } = await begin();
  const outfit = await photoOf(styleTypePicture('natural', 'MALE', 1));
  const stat = () => ask('GET wardrobe_v2/challenge_stat');
  const wear = async (kept: number, flow = 'outfit_photo') => {
    const ids = idsOf(await detect(outfit, { creation_flow: flow }));
    await ask('POST user_clothing_items/set_likes', { selected: ids.slice(0, kept), unselected: ids.slice(kept) });
  };
  expect(await stat()).toEqual({ stat_settings: null, day_list: [] });
  const wardrobe_challenge = { day_count: 7, notification_time: { hour: 8, minute: 0 } };
  await ask('PATCH profiles/me', { settings: { wardrobe_challenge } });
  await wear(0);
  await wear(2, 'wardrobe');
  expect((await stat()).day_list).toEqual([]);
  await wear(1);
  await wear(2);
  world.clock.advance(86_400_000);
  await wear(1);
  expect(await stat()).toEqual({ stat_settings: wardrobe_challenge, day_list: [{ days_ago: 1 }, { days_ago: 0 }] });
});

test('an import finds what was bought, and is over once the user has chosen', async () => {
  const { ask, world } = await begin();
  world.clock.setWaits(1);
  expect(await ask('GET email_parse_tasks/?limit=1&offset=0')).toEqual([]);
  await ask('POST email_parse_tasks/google_oauth/', { idToken: 'x' });
  expect(await ask('POST email_parse_tasks/')).toMatchObject({ state: 0, global_progress: 0, user_clothing_items: [] });
  world.clock.advance(4000);
  expect(await ask('GET email_parse_tasks')).toMatchObject([{ state: 2, global_progress: 50 }]);
  world.clock.advance(4000);
  const [task] = await ask('GET email_parse_tasks');
  expect(task).toMatchObject({ state: 5, user_clothing_items: [{ additional_info: { order_store: /./ } }, {}, {}] });
  const [first, ...others] = task.user_clothing_item_ids;
  await ask('POST user_clothing_items/set_likes', {
    selected: [first],
    unselected: others,
    email_parse_task_id: task.task_id,
  });
  expect(await ask('GET email_parse_tasks')).toEqual([]);
  expect((await ask('GET user_clothing_items')).total_count).toBe(3);
  const { item } = await ask(`PATCH user_clothing_items/${first}`, { item_brand_name: null });
  expect(item.additional_info).not.toHaveProperty('item_brand_id'); // the app would show that brand again
});

test('words find what the shops have, then pictures from the web, then nothing', async () => {
  const { ask } = await begin('ann@example.com');
  const search = (offset: number, query = 'Zara black T-shirt') =>
    ask('POST text_image_search/', { query, offset, limit: 20 });
  const { items } = await search(0);
  expect(items[0]).toMatchObject({ clothing_item_id: expect.any(Number), title: /black.+t-shirt/i });
  expect(items.at(-1)).toEqual({
    title: expect.stringMatching(/^Black .+ T-shirt$/),
    main_slice: expect.stringMatching(/^http/),
  });
  expect((await search(400)).items).toEqual([]);
  expect((await search(0, 'qwertz')).items).toEqual([]);
});
