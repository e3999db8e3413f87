import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { anyone, api } from './api';
import { callAppStartEarly, useAppStartCall, useAppStartCalled, useAppStartResponse } from './appStart';

const reply = (last_look_time_created?: number) => ({
  status: 200,
  data: { result: { personal_looks: { last_look_time_created } } },
});
const post = jest.spyOn(api, 'post');
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const postAppStart = renderHook(useAppStartCall).result.current;

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 1, 3, 7, 5, 9) });
  await AsyncStorage.clear();
  post.mockReset().mockResolvedValue(reply());
});
afterEach(() => pass(2000)); // so that the next test can send a call

test('says when the user was here, and hands the answer to all who wait for it', async () => {
  const readers = [renderHook(useAppStartResponse), renderHook(useAppStartResponse)];
  post.mockResolvedValue(reply(1_770_000_000));
  await act(() => postAppStart(true));
  expect(post.mock.calls).toEqual([['/app_start', { local_timestamp: '03.02.2026, 07:05:09' }, { user: anyone }]]);
  expect(readers.map(({ result }) => result.current)).toEqual([reply(1_770_000_000), reply(1_770_000_000)]);
  expect(await AsyncStorage.getItem('looksGeneratedDate')).toBe('1770000000');
  await pass(2000);
  post.mockResolvedValue(reply(0));
  await act(() => postAppStart(true));
  expect(await AsyncStorage.getItem('looksGeneratedDate')).toBe('1770000000');
});

test('goes out once an hour, forced at any time, but never within a second of the last answer', async () => {
  const callAfter = async (minutes: number, force?: boolean) => {
    await pass(minutes * 60_000);
    await act(() => postAppStart(force));
    return post.mock.calls.length;
  };
  expect([await callAfter(0), await callAfter(59), await callAfter(2)]).toEqual([1, 1, 2]);
  expect([await callAfter(0, true), await callAfter(1, true)]).toEqual([2, 3]);
});

test('a failed call resolves to nothing, and the next one is sent at once', async () => {
  post.mockRejectedValueOnce(new Error('no network'));
  expect(await postAppStart()).toBeUndefined();
  expect(await postAppStart()).toEqual(reply());
});

test('the launch is ready after a failure too, and each sign-in calls again', async () => {
  post.mockRejectedValueOnce(new Error('no network'));
  const { result, rerender } = renderHook(useAppStartCalled, { initialProps: undefined as string | undefined });
  expect(result.current.appStartReady).toBe(false);
  await pass(0);
  expect(result.current.appStartReady).toBe(true);
  await act(async () => rerender('token'));
  expect([post.mock.calls.length, result.current.appStartReady]).toEqual([2, true]);
});

test('a line that carries nothing holds the first screen back for five seconds, not for twenty-four', async () => {
  post.mockReturnValue(new Promise(() => {}));
  void callAppStartEarly();
  const { result } = renderHook(useAppStartCalled, { initialProps: undefined });
  await pass(4900);
  expect(result.current.appStartReady).toBe(false);
  await pass(200);
  expect(result.current.appStartReady).toBe(true);
});
