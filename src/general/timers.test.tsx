import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useCheckIfRecentlyWentFromBackground } from './activity';
import { afterwards, useDelayed, useInterval, useTimer } from './timers';

beforeEach(() => jest.useFakeTimers());

test.each([
  ['once', useTimer, 1],
  ['again and again', useInterval, 3],
])('a timer calls %s, with what was drawn last', (_, useAny, calls) => {
  const heard = jest.fn();
  const view = renderHook(({ draw }: { draw: number }) => useAny(() => heard(draw), 1000), {
    initialProps: { draw: 1 },
  });
  jest.advanceTimersByTime(900);
  view.rerender({ draw: 2 });
  jest.advanceTimersByTime(2100);
  expect(heard.mock.calls).toEqual(Array(calls).fill([2]));
  view.unmount();
  jest.advanceTimersByTime(5000);
  expect(heard).toHaveBeenCalledTimes(calls);
});

test('a timer without a time waits for one, and begins anew with another', () => {
  const heard = jest.fn();
  const view = renderHook(({ ms }: { ms: number | null }) => useTimer(heard, ms), {
    initialProps: { ms: null as number | null },
  });
  jest.advanceTimersByTime(5000);
  view.rerender({ ms: 1000 });
  jest.advanceTimersByTime(900);
  view.rerender({ ms: 2000 });
  jest.advanceTimersByTime(1999);
  expect(heard).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a delayed call starts over each time and ends with its screen; one for afterwards does not', () => {
  const [reload, save] = [jest.fn(), jest.fn()];
  const { result, unmount } = renderHook(() => useDelayed(reload, 5000));
  result.current();
  jest.advanceTimersByTime(4000);
  result.current();
  jest.advanceTimersByTime(4000);
  expect(reload).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(reload).toHaveBeenCalledTimes(1);

  result.current();
  afterwards(save, 5000);
  unmount();
  jest.advanceTimersByTime(5000);
  expect([reload, save].map((heard) => heard.mock.calls.length)).toEqual([1, 1]);
});

test('a return to the app counts as recent for three seconds', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(useCheckIfRecentlyWentFromBackground);
  const change = listen.mock.calls[0][1];
  const after = (ms: number, state?: 'active' | 'background') => {
    act(() => {
      jest.advanceTimersByTime(ms);
      if (state) change(state);
    });
    return result.current.isRecentlyWentFromBackground;
  };
  expect([after(0), after(0, 'active'), after(2999), after(1)]).toEqual([false, true, true, false]);
  // away again in time: still recent until three seconds after the next return
  expect([after(0, 'active'), after(1000, 'background'), after(9000), after(0, 'active'), after(3000)]).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
  // a second "active" doesn't prolong the first
  expect([after(0, 'active'), after(2000, 'active'), after(1000)]).toEqual([true, true, false]);
});
