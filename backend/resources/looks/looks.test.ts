import { catalogItem } from '../../content/catalog';
import { wardrobeOf } from '../../items/closet';
import { drawingOf } from '../../pictures/drawings';
import { startBackend } from '../../testClient';
import { looksOf } from './look';

type Item = { look_clothing_item_id: number; clothing_item?: { clothing_item_id: number }; coordinates: number[] };
type Look = { look_id: number; time_created: number; look_style_id: number; items: Item[]; [key: string]: any };

const { world, call, beGuest } = startBackend();
const { clock } = world;

const demo = async (name: string) => (await call('POST /__test/login', { email: `${name}@example.com` })).body;

async function open(account: Promise<{ access_token: string; user_id: string }>) {
  const { access_token, user_id } = await account;
  const list = async (query: string): Promise<{ items: Look[]; total_count: number }> =>
    (await call(`GET v3/profiles/me/looks?limit=50&${query}`, undefined, access_token)).body;
  const ask = (request: string, body?: unknown) => call(request, body, access_token);
  return { user: world.state.users[user_id], list, ask };
}
const states = (looks: Look[]) => looks.map((look) => look.generate_context.state);
const itemIds = (look: Look) => look.items.map((item) => item.clothing_item?.clothing_item_id);

test('nobody has looks without both types; with them, they get ready one by one and suit the user', async () => {
  const { list, ask } = await open(beGuest('MALE'));
  await ask('PATCH profiles/me', { color_type_id: 33 });
  expect(await list('look_filter=all')).toMatchObject({ items: [], total_count: 0 });

  await ask('PATCH profiles/me', { archetype_id: 60, filters: { look_style_ids: [3] } });
  clock.setWaits(100); // real time passes, too: on a busy machine all would be ready
  const { items } = await list('look_filter=all');
  clock.setWaits(1);
  expect(new Set(states(items))).toEqual(new Set(['PROCESSING']));
  expect(items[0].preview.slices_info).toEqual([]);

  clock.advance(100_000);
  expect(new Set(states((await list('look_filter=all')).items))).toEqual(new Set(['SUCCESS', 'PROCESSING']));
  expect(states((await list('look_filter=all&successful_only=true')).items)).not.toContain('PROCESSING');
  expect(new Set(items.map(({ look_style_id }) => look_style_id))).toEqual(new Set([3]));
  expect(items.flatMap(itemIds).every((id) => catalogItem(id!)?.gender === 'MALE')).toBe(true);
});

test('another type brings other looks at once, a new day some more', async () => {
  const { list, ask } = await open(demo('gina'));
  const before = await list('look_filter=all');
  expect(before.total_count).toBe(24);
  const days = new Set(before.items.map(({ time_created }) => Math.floor(time_created / 86_400)));
  expect(days.size).toBe(3);

  await ask('PATCH profiles/me', { color_type_id: 38 });
  const after = await list('look_filter=all');
  expect(after.items.map(itemIds)).not.toEqual(before.items.slice(0, after.items.length).map(itemIds));
  expect(states(after.items)).toContain('PROCESSING');

  const start = async (local_timestamp: string) =>
    (await ask('POST app_start', { local_timestamp })).body.result.personal_looks.last_look_time_created;
  const phone = (ms: number) => new Date(ms).toISOString().replace(/(....)-(..)-(..)T(.{8}).*/, '$3.$2.$1, $4');
  expect(await start(phone(clock.now()))).toBe(after.items[0].time_created);
  clock.advance(24 * 3600_000);
  expect(await start(phone(clock.now()))).toBeGreaterThan(after.items[0].time_created + 80_000);
  expect((await list('look_filter=all')).total_count).toBe(2 * after.total_count);
});

test('looks asked for have the thing that they are made around, and end as staged', async () => {
  const { list, ask, user } = await open(demo('ann'));
  await call('POST /__test/next', { kind: 'looks', answers: [['SUCCESS', 'FAILED', 'SUCCESS']] });
  const [own] = wardrobeOf(user);
  const form = new FormData();
  const custom_origin = 'wardrobe_catalog_v2';
  form.set('payload', JSON.stringify({ mode: 'PHOTO_ITEM', user_clothing_item_id: own.image_id, custom_origin }));
  const { body: made } = await ask('POST profiles/me/looks', form);
  clock.advance(10_000);
  const ids = made.map((look: Look) => look.look_id).join();
  expect(states((await list(`look_id=${ids}`)).items)).toEqual(['SUCCESS', 'FAILED', 'SUCCESS']);
  expect((await list(`look_filter=${custom_origin}`)).total_count).toBe(3);

  const { items } = await list('look_filter=get_inspired&clothing_item_id=1010');
  expect(items).toHaveLength(5);
  expect(items.every((look) => itemIds(look).includes(1010))).toBe(true);
  expect((await list('look_filter=get_inspired&clothing_item_id=1010')).items).toHaveLength(5);
});

test('replacing a thing changes the picture; disliked looks are only found by their id', async () => {
  const { list, ask } = await open(demo('ann'));
  const [look, next] = (await list('look_filter=all')).items;
  const [replaced, ...others] = look.items;
  const change = { look_item_to_replace_id: replaced.look_clothing_item_id, replacement_clothing_item_id: 1005 };
  const { body: changed } = await ask(`PATCH profiles/me/looks/${look.look_id}`, { ...change, refresh: true });
  expect(itemIds(changed)).toEqual([1005, ...others.map((item) => item.clothing_item!.clothing_item_id)]);
  const { url } = changed.preview.slices_info[0];
  expect(url).not.toBe(look.preview.slices_info[0].url);
  expect(drawingOf(url.split('/origin/')[1])).toContain('<svg');

  await ask(`PATCH profiles/me/looks/${next.look_id}`, { refresh: false, disliked_by_client: true });
  expect((await list('look_filter=all')).items.map(({ look_id }) => look_id)).not.toContain(next.look_id);
  expect((await list(`look_id=${next.look_id}`)).items).toHaveLength(1);
});

test('likes can be repeated, and liked looks are found whatever they were made for', async () => {
  const { list, ask } = await open(demo('ann'));
  const [wardrobeLook] = (await list('look_filter=wardrobe_only')).items;
  const liked = (await list('is_liked=true')).total_count;
  const like = (method: string) => ask(`${method} profiles/me/looks/${wardrobeLook.look_id}/likes`);
  expect([(await like('POST')).status, (await like('POST')).status]).toEqual([200, 200]);
  expect((await list('is_liked=true&look_filter=all')).total_count).toBe(liked + 1);
  expect([(await like('DELETE')).status, (await like('DELETE')).status]).toEqual([204, 204]);
  expect((await list('is_liked=true')).total_count).toBe(liked);
});

test('the wardrobe makes looks of its own, new ones for a new garment and none with one that is gone', async () => {
  const { list, ask, user } = await open(demo('ann'));
  const looks = (await list('look_filter=wardrobe_only')).items;
  expect(looks.flatMap(itemIds).filter(Boolean)).toEqual([]);
  const { body: stat } = await ask('GET v4/profiles/me/looks/style_stat/?look_filter=wardrobe_only');
  expect(Object.values<number>(stat).reduce((a, b) => a + b)).toBe(looks.length);

  const [{ imageId }] = looksOf(user).find(({ kind }) => kind === 'wardrobe_only')!.items;
  const worn = wardrobeOf(user).find(({ image_id }) => image_id === imageId)!;
  worn.isKept = false;
  const without = (await list('look_filter=wardrobe_only')).items;
  expect(without.length).toBeLessThan(looks.length);
  worn.isKept = true;
  expect((await list('look_filter=wardrobe_only')).total_count).toBeGreaterThan(without.length);

  const bob = await open(demo('bob'));
  expect((await bob.list('look_filter=wardrobe_only')).total_count).toBe(0);
  expect((await bob.list('look_filter=wardrobe')).items.every((look) => itemIds(look).includes(undefined))).toBe(true);
});
