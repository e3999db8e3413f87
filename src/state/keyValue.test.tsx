import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { clearStorage, createStorage, storeData, useCustomAsyncStorage, useParsedStorage } from './keyValue';

const settled = () => act(async () => {});
const show = async (key: string) => {
  const view = renderHook((props: { key: string }) => useCustomAsyncStorage(props.key), { initialProps: { key } });
  const text = () => view.result.current[0];
  const first = text();
  await settled();
  return { ...view, text, first };
};

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('not loaded, absent and a text are three states', async () => {
  await storeData('known', 'text');
  const [known, unknown] = [await show('known'), await show('unknown')];
  expect([known.first, known.text()]).toEqual([undefined, 'text']);
  expect([unknown.first, unknown.text()]).toEqual([undefined, null]);
});

test('a write through any view or handle shows in all views of the key, and in no other', async () => {
  const [one, two, other] = [await show('key'), await show('key'), await show('other')];
  await act(() => one.result.current[1]('a'));
  expect([one.text(), two.text(), other.text()]).toEqual(['a', 'a', null]);
  await act(() => createStorage('key').setItem('b'));
  expect([one.text(), two.text()]).toEqual(['b', 'b']);
  await act(() => two.result.current[2]());
  expect([one.text(), two.text(), await AsyncStorage.getItem('key')]).toEqual([null, null, null]);
});

test('a write past the views shows when the component is next drawn', async () => {
  const view = await show('key');
  await act(() => storeData('key', 'direct'));
  expect(view.text()).toBeNull();
  view.rerender({ key: 'key' });
  await settled();
  expect(view.text()).toBe('direct');

  await act(() => AsyncStorage.clear());
  expect(view.text()).toBe('direct');
  view.rerender({ key: 'key' });
  await settled();
  expect(view.text()).toBeNull();
});

test('after a sign-out no open view shows what belonged to the user', async () => {
  await storeData('key', 'of ann');
  const view = await show('key');
  await act(clearStorage);
  expect([view.text(), await AsyncStorage.getItem('key')]).toEqual([null, null]);
});

test('another key begins as not loaded, and shows only its own writes', async () => {
  await storeData('b', 'of b');
  const view = await show('a');
  view.rerender({ key: 'b' });
  expect(view.text()).toBeUndefined();
  await settled();
  await act(() => createStorage('a').setItem('of a'));
  expect(view.text()).toBe('of b');
});

test('a slow read never covers a newer write', async () => {
  let answer = (_: string) => {};
  jest.mocked(AsyncStorage.getItem).mockReturnValueOnce(new Promise((done) => (answer = done)));
  const view = await show('key');
  await act(() => view.result.current[1]('new'));
  await act(async () => answer('old'));
  expect(view.text()).toBe('new');
});

test('a failed write changes no view, and rejects only for callers that await it', async () => {
  const view = await show('key');
  const full = new Error('QuotaExceededError');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  view.result.current[1]('lost'); // if nobody handled this rejection, the test run would end
  await expect(view.result.current[1]('lost')).rejects.toBe(full);
  await settled();
  expect(view.text()).toBeNull();
});

test('a view redraws for a change alone, and its operations are steady', async () => {
  let draws = 0;
  const view = renderHook(() => {
    draws++;
    return useParsedStorage<number[]>('key');
  });
  await settled();
  const [, set, remove] = view.result.current;
  await act(() => set([1]));
  await act(() => createStorage('key').setItem('[1]'));
  const [value, ...operations] = view.result.current;
  view.rerender({});
  await settled();
  expect(view.result.current[0]).toBe(value);
  expect(operations).toEqual([set, remove]);
  expect(draws).toBe(4); // the first render, loaded, written, rendered again
});

test.each([
  ['abc', null],
  ['', null],
  ['true', true],
  ['"true"', 'true'],
  ['3', 3],
  ['{"a":[1]}', { a: [1] }],
])('the stored text %s is read as %p', async (text, value) => {
  await storeData('key', text);
  const { result } = renderHook(() => useParsedStorage('key'));
  expect(result.current[0]).toBeUndefined();
  await waitFor(() => expect(result.current[0]).toEqual(value));
});

test('a closed view gets no more updates', async () => {
  function View() {
    const [text] = useCustomAsyncStorage('key');
    return <Text>{text ?? 'none'}</Text>;
  }
  await createStorage('key').setItem('shown');
  render(<View />);
  await screen.findByText('shown');
  screen.unmount();
  const heard = jest.fn();
  const stop = createStorage('key').subscribe(heard);
  await createStorage('key').setItem('a');
  stop();
  await createStorage('key').setItem('b');
  expect(heard.mock.calls).toEqual([['a']]);
});
