import mockStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import '@shopify/flash-list/jestSetup'; // gives lists a size

jest.mock('@react-native-async-storage/async-storage', () => mockStorage);
jest.mock('@/device/video', () => ({ Video: () => null })); // films need a phone's player

// a test's phone says where it is only when it is told to
jest.mock('@/device/position', () => ({
  askForPosition: jest.fn(async () => false),
  getPosition: jest.fn(async () => undefined),
}));

// Hidden screens are frozen by suspending them, and React's act() tries three or more such ones again without end.
jest.mock('react-freeze', () => ({ Freeze: ({ children }: { children: unknown }) => children }));
