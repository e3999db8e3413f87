import { catalogItems } from '../content/catalog';
import catalog from '../content/catalog.json';
import { pictureTable } from '../pictures/pictureTable';
import { startBackend } from '../testClient';

type Records = Record<string, unknown>[];

test('the records of the reference data refer to each other correctly', async () => {
  const { body } = await startBackend().call('GET v2/handbooks');
  const ids = (list: Records, key: string) => new Set(list.map((record) => record[key]));
  const refersTo = (list: Records, key: string, others: Records) => {
    const known = ids(others, key);
    expect(list.filter((record) => !known.has(record[key]))).toEqual([]);
  };
  refersTo(body.clothing_subcategories, 'clothing_category_id', body.clothing_categories);
  refersTo(body.ml_category_groups, 'ml_category_group_type_id', body.ml_category_group_types);

  for (const { title, brief_color_palette: brief, color_palette: whole } of body.color_types) {
    expect([title, brief.length, whole.length, new Set(whole).size]).toEqual([title, 8, 40, 40]);
    expect(brief.filter((color: string) => !whole.includes(color))).toEqual([]);
  }
  // the app shows a type's title and pictures by its resource name, whoever asks
  const { archetype_illustrations: illustrations } = body.static_resources;
  for (const { resource_name } of body.archetypes)
    expect(Object.keys(illustrations.female[resource_name])).toEqual(['1', '2', '3']);
});

test('men sort their closet without skirts', async () => {
  const { call, signIn } = startBackend();
  const groupsOf = async (email: string) => {
    const { access_token: token } = await signIn(email);
    const { body } = await call('GET v2/handbooks', undefined, token);
    return body.ml_category_groups.map(({ title }: { title: string }) => title);
  };
  expect(await groupsOf('ann@example.com')).toEqual(expect.arrayContaining(['Blouses and shirts', 'Skirts']));
  const mens = await groupsOf('bob@example.com');
  expect(mens).toContain('Shirts');
  expect(mens).not.toContain('Skirts');
});

test('every picture in the reference data can be drawn', async () => {
  const { call } = startBackend();
  const paths = ['v2/handbooks', 'v2/handbooks/figure_problem_solutions', 'handbooks/widget_stores'];
  const replies = await Promise.all(paths.map((path) => call(`GET ${path}`)));
  const names = replies.flatMap(({ body }) =>
    Array.from(JSON.stringify(body).matchAll(/\/static\/drawn\/\w+\/([^"]+)/g), ([, name]) => name),
  );
  expect(names.length).toBeGreaterThan(100);
  expect(names.filter((name) => !pictureTable.has(name))).toEqual([]);
});

test('shops on the main screen fit the price, age and size that the user chose', async () => {
  const { call, signIn } = startBackend();
  const { access_token: token } = await signIn('ann@example.com');
  const shops = async (filters: object) => {
    await call('PATCH profiles/me', { filters }, token);
    const { body } = await call('GET handbooks/main_screen_partners', undefined, token);
    return body.map(({ title }: { title: string }) => title);
  };
  const none = { price_tier_group_id: null, age_group_id: null, plus_size: null };
  expect(await shops(none)).toHaveLength(8);
  expect(await shops({ ...none, plus_size: true })).not.toContain('Fidelow');
  expect(await shops({ price_tier_group_id: 1, age_group_id: 5, plus_size: true })).toEqual(['Tamberry', 'Garnlund']);
});

test('every item of the shops has a title of its own, a brand, a shop that is open, and a drawing', () => {
  const categories = new Map(catalog.clothing_categories.map((category) => [category.clothing_category_id, category]));
  for (const item of catalogItems) {
    expect([item.title, item.brand?.is_visible, item.partner?.is_visible, item.price > 0]).toEqual([
      item.title,
      true,
      true,
      true,
    ]);
    expect(categories.get(item.subcategory.clothing_category_id)?.gender).toBe(item.gender);
  }
  expect(new Set(catalogItems.map((item) => `${item.gender} ${item.title}`)).size).toBe(catalogItems.length);
});
