import { act, renderHook } from '@testing-library/react-native';
import type { Animated } from 'react-native';
import { type Run, useFill } from './useFill';

// Jest has no native side that would run the animation
jest.mock('@/ui/motion/nativeDriver', () => ({ useNativeDriver: false }));
jest.useFakeTimers();

function startBar(initialProps: Run) {
  const onFull = jest.fn();
  const { result, rerender } = renderHook((run: Run) => useFill({ ...run, setFinishedAnimation: onFull }), {
    initialProps,
  });
  const percent = () =>
    Math.round((result.current as Animated.Value & { __getValue: () => number }).__getValue() * 100);
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  return { percent, pass, rerender, onFull };
}

test('it runs on to each new goal from where it stands, and is full once', () => {
  const bar = startBar({ progress: 0 });
  expect(bar.percent()).toBe(0);
  bar.rerender({ progress: 50, duration: 10_000 });
  bar.pass(5000);
  expect(bar.percent()).toBeCloseTo(25, -1);
  bar.rerender({ progress: 100, duration: 3000 });
  expect(bar.percent()).toBeCloseTo(25, -1);
  bar.pass(2900);
  expect(bar.onFull).not.toHaveBeenCalled();
  bar.pass(200);
  expect(bar.percent()).toBe(100);
  expect(bar.onFull).toHaveBeenCalledTimes(1);
});

test('it stands still while paused, and takes the whole time for the rest', () => {
  const run = { progress: 100, duration: 2000 };
  const bar = startBar({ progress: 0 });
  bar.rerender(run);
  bar.pass(1000);
  bar.rerender({ ...run, animationPaused: true });
  bar.pass(5000);
  expect(bar.percent()).toBeCloseTo(50, -1);
  bar.rerender(run);
  bar.pass(1900);
  expect(bar.onFull).not.toHaveBeenCalled();
  bar.pass(200);
  expect(bar.onFull).toHaveBeenCalledTimes(1);
});

test.each<[string, Run, number]>([
  ['half a second where no time is given', { progress: 100, duration: 0 }, 500],
  ['a second in its second part', { progress: 100, duration: 9000, secondPartStartsAt: 80 }, 1000],
  ['the given time in its first part', { progress: 80, duration: 9000, secondPartStartsAt: 80 }, 9000],
  ['no further than full', { progress: 150, duration: 700 }, 700],
])('it takes %s', (_, run, ms) => {
  const goal = Math.min(run.progress, 100);
  const bar = startBar({ progress: 0 });
  bar.rerender(run);
  bar.pass(ms - 100);
  expect(bar.percent()).toBeLessThan(goal);
  bar.pass(200);
  expect(bar.percent()).toBe(goal);
});
