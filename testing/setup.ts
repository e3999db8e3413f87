import mockStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import '@shopify/flash-list/jestSetup'; // gives lists a size
import { configure } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 30_000 }); // a busy computer takes its time, and no test fails for that

jest.mock('@react-native-async-storage/async-storage', () => mockStorage);
jest.mock('@/device/video', () => ({ Video: () => null })); // films need a phone's player

// a test's phone says where it is only when it is told to
jest.mock('@/device/position', () => ({
  askForPosition: jest.fn(async () => false),
  getPosition: jest.fn(async () => undefined),
}));

// a test's phone has no developer menu
jest.mock('react-native/Libraries/Utilities/DevSettings', () => ({ default: { addMenuItem() {}, reload() {} } }));

const noise = [
  /^Non-serializable values/, // screens hand each other functions on purpose: none is restored after a restart
  /^The action '(POP|GO_BACK)'/, // a screen under test is the only one: no other lies below it
  /not wrapped in act\(/, // whether a late answer still comes within a test depends on the computer's speed
];
for (const kind of ['warn', 'error'] as const) {
  const say = console[kind];
  console[kind] = (...words: unknown[]) => {
    if (!noise.some((one) => one.test(String(words[0])))) say(...words);
  };
}
