import { catalogItem, catalogItems, colorValue } from '../../content/catalog';
import { isInSeason } from '../../content/seasons';
import { scoreOf } from '../../items/score';
import { startBackend } from '../../testClient';

async function begin(email = 'ann@example.com') {
  const { call, signIn } = startBackend();
  const { access_token, user } = await signIn(email);
  const ask = async (request: string, body?: unknown) => call(request, body, access_token);
  const list = async (query: string) => (await ask(`GET v2/clothing_items?limit=2000&${query}`)).body;
  const items = async (query: string) =>
    (await list(query)).items.map(
      ({ clothing_item_id }: { clothing_item_id: number }) => catalogItem(clothing_item_id)!,
    );
  return { ask, list, items, profile: user };
}

type Item = (typeof catalogItems)[number];
const trench = catalogItems.find(({ cut }) => cut === 'coat/trench')!;

test.each<[string, (item: Item) => boolean]>([
  ['gender=MALE&is_sale=true', (item) => item.gender === 'MALE' && item.oldPrice !== undefined],
  ['clothing_subcategory_ids[]=7&clothing_subcategory_ids[]=8', (item) => /skirt|dress/.test(item.cut)],
  [
    'clothing_category_id=12&price_tiers[]=0',
    ({ role, gender, priceTier }) => role === 'shoes' && gender === 'MALE' && !priceTier,
  ],
  ['partner_ids=1,2&brand_ids[]=1', (item) => item.partner.partner_id < 3 && item.brand.brand_id === 1],
  ['search_text=%20black%20Skirts', (item) => /black/i.test(item.title) && item.cut.startsWith('skirt')],
  ['app_screen=cosmeticsByColortype', ({ subcategory }) => subcategory.clothing_category_id === 9],
  ['age=21&is_new=true', (item) => item.partner.serves.age_group_ids.includes(1) && item.isNew],
  ['cutout_from_at=38', (item) => scoreOf(item, { color_type_id: null, archetype_id: 38 }).details.shape === true],
  ['figure_problem_solution_id=1', (item) => ['dress/wrap', 'coat/wrap'].includes(item.cut)],
  [
    `similar_item_id=${trench.id}`,
    (item) => item.cut.startsWith('coat') && item !== trench && item.gender === 'FEMALE',
  ],
])('every item by "%s" is such a one', async (query, fits) => {
  const { items } = await begin();
  const found: Item[] = await items(query);
  expect(found.length).toBeGreaterThan(0);
  expect(found.length).toBe(catalogItems.filter(fits).length);
  expect(found.filter((item) => !fits(item))).toEqual([]);
});

test('a search understands the words that the user reads on the items', async () => {
  const { call, signIn } = startBackend();
  const { access_token } = await signIn('ann@example.com');
  const search = async (locale: string) => {
    const headers = { 'X-Pell-Device-Locale': locale };
    return (await call('GET v2/clothing_items?search_text=mantel', undefined, access_token, headers)).body.total_count;
  };
  expect(await search('de_DE')).toBeGreaterThan(0);
  expect(await search('en_US')).toBe(0);
});

test('the style formula follows its switches', async () => {
  const { ask, items, profile } = await begin();
  await ask('PATCH profiles/me', { sf_shape: false, sf_print: false, sf_fabric: false });
  const found: Item[] = await items('use_style_formula=true');
  expect(found.length).toBeGreaterThan(100);
  expect(found.every((item) => scoreOf(item, profile).details.color)).toBe(true);
});

test('without the style formula the shop begins with what is new for the season, the same for everybody', async () => {
  const { world, call } = startBackend();
  world.clock.advance(Date.parse('2027-01-15T09:00:00Z') - world.clock.now());
  const first = async (name: string, useFormula: boolean): Promise<Item[]> => {
    const { access_token } = (await call('POST /__test/login', { email: `${name}@example.com` })).body;
    const query = `gender=FEMALE&limit=20&use_style_formula=${useFormula}`;
    const { items } = (await call(`GET v2/clothing_items?${query}`, undefined, access_token)).body;
    return items.map((item: { clothing_item_id: number }) => catalogItem(item.clothing_item_id));
  };
  const [ann, bob, annsOwn] = [await first('ann', false), await first('bob', false), await first('ann', true)];
  expect(ann).toEqual(bob);
  expect(ann.filter((item) => !item.isNew || !isInSeason(item, 'winter'))).toEqual([]);
  expect(annsOwn.filter((item) => ann.includes(item)).length).toBeLessThan(10);
  expect(annsOwn.filter((item) => !isInSeason(item, 'winter'))).toEqual([]);
});

test('a color shows its nearest first', async () => {
  const { items } = await begin();
  const [first, ...others]: Item[] = await items(
    'color_filter=monochrome&color_target=C4002F&catalog_item_group_size=4',
  );
  expect(colorValue(first.color)).toBe('C4002F');
  expect(others.map(({ color }) => color)).not.toContain('navy');
});

test('what the user never wears is in no list but that of likes', async () => {
  const { ask, list } = await begin();
  const [skirt, boots] = ['skirt/mini', 'boots/chelsea'].map(
    (cut) => catalogItems.find((item) => item.cut === cut)!.id,
  );
  const like = await ask(`POST clothing_items/${skirt}/likes?`);
  expect([like.status, like.body]).toEqual([200, { liked: true }]);
  await ask('POST clothing_items/likes/bulk', { item_ids: [String(boots), String(skirt)] });
  await ask('PATCH profiles/me', { filters: { excluded_subcategory_ids: [7], price_tier_group_id: 1 } });

  const idsOf = ({ items }: { items: { clothing_item_id: number }[] }) => items.map((item) => item.clothing_item_id);
  expect(idsOf(await list('is_liked=true'))).toEqual([boots, skirt]);
  expect((await list('clothing_subcategory_ids=7')).total_count).toBe(0);
  expect((await list('price_tiers=3')).total_count).toBe(0);
  expect((await ask(`DELETE clothing_items/${skirt}/likes`)).status).toBe(204);
  expect((await ask(`GET v2/clothing_items/${skirt}`)).body).toMatchObject({
    is_liked: false,
    compatibility: { score_compatibility_v2: { match: expect.any(Boolean) } },
    compatible_wardrobe_items: expect.any(Number),
  });
});

test('pages follow each other without a gap, and the last is empty', async () => {
  const { ask } = await begin('bob@example.com');
  const seen = new Set<number>();
  let offset = 0;
  for (let count = 1; count; offset += 20) {
    const { body } = await ask(`GET v2/clothing_items?gender=MALE&limit=20&offset=${offset}`);
    count = body.items.length;
    for (const { clothing_item_id } of body.items) seen.add(clothing_item_id);
  }
  expect(seen.size).toBe(catalogItems.filter(({ gender }) => gender === 'MALE').length);
});

test('promo codes come for all shops or for one', async () => {
  const { ask } = await begin();
  expect((await ask('GET partners/coupons')).body.items).toHaveLength(5);
  expect((await ask('GET partners/coupons?partner_id=1')).body.items).toHaveLength(2);
  expect((await ask('GET partners/coupons/stats')).body).toEqual({ 1: 2, 2: 1, 5: 1, 99: 1 });
});
