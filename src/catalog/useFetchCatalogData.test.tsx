import { act } from '@testing-library/react-native';
import { Refusal } from 'testing/fakeBackend';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import type { CatalogFilters } from '@/api/catalogAPI';
import { setCredentials } from '@/api/credentials';
import { strings } from '@/i18n/strings';
import { liked } from '@/looks/favorites';
import { CatalogType } from '@/state/enums';
import { setAllFilters } from './filterState';
import { useFetchCatalogData } from './useFetchCatalogData';

const request = 'GET v2/clothing_items';
const page = (...ids: number[]) => ({ items: ids.map((clothing_item_id) => makeClothingItem({ clothing_item_id })) });

async function show(account?: Partial<Account>, filters: CatalogFilters = { is_sale: true }) {
  let list = {} as ReturnType<typeof useFetchCatalogData>;
  function Probe() {
    list = useFetchCatalogData(CatalogType.basic, filters);
    return null;
  }
  const app = await renderApp(<Probe />, { account, replies: { [request]: page(1, 2, 3) } });
  return { app, ids: () => list.items.map((item) => item.clothing_item_id), list: () => list };
}

test('later pages are as long as the first one was', async () => {
  const { app, ids, list } = await show();
  app.backend.replies[request] = page(4);
  await act(async () => list().loadMore());
  expect(ids()).toEqual([1, 2, 3, 4]);
  expect(app.backend.paramsOf(request).map(({ offset, limit }) => [offset, limit])).toEqual([
    ['0', '20'],
    ['3', '3'],
  ]);
});

test('favorites taken back meanwhile make the next page skip none', async () => {
  const { app, list } = await show({}, { is_liked: true });
  liked.set((now) => ({ ...now, clothes: new Set([1, 3]) }));
  await act(async () => list().loadMore());
  expect(app.backend.paramsOf(request).at(-1)).toMatchObject({ offset: '2', limit: '3' });
});

test('another choice of the user starts the list anew, and a late page of the one before is dropped', async () => {
  const { app, ids, list } = await show();
  app.backend.replies[request] = null;
  await act(async () => list().loadMore());
  app.backend.replies[request] = page(8);
  await act(async () => setAllFilters({ brand_ids: [5] }));
  expect(ids()).toEqual([8]);
  expect(app.backend.paramsOf(request).at(-1)).toMatchObject({ is_sale: 'true', 'brand_ids[]': '5', offset: '0' });
});

test('the list follows the gender of the account', async () => {
  const { app } = await show({ gender: 'MALE' });
  expect(app.backend.paramsOf(request)).toEqual([expect.objectContaining({ gender: 'MALE' })]);
  app.backend.replies[request] = page(8);
  const account = { ...app.store.getState().queryEntities.account!, gender: 'FEMALE' as const };
  await act(async () => app.store.dispatch({ type: 'restored', state: { queryEntities: { account } } }));
  expect(app.backend.paramsOf(request).at(-1)).toMatchObject({ gender: 'FEMALE' });
});

test('a page that fails says so and leaves those that came; another attempt goes on', async () => {
  const { app, ids, list } = await show();
  app.backend.replies[request] = new Refusal(500, {});
  await act(async () => list().loadMore());
  expect([ids(), list().state, list().error]).toEqual([[1, 2, 3], 'failed', strings.somethingWentWrong]);
  app.backend.replies[request] = page(4);
  await act(async () => list().loadMore());
  expect(ids()).toEqual([1, 2, 3, 4]);
});

test('after a reload that failed the list goes on where it was', async () => {
  const { app, ids, list } = await show();
  app.backend.replies[request] = new Refusal(500, {});
  await act(async () => void list().reload());
  app.backend.replies[request] = page(4);
  await act(async () => list().loadMore());
  expect(ids()).toEqual([1, 2, 3, 4]);
  expect(app.backend.paramsOf(request).at(-1)).toMatchObject({ offset: '3', limit: '3' });
});

test('a list that is open at a sign-out asks for nothing more and reports no error', async () => {
  const { app, list } = await show();
  app.backend.replies[request] = 401;
  await act(async () => setCredentials({}));
  expect([app.backend.paramsOf(request).length, list().error]).toEqual([1, undefined]);
});
