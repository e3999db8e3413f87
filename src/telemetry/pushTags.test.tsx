import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { tagPushUser } from '@/device/pushTags';

import { OneSignalTags, useSendTagOncePerDay } from './pushTags';

jest.mock('@/device/pushTags', () => ({ tagPushUser: jest.fn() }));

test('a tag goes out once a day, and not before it is known when it last did', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 3, 23, 59) });
  await AsyncStorage.setItem('OneSignalTags/lastOpenMakeUp', new Date(2026, 2, 2, 12).toString());
  const { result } = renderHook(() => useSendTagOncePerDay(OneSignalTags.lastOpenMakeUp));
  const press = () => act(async () => result.current());

  result.current();
  expect(tagPushUser).not.toHaveBeenCalled();

  await act(async () => {});
  await press();
  await press();
  expect(tagPushUser).toHaveBeenCalledTimes(1);
  expect(tagPushUser).toHaveBeenCalledWith('lastOpenMakeUp', String(Math.floor(Date.now() / 1000)));

  jest.setSystemTime(new Date(2026, 2, 4, 0, 1));
  await press();
  expect(tagPushUser).toHaveBeenCalledTimes(2);
});
