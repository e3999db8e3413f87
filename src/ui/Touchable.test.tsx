import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { JitterTouchableHighlight } from './JitterTouchableHighlight';
import { JitterTouchableOpacity } from './Touchable';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** Taps at these times, in milliseconds. */
function tapAt(...times: number[]) {
  let now = 0;
  for (const time of times) {
    jest.advanceTimersByTime(time - now);
    now = time;
    fireEvent.press(screen.getByRole('button'));
  }
}

test.each([
  ['a second tap is dropped', {}, [0, 300], 1],
  ['a dropped tap starts the window anew', {}, [0, 800, 1600, 2400], 1],
  ['after a pause it acts again', {}, [0, 800, 1600, 2400, 3500], 2],
  ['a shorter window', { debounceTime: 100 }, [0, 150], 2],
])('%s', (_, props, times, calls) => {
  const onPress = jest.fn();
  render(<JitterTouchableOpacity {...props} onPress={onPress} />);
  tapAt(...times);
  expect(onPress).toHaveBeenCalledTimes(calls);
});

test('onDebouncedPress replaces onPress, and is not debounced', () => {
  const [onPress, onDebouncedPress] = [jest.fn(), jest.fn()];
  render(<JitterTouchableOpacity {...{ onPress, onDebouncedPress }} />);
  tapAt(0, 300);
  expect(onDebouncedPress).toHaveBeenCalledTimes(2);
  expect(onPress).not.toHaveBeenCalled();
});

test('the touchable with a highlight debounces onPress, too', () => {
  const [onPress, onDebouncedPress] = [jest.fn(), jest.fn()];
  render(
    <JitterTouchableHighlight {...{ onPress, onDebouncedPress }}>
      <Text>row</Text>
    </JitterTouchableHighlight>,
  );
  tapAt(0, 300);
  expect(onDebouncedPress).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});

test('another action counts from its first tap', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = render(<JitterTouchableOpacity onPress={first} />);
  tapAt(0);
  rerender(<JitterTouchableOpacity onPress={second} />);
  tapAt(100);
  expect([first, second].map((action) => action.mock.calls.length)).toEqual([1, 1]);
});

test('without an action it is no button', () => {
  render(<JitterTouchableOpacity />);
  expect(screen.queryByRole('button')).toBeNull();
});
