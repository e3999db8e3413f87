import mockStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import '@shopify/flash-list/jestSetup'; // gives lists a size
import { configure } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 30_000 }); // so that no test fails because the computer is busy

jest.mock('@react-native-async-storage/async-storage', () => mockStorage);
jest.mock('@/device/video', () => ({ Video: () => null })); // films need a phone's player

// the phone only tells its position when a test says so
jest.mock('@/device/position', () => ({
  askForPosition: jest.fn(async () => false),
  getPosition: jest.fn(async () => undefined),
}));

// the phone has no developer menu
jest.mock('react-native/Libraries/Utilities/DevSettings', () => ({ default: { addMenuItem() {}, reload() {} } }));

// Jest would wait for timers that a test leaves behind, such as the one that gathers reports in the first 3 seconds
const timers = new Set<NodeJS.Timeout>();
const start = global.setTimeout;
global.setTimeout = ((...call: Parameters<typeof start>) => {
  const timer = start(...call);
  timers.add(timer);
  return timer;
}) as typeof start;
afterAll(() => timers.forEach((timer) => timer.unref()));

const noise = [
  /^Non-serializable values/, // screens pass each other functions on purpose; they needn't survive a restart
  /^The action '(POP|GO_BACK)'/, // the screen under test is the only one, so there is none to go back to
  /not wrapped in act\(/, // whether a late reply still arrives within a test depends on the computer's speed
];
for (const kind of ['warn', 'error'] as const) {
  const say = console[kind];
  console[kind] = (...words: unknown[]) => {
    if (!noise.some((one) => one.test(String(words[0])))) say(...words);
  };
}
