import AsyncStorage from '@react-native-async-storage/async-storage';
import { onOtherTab } from '@/device/otherTabs';
import { setAuthInformation, setEditPalette, updatePersistentFilters } from './actions';
import { initStore } from './store';
import { storedState } from './storedState';

jest.mock('@/device/otherTabs', () => ({ onOtherTab: jest.fn() }));

const pass = () => jest.advanceTimersByTimeAsync(100);

/** Writes as another tab does, and reports it as the browser does. */
async function writeInOtherTab(key: string, text: string) {
  await AsyncStorage.setItem(key, text);
  for (const [hear] of jest.mocked(onOtherTab).mock.calls) hear(key, text);
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});

test('two tabs keep what either has changed', async () => {
  const { store, ready } = initStore();
  await pass();
  await ready;
  store.dispatch(setAuthInformation('token', 'ann'));
  await pass();

  const editPalette = { remove: { individual: ['#C4705A'] } };
  const record = JSON.parse((await AsyncStorage.getItem('root'))!);
  store.dispatch(updatePersistentFilters({ filterColortype: true })); // not written yet
  await writeInOtherTab('root', JSON.stringify({ ...record, state: { ...record.state, editPalette } }));
  await pass();
  const { state } = JSON.parse((await AsyncStorage.getItem('root'))!);
  expect(state).toMatchObject({ editPalette, filters: { filterColortype: true } });
  expect(store.getState()).toMatchObject({ editPalette, authInformation: { token: 'token', userId: 'ann' } });

  store.dispatch(setEditPalette({}));
  await pass();
  expect(JSON.parse((await AsyncStorage.getItem('root'))!).state.editPalette).toEqual({});
});

test('what one tab adds to a list on the phone doesn’t take away what the other has added', async () => {
  const disliked = storedState<number[]>('disliked');
  await disliked.change((ids) => [...(ids ?? []), 1]);
  await writeInOtherTab('disliked', '[1,2]');
  await disliked.change((ids) => [...(ids ?? []), 3]);
  expect(await AsyncStorage.getItem('disliked')).toBe('[1,2,3]');
});
