import { act, renderHook } from '@testing-library/react-native';
import { useSlide } from './useSlide';

jest.mock('./nativeDriver', () => ({ useNativeDriver: false }));
// in tests animations end at once, unless they are the real ones
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

test('what closes by itself while a finger moves it still goes away', () => {
  jest.useFakeTimers();
  const onGone = jest.fn();
  const banner = { outOfSight: () => -100, onGone };
  const { result, rerender } = renderHook(useSlide, { initialProps: { ...banner, isOpen: true } });
  act(() => jest.advanceTimersByTime(1000));
  rerender({ ...banner, isOpen: false });
  act(() => jest.advanceTimersByTime(32));
  result.current.offset.setValue(-20);
  result.current.slideBack(0);
  act(() => jest.advanceTimersByTime(1000));
  expect(onGone).toHaveBeenCalledTimes(1);
});
