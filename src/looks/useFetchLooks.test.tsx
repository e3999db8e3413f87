import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { renderApp } from 'testing/renderApp';
import { LooksFilters } from '@/state/enums';
import { clearStorage } from '@/state/keyValue';
import { dislikedLooks, liked } from './favorites';
import { keptLooks } from './parts/keptLooks';
import { makeLook } from './testData';
import { type LooksOptions, useFetchLooks } from './useFetchLooks';

type Page = { items: object[]; total_count: number };
const making = { state: 'PROCESSING' } as const;
const failed = { state: 'FAILED' } as const;
const path = 'GET v3/profiles/me/looks';
const page = (...items: object[]): Page => ({ items, total_count: items.length });
const done = (...ids: number[]) => page(...ids.map((look_id) => makeLook({ look_id })));

let list: ReturnType<typeof useFetchLooks>;
function List(options: LooksOptions) {
  const now = useFetchLooks(options);
  useEffect(() => {
    list = now;
  });
  return null;
}
const shown = () => [list.looks.data.map(({ look_id }) => look_id), list.state];
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(options: LooksOptions, replies: object, account = {}) {
  const app = await renderApp(<List {...options} />, { replies: { ...replies }, account });
  await pass(0);
  const asked = () => app.backend.sent.filter(({ request }) => request === path).length;
  return { ...app, asked };
}

beforeEach(async () => {
  await clearStorage();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('finished outfits show at once, and the others as they are finished', async () => {
  const first = page(makeLook(), makeLook({ look_id: 2, generate_context: making }), null as never, {}, { look_id: 3 });
  const { backend, asked } = await open({}, { [path]: first });
  expect(shown()).toEqual([[1], 'loading']);
  backend.replies[path] = done(1, 2);
  await pass(2500);
  expect(shown()).toEqual([[1, 2], 'ready']);
  await pass(10_000);
  expect(asked()).toBe(2);
});

test('while outfits are made, the pages that the user has loaded stay, and a line that breaks ends nothing', async () => {
  const first = { items: [makeLook(), makeLook({ look_id: 9, generate_context: making })], total_count: 30 };
  const { backend } = await open({}, { [path]: first });
  backend.replies[path] = { ...done(2, 3), total_count: 30 };
  await act(async () => void list.fetchAdditionalLooks());
  backend.replies[path] = 500;
  await pass(30_000);
  expect(shown()).toEqual([[1, 2, 3], 'loading']);
  backend.replies[path] = { ...done(9, 1), total_count: 30 };
  await pass(30_000);
  expect(shown()).toEqual([[9, 1, 2, 3], 'ready']);
});

test.each([
  [{ look_filter: LooksFilters.ALL }, 0],
  [{ look_filter: LooksFilters.GET_INSPIRED }, 1],
  [{ look_filter: LooksFilters.WARDROBE_CATALOG_V2 }, 1],
  [{ is_liked: true }, 1],
])('who has no types yet sees, of %o, %i', async (options, count) => {
  await open(options, { [path]: done(1) }, { color_type_id: null, archetype_id: null });
  expect(list.looks.data).toHaveLength(count);
});

test.each([
  ['that fail', page(makeLook({ generate_context: failed })), 0, 'ready'],
  ['that never end', page(makeLook({ generate_context: making })), 130_000, 'ready'],
  ['that could not be asked for', 500, 0, 'failed'],
])('outfits %s end the wait', async (_, reply, ms, state) => {
  await open({}, { [path]: reply });
  await pass(ms);
  expect(shown()).toEqual([[], state]);
});

test('lists of one filter share what the phone keeps, lists of a part of it do not', async () => {
  await open({ look_filter: LooksFilters.ALL }, { [path]: done(1) });
  await open({ look_filter: LooksFilters.WARDROBE, withStorage: true }, { [path]: done(2) });
  await open({ look_filter: LooksFilters.ALL, look_style_ids: [5] }, { [path]: done(3) });
  expect(Object.keys(keptLooks.get() ?? {})).toEqual(['all', 'wardrobe']);
  await open({ look_filter: LooksFilters.ALL, withStorage: true }, { [path]: null });
  expect(shown()).toEqual([[1], 'ready']); // no loading state: the new outfits may be the same
});

test('a late answer to the question before changes nothing', async () => {
  const app = await open({ look_filter: LooksFilters.ALL }, { [path]: null });
  app.backend.replies[path] = done(2);
  await act(async () => void list.fetchLooks());
  expect(shown()).toEqual([[2], 'ready']);
  await pass(30_000); // the first request times out
  expect(shown()).toEqual([[2], 'ready']);
});

test('a list of disliked outfits asks for fresh ones and for the next page, but not in a circle', async () => {
  const { asked } = await open({}, { [path]: { ...done(1, 2), total_count: 20 } });
  await act(() => dislikedLooks.change(() => [1, 2]));
  await pass(60_000);
  expect(shown()).toEqual([[], 'ready']);
  expect(asked()).toBeLessThan(5);
});

test('the next page leaves out no outfit when the user has taken some out of the first', async () => {
  const ids = Array.from({ length: 10 }, (_, n) => n + 1);
  const { backend } = await open({ is_liked: true }, { [path]: { ...done(...ids), total_count: 20 } });
  await act(() => liked.set({ clothes: new Set(), looks: new Set(ids.slice(2)) }));
  await act(() => dislikedLooks.change(() => [3]));
  expect(list.looks.data).toHaveLength(7);
  await act(async () => void list.fetchAdditionalLooks());
  expect(backend.paramsOf(path).at(-1)).toMatchObject({ offset: '7' });
});
