import { startActivityAsync } from 'expo-intent-launcher';
import * as Linking from 'expo-linking';
import { openInbox } from './inbox';
import { isIOS } from './platform';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => ({ resultCode: 0 })) }));
jest.mock('expo-linking');

test("the user's mail app opens, not an empty message", async () => {
  jest.mocked(Linking.canOpenURL).mockImplementation(async (url) => url === 'message://');
  jest.mocked(Linking.openURL).mockResolvedValue(true);
  await openInbox('Open with');
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual(isIOS ? [['message://']] : []);
  expect(startActivityAsync).toHaveBeenCalledTimes(isIOS ? 0 : 1);
});
