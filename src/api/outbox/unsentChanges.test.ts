import AsyncStorage from '@react-native-async-storage/async-storage';
import { keepUnsent, takeUnsent } from './unsentChanges';

jest.mock('@/device/otherTabs', () => ({
  onOtherTab() {},
  tabName: 'this',
  isTabOpen: async (name: string) => name === 'other',
}));

test('a tab takes over what closed ones have left of its user, and leaves open ones alone', async () => {
  const records = { other: ['ann', 1], closed: ['ann', 2], bobs: ['bob', 3] };
  for (const [tab, [user, height]] of Object.entries(records)) {
    await AsyncStorage.setItem(`unsentChanges${tab}`, JSON.stringify({ user, changes: [{ body: { height } }] }));
  }
  expect(await takeUnsent('ann')).toEqual([{ body: { height: 2 } }]);
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual(['unsentChangesother', 'unsentChangesthis']);
  await keepUnsent('ann', []);
  expect(await AsyncStorage.getAllKeys()).toEqual(['unsentChangesother']);
});
