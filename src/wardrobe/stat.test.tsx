import { act, renderHook, waitFor } from '@testing-library/react-native';
import { fakeBackend } from 'testing/fakeBackend';
import { setCredentials } from '@/api/credentials';
import { extractStatData, refreshStat, useWardrobeStat } from './stat';

const targets = { 1: 4, 2: 3 };
const none = { itemStatCount: 0, maxItemStatCount: 10, allItemsCount: 0, isEnoughItems: false };

test.each([
  ['no answer yet', undefined, none],
  [
    'six tops, one pair of trousers',
    [{ 1: 6, 2: 1, 3: 2 }, targets],
    { itemStatCount: 5, maxItemStatCount: 7, allItemsCount: 9, isEnoughItems: false },
  ],
  ['enough of both', [{ 1: 6, 2: 3 }, targets], { itemStatCount: 7, isEnoughItems: true }],
  ['no targets', [{ 1: 4, 2: 3 }, undefined], { itemStatCount: 7, maxItemStatCount: 10, isEnoughItems: true }],
  [
    'a target of none',
    [
      { 1: 3, 2: 3 },
      { 1: 0, 2: 3 },
    ],
    { itemStatCount: 3, maxItemStatCount: 3, isEnoughItems: false },
  ],
])('%s', (_, counts, expected) => {
  const [current_counts, target_counts] = counts ?? [];
  expect(extractStatData(counts && { current_counts, target_counts })).toMatchObject(expected);
});

test('the counts end with their user, also those still on their way', async () => {
  const counted = (tops: number) => ({ current_counts: { 1: tops }, target_counts: targets });
  const backend = fakeBackend({ 'GET wardrobe_v2/stat': counted(4) });
  act(() => setCredentials({ userId: 'ann', accessToken: 'a' }));
  const { result } = renderHook(useWardrobeStat);
  await waitFor(() => expect(result.current.allItemsCount).toBe(4));
  await act(async () => {
    const late = refreshStat();
    backend.replies['GET wardrobe_v2/stat'] = 500;
    setCredentials({ userId: 'bob', accessToken: 'b' });
    await late;
  });
  expect(result.current).toMatchObject(none);
});

test('who has a closet isn’t told to begin one because a count failed: it is tried again', async () => {
  jest.useFakeTimers();
  const backend = fakeBackend({ 'GET wardrobe_v2/stat': 500 });
  act(() => setCredentials({ userId: 'carl', accessToken: 'c' }));
  const { result } = renderHook(useWardrobeStat);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.allItemsCount).toBe(0);
  backend.replies['GET wardrobe_v2/stat'] = { current_counts: { 1: 5 }, target_counts: targets };
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.allItemsCount).toBe(5);
  jest.useRealTimers();
});
