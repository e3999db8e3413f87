import AsyncStorage from '@react-native-async-storage/async-storage';
import { forgetInMemory } from './sharedState';
import { storedState } from './storedState';

test('what changes just as the user leaves is not kept for the next one', async () => {
  const searches = storedState<string[]>('searches');
  const change = searches.change(() => ['a coat for Ann']);
  forgetInMemory();
  await change;
  expect([await searches.read(), await AsyncStorage.getItem('searches')]).toEqual([null, null]);
});
