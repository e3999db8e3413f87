import AsyncStorage from '@react-native-async-storage/async-storage';
import { forgetCopies } from './forgetCopies';

test('copies of what the backend said go; the user, their marks and what they have done in the app stay', async () => {
  const state = { terms: { agree: true }, queryEntities: { account: { user_id: 'ann' }, tasks: { 5: null } } };
  await AsyncStorage.multiSet([
    ['root', JSON.stringify({ version: 2, state })],
    ['handbooksStored', '{"color_types":[null]}'],
    ['user_clothes', '[]'],
    ['amountOfLaunches', '3'],
    ['unsentChanges', '{"changes":[]}'],
  ]);
  await forgetCopies();
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual(['amountOfLaunches', 'root', 'unsentChanges']);
  expect(JSON.parse((await AsyncStorage.getItem('root'))!)).toEqual({
    version: 2,
    state: { terms: { agree: true }, queryEntities: { account: { user_id: 'ann' } } },
  });
});
