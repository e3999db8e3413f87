import { act, renderHook } from '@testing-library/react-native';
import { makeShot } from 'testing/records';
import type { Shot } from '@/api/records';
import { forgetInMemory } from '@/state/sharedState';
import { removeShot, setShots, useShotsContext, useSyncedShots } from './shots';

const [shirt, jeans, coat] = [1, 2, 3].map((image_id) => makeShot({ image_id }));
const named = (shot: Shot, item_title: string) => ({
  ...shot,
  item: { ...shot.item, additional_info: { item_title } },
});
const titles = (shots: Shot[]) => shots.map(({ item }) => item.additional_info.item_title);

beforeEach(() => act(forgetInMemory));

test('a new copy takes the place of the old one, new garments follow', () => {
  const { result } = renderHook(useShotsContext);
  act(() => setShots([shirt, jeans]));
  act(() => setShots([coat, named(shirt, 'Mine')]));
  expect(result.current.shots.map(({ image_id }) => image_id)).toEqual([1, 2, 3]);
  expect(titles(result.current.shots)[0]).toBe('Mine');
  act(() => setShots([]));
  expect(result.current.shots).toEqual([]);
});

test('a list that grows keeps what was edited and deleted since', () => {
  const { result, rerender } = renderHook((fetched: Shot[]) => useSyncedShots(fetched), {
    initialProps: [shirt, jeans],
  });
  expect(result.current).toEqual([shirt, jeans]);
  act(() => {
    setShots([named(shirt, 'Mine')]);
    removeShot(jeans);
  });
  rerender([shirt, jeans, coat]);
  expect(titles(result.current)).toEqual(['Mine', 'White T-shirt']);
  act(forgetInMemory);
  expect(result.current).toEqual([]);
});
