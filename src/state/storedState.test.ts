import AsyncStorage from '@react-native-async-storage/async-storage';
import { clearStorage } from './keyValue';
import { forgetInMemory } from './sharedState';
import { storedState } from './storedState';

type Lists = Record<string, number[]>;
const lists = storedState<Lists>('lists');

beforeEach(clearStorage);

test.each(['not JSON', 'null', ''])('a stored text that reads %p is no value', async (text) => {
  await AsyncStorage.setItem('lists', text);
  forgetInMemory();
  expect(await lists.read()).toBeNull();
});

test('changes made at the same time keep each other, and the next start finds both', async () => {
  const add = (name: string) => lists.change((all) => ({ ...all, [name]: [1] }));
  await Promise.all([add('one'), add('other')]);
  forgetInMemory();
  expect(await storedState<Lists>('lists').read()).toEqual({ one: [1], other: [1] });
});
