import { act, renderHook } from '@testing-library/react-native';
import { forgetInMemory } from '@/state/sharedState';
import { fakeBackend } from 'testing/fakeBackend';
import { dropRepliesOfAccount } from './latest';
import { isEndOfList, type ItemsPage, useInfiniteQuery } from './useInfiniteQuery';
import { useGetQuery } from './useGetQuery';

const settle = () => act(async () => {});
const page = (offset: number, items: number[]) => ({ items, total_count: 3, offset, limit: 2 });

describe('useInfiniteQuery', () => {
  const urls = (id?: number) => (n: number) => `items/${n}?for=${id}`;
  const open = (id?: number) => renderHook(() => useInfiniteQuery<ItemsPage<number>>(urls(id), isEndOfList)).result;

  test('asks page by page, the same one again after a failure, until the end', async () => {
    const { sent, replies } = fakeBackend({ 'GET items/0': page(0, [1, 2]), 'GET items/1': 500 });
    const list = open(7);
    expect(sent).toEqual([]);
    await act(list.current.refreshAsync);
    await act(async () => void (await Promise.all([list.current.loadMore(), list.current.loadMore()])));
    expect(list.current).toMatchObject({ state: 'failed', page: 0, isFetching: false });
    replies['GET items/1'] = page(2, [3]);
    await act(list.current.loadMore);
    await act(list.current.loadMore);
    expect(list.current.data.flatMap(({ items }) => items)).toEqual([1, 2, 3]);
    expect(sent.map(({ request }) => request)).toEqual(['GET items/0', 'GET items/1', 'GET items/1']);
  });

  test('a refresh supersedes the page under way', async () => {
    const { replies } = fakeBackend({ 'GET items/0': page(0, [1, 2]), 'GET items/1': null });
    const list = open(7);
    await act(list.current.refreshAsync);
    act(() => void list.current.loadMore());
    replies['GET items/0'] = page(0, [9]);
    await act(list.current.refreshAsync);
    expect(list.current.data).toEqual([page(0, [9])]);
  });

  test('an address that lacks a value asks for nothing', async () => {
    const { sent } = fakeBackend();
    await act(open(undefined).current.refreshAsync);
    expect(sent).toEqual([]);
  });
});

test('useGetQuery shows the last answer at once, to the same user only', async () => {
  const { replies, sent } = fakeBackend({ 'GET stat': { count: 1 } });
  const open = () => renderHook(() => useGetQuery<{ count: number }>('stat')).result;
  const first = open();
  await settle();
  replies['GET stat'] = 500;
  const second = open();
  expect(second.current).toMatchObject({ data: { count: 1 }, isFetching: true });
  await settle();
  expect(second.current).toMatchObject({ data: { count: 1 }, isFetching: false, error: { response: { status: 500 } } });

  replies['GET stat'] = { count: 2 };
  const answers = act(() => Promise.all([first.current.refresh(), first.current.refresh()]));
  expect(await answers).toEqual([{ count: 2 }, { count: 2 }]);

  replies['GET stat'] = null;
  act(() => {
    dropRepliesOfAccount();
    forgetInMemory();
  });
  expect([first.current.data, second.current.data, open().current.data]).toEqual([undefined, undefined, undefined]);
  expect(sent).toHaveLength(7);
});
