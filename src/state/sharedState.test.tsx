import { act, renderHook } from '@testing-library/react-native';
import { forgetInMemory, sharedState, useShared, whenUserChanges } from './sharedState';

test('readers are redrawn only when their part changes', () => {
  const counts = sharedState({ tops: 1, shoes: 1 });
  let draws = 0;
  const { result } = renderHook(() => {
    draws++;
    return useShared(counts, ({ tops }) => tops);
  });
  act(() => counts.set((now) => ({ ...now, shoes: 2 })));
  expect(draws).toBe(1);
  act(() => counts.set((now) => ({ ...now, tops: 3 })));
  expect(result.current).toBe(3);
});

test('nothing of a user is left for the next one, but what is the phone’s own stays', () => {
  const garments = sharedState<string[]>([]);
  const tab = sharedState('main', { outlastsUser: true });
  const stopTimer = jest.fn();
  const end = whenUserChanges(stopTimer);
  const { result } = renderHook(() => useShared(garments));
  act(() => {
    garments.set(['coat']);
    tab.set('catalog');
  });
  act(() => forgetInMemory());
  expect(result.current).toEqual([]);
  expect(tab.get()).toBe('catalog');
  end();
  forgetInMemory();
  expect(stopTimer).toHaveBeenCalledTimes(1);
});
