import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { navigateByName, navigationRef } from '@/navigation/navigate';
import type { CatalogTile } from './screens';
import { useCatalogData } from './useCatalogData';

type Tiles = ReturnType<typeof useCatalogData>;

async function tilesOf(account?: Partial<Account>, ...question: Parameters<typeof useCatalogData>) {
  let tiles = {} as Tiles;
  function Probe() {
    tiles = useCatalogData(...question);
    return null;
  }
  await renderApp(<Probe />, { account });
  return tiles;
}

const titles = (tiles: CatalogTile[]) => tiles.map(({ title }) => title);

async function press(tiles: CatalogTile[], title: string) {
  await act(async () => tiles.find((tile) => tile.title === title)!.onPress());
  const { name, params } = navigationRef.getCurrentRoute()!;
  return { name, params: params as { data: CatalogTile[] } };
}

test.each([
  ['FEMALE', ['All', 'New Arrivals', 'Clothing', 'Shoes', 'Bags', 'Accessories', 'Makeup', 'Sale']],
  ['MALE', ['All', 'New Arrivals', 'Clothing', 'Shoes', 'Bags', 'Accessories', 'Sale']],
] as const)('%s users browse their own categories', async (gender, expected) => {
  expect(titles((await tilesOf({ gender })).categories)).toEqual(expected);
});

test('a category with one subcategory opens at once, others show theirs, after the category as a whole', async () => {
  const { categories } = await tilesOf();
  expect(await press(categories, 'Bags')).toMatchObject({
    name: 'newCatalogFlatList',
    params: { title: 'Bags', filtersForExactCatalogType: { clothing_category_id: 3 }, catalogType: 'basic' },
  });
  const shoes = await press(categories, 'Shoes');
  expect([shoes.name, titles(shoes.params.data)]).toEqual([
    'subcatCategories',
    ['All shoes', 'Sneakers', 'Heels', 'Boots', 'Loafers and flats'],
  ]);
});

test('make-up has no entry for all of it, and lists of its own kind', async () => {
  const { params } = await press((await tilesOf()).categories, 'Makeup');
  expect(params).toMatchObject({ catalogType: 'cosmeticsByColortype' });
  expect(titles(params.data)).toEqual(['Eyes', 'Skincare', 'Face', 'Lips', 'Brushes and more']);
});

test('every list below Sale is on sale', async () => {
  const sale = await press((await tilesOf()).categories, 'Sale');
  expect(titles(sale.params.data).at(-1)).toBe('Activewear');
  const shoes = await press(sale.params.data, 'Shoes');
  expect(shoes.params).toMatchObject({ heading: 'Sale' });
  expect(await press(shoes.params.data, 'Boots')).toMatchObject({
    params: { filtersForExactCatalogType: { is_sale: true, clothing_subcategory_ids: [33] } },
  });
});

test('an outfit’s item is replaced by one of the given subcategories, also by one of all of them', async () => {
  const { subcategories } = await tilesOf({}, 'lookItemReplace', { clothing_subcategory_ids: [31, 33] });
  expect(titles(subcategories)).toEqual(['All shoes', 'Sneakers', 'Boots']);
  const { params } = await press(subcategories, 'All shoes');
  expect(params).toMatchObject({ filtersForExactCatalogType: { clothing_subcategory_ids: [31, 33] } });
});

test('a list opens over all that is open, also over an older list', async () => {
  const { subcategories } = await tilesOf({}, 'lookItemReplace', { clothing_subcategory_ids: [31, 33] });
  await press(subcategories, 'All shoes');
  await act(async () => navigateByName('contacts'));
  await press(subcategories, 'All shoes');
  const open = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(open?.slice(1)).toEqual(['newCatalogFlatList', 'contacts', 'newCatalogFlatList']);
});
