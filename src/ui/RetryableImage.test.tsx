import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { connectNetworkFlags } from '@/api/networkFlags';
import { crashReports } from '@/device/crashReports';
import { imagesLoadingManager } from './imagesLoadingManager';
import { RetryableImage } from './RetryableImage';

const uri = 'https://shop.example/coat.jpg';
const picture = () => screen.getByTestId('coat');
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isCounted = () => uri in imagesLoadingManager.loadingImagesMap;

let noticed: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  noticed = jest.spyOn(crashReports, 'message').mockImplementation();
  render(<RetryableImage testID="coat" source={{ uri }} />);
});

/** Counts the loads that begin within `ms` milliseconds when each of them hangs. */
function loadsWithin(ms: number) {
  let loads = 0;
  let current: unknown;
  for (let passed = 0; passed < ms; passed += 500) {
    if (picture() !== current) {
      current = picture();
      loads++;
      fireEvent(picture(), 'loadStart');
    }
    wait(500);
  }
  return loads;
}

test('a load that hangs begins anew, with twice the time each time', () => {
  expect(loadsWithin(15_000)).toBe(4); // after 1, 3 and 7 seconds
  expect(isCounted()).toBe(true);
  fireEvent(picture(), 'loadEnd');
  expect(isCounted()).toBe(false);
});

test('a slow load goes on as long as more of the picture comes', () => {
  const first = picture();
  fireEvent(first, 'loadStart');
  for (let loaded = 10; loaded <= 60; loaded += 10) {
    wait(900);
    fireEvent(first, 'progress', { nativeEvent: { loaded, total: 60 } });
  }
  expect(picture()).toBe(first);
  wait(1000); // nothing more
  expect(picture()).not.toBe(first);
});

test('the next picture in the same place has its own time', () => {
  loadsWithin(15_000);
  screen.rerender(<RetryableImage testID="coat" source={{ uri: 'https://shop.example/hat.jpg' }} />);
  expect(loadsWithin(3500)).toBe(3);
});

test('a failed load begins anew a second later', () => {
  const first = picture();
  fireEvent(first, 'loadStart');
  fireEvent(first, 'error', { nativeEvent: { error: 'not found' } });
  fireEvent(first, 'loadEnd');
  expect(noticed).toHaveBeenCalledWith('no_image_found', { source: { uri } });
  wait(1000);
  expect(picture()).not.toBe(first);
  expect(isCounted()).toBe(true);
  screen.unmount();
  expect(isCounted()).toBe(false);
});

test('twenty pictures loading again mean a slow line', () => {
  const setSlow = jest.fn();
  connectNetworkFlags(() => {}, setSlow);
  for (let i = 1; i <= 20; i++) imagesLoadingManager.setImageLoading(`${i}.jpg`);
  expect(setSlow.mock.calls.map(([isSlow]) => isSlow)).toEqual([...Array(19).fill(false), true]);
});
