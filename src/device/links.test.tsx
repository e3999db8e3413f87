import * as Linking from 'expo-linking';
import { initialLink } from './links';
import { restartApp } from './restart';

jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));
jest.mock('expo-linking');

test('a restart does not follow the link of the launch again, the next launch follows its own', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue('kivapp://profile');
  expect(await initialLink()).toBe('kivapp://profile');
  restartApp();
  expect(await initialLink()).toBeNull();
  expect(await initialLink()).toBe('kivapp://profile');
});
