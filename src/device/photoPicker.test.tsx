import { forgetInMemory } from '@/state/sharedState';
import { pickPhotos } from './photoPicker';

const mockWindows: ((uri: string) => void)[] = [];

/** An iPhone hands over a photo only when it has come from the cloud, long after the photo window has closed. */
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: () =>
    new Promise((done) => mockWindows.push((uri) => done({ canceled: false, assets: [{ uri }] }))),
}));

beforeAll(() => void jest.useFakeTimers());
beforeEach(() => {
  jest.advanceTimersByTime(5000); // after the test before
  mockWindows.length = 0;
});

test('a double tap opens one window, and its photos count', async () => {
  const first = pickPhotos(10);
  expect(await pickPhotos(10)).toBeNull();
  expect(mockWindows).toHaveLength(1);
  mockWindows[0]('coat');
  await jest.runAllTimersAsync();
  expect(await first).toEqual([{ uri: 'coat' }]);
});

test('who chooses anew while the first photo is still on its way gets the newest one', async () => {
  const first = pickPhotos(10);
  jest.advanceTimersByTime(9000);
  const second = pickPhotos(10);
  mockWindows[0]('from the cloud');
  await jest.runAllTimersAsync();
  expect(await first).toBeNull();
  mockWindows[1]('coat');
  await jest.runAllTimersAsync();
  expect(await second).toEqual([{ uri: 'coat' }]);
});

test('a photo that comes after a sign-out is nobody’s', async () => {
  const photos = pickPhotos(10);
  forgetInMemory();
  mockWindows[0]('coat');
  await jest.runAllTimersAsync();
  expect(await photos).toBeNull();
});
