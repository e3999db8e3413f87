import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { LargeButton } from './LargeButton';
import { OverlayedActivityIndicator } from './OverlayedActivityIndicator';
import { Touchable } from './Touchable';
import { UserThemeProvider } from './UserThemeProvider';

jest.mock('@/api/AccountProvider', () => ({ useAccountContext: () => ({}) }));

const mockGoBack = jest.fn();
jest.mock('./useGoBack', () => ({ useGoBack: () => mockGoBack }));

const wrapper = UserThemeProvider;

test('a disabled button can be found but not pressed, unless a touchable of the caller takes the press', () => {
  const onPress = jest.fn();
  render(<LargeButton text="Save" disabled onPress={onPress} />, { wrapper });
  fireEvent.press(screen.getByRole('button', { name: 'Save', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(<LargeButton text="Save" disabled onPress={onPress} WrapComponent={Touchable} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledWith();
});

test('of several icons a button shows one', () => {
  const drawings = () => JSON.stringify(screen.toJSON()).match(/"RNSVGSvgView/g)?.length ?? 0;
  render(<LargeButton text="Save" withCheckmark withArrow />, { wrapper });
  expect(drawings()).toBe(1);
  screen.rerender(<LargeButton text="Save" withCheckmark withArrow CustomIcon={<Text>mine</Text>} />);
  expect(drawings()).toBe(0);
});

describe('the busy overlay', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());
  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  const isShown = () => screen.UNSAFE_queryByProps({ transparent: true, visible: true }) !== null;

  test.each([
    ['flashes up', 200, 599, 2],
    ['was there for a while', 2000, 0, 1],
  ])('that %s', (_, shownMs, staysMs, thenMs) => {
    render(<OverlayedActivityIndicator visible />, { wrapper });
    wait(shownMs);
    screen.rerender(<OverlayedActivityIndicator visible={false} />);
    if (staysMs) {
      wait(staysMs);
      expect(isShown()).toBe(true);
    }
    wait(thenMs);
    expect(isShown()).toBe(false);
  });

  test('lets a tap or the back button leave after seven seconds', () => {
    render(<OverlayedActivityIndicator visible goBackOnPress />, { wrapper });
    wait(5000);
    expect(screen.queryByRole('button')).toBeNull();
    wait(2000);
    fireEvent.press(screen.getByRole('button'));
    screen.UNSAFE_getByType(Modal).props.onRequestClose();
    expect(mockGoBack).toHaveBeenCalledTimes(2);
  });
});
