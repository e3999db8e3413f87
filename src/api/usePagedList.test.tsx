import { act, renderHook } from '@testing-library/react-native';
import { forgetInMemory } from '@/state/sharedState';
import { type LoadPage, type Page, usePagedList } from './usePagedList';

function source() {
  const asked: { offset: number; answer: (page: Page<number>) => Promise<void> }[] = [];
  const load: LoadPage<number> = (offset) =>
    new Promise((done) => asked.push({ offset, answer: (page) => act(async () => done(page)) }));
  return { asked, load };
}

test('pages follow each other, one at a time, until the list is complete', async () => {
  const { asked, load } = source();
  const { result } = renderHook(() => usePagedList(load));
  await asked[0].answer({ items: [1, 2], totalCount: 3 });
  act(() => {
    result.current.loadMore();
    result.current.loadMore();
  });
  expect(asked.map(({ offset }) => offset)).toEqual([0, 2]);
  await asked[1].answer({ items: [3], totalCount: 3 });
  act(() => result.current.loadMore());
  expect(asked).toHaveLength(2);
  expect(result.current).toMatchObject({ items: [1, 2, 3], isComplete: true });
});

test('a reload supersedes the page under way, and a failure keeps the items', async () => {
  const { asked, load } = source();
  const { result } = renderHook(() => usePagedList(load));
  await asked[0].answer({ items: [1, 2], totalCount: 9 });
  act(() => result.current.loadMore());
  await act(async () => void result.current.reload());
  await asked[1].answer({ items: [3], totalCount: 9 });
  expect(result.current).toMatchObject({ items: [1, 2], isReloading: true });
  await asked[2].answer({ items: [7], totalCount: 9 });
  act(() => result.current.loadMore());
  await asked[3].answer(null);
  expect(result.current).toMatchObject({ items: [7], state: 'failed' });
  act(() => result.current.loadMore());
  expect(asked[4].offset).toBe(1);
});

test('when all are there and a reload fails, another attempt is one more reload', async () => {
  const { asked, load } = source();
  const { result } = renderHook(() => usePagedList(load));
  await asked[0].answer({ items: [1, 2], totalCount: 2 });
  await act(async () => void result.current.reload());
  await asked[1].answer(null);
  act(() => result.current.loadMore());
  await asked[2].answer({ items: [7], totalCount: 1 });
  expect(result.current).toMatchObject({ items: [7], state: 'ready' });
});

test('neither another question nor another user sees the items and answers of the one before', async () => {
  const [one, other] = [source(), source()];
  const { result, rerender } = renderHook((load: LoadPage<number>) => usePagedList(load), { initialProps: one.load });
  rerender(other.load);
  await one.asked[0].answer({ items: [1] });
  expect(result.current.items).toEqual([]);
  await other.asked[0].answer({ items: [2] });
  expect(result.current.items).toEqual([2]);
  act(forgetInMemory);
  expect(result.current).toMatchObject({ items: [], state: 'loading' });
  await other.asked[1].answer({ items: [3] });
  expect(result.current.items).toEqual([3]);
});
