import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';

import { clearStorage } from '@/state/keyValue';
import { KivAnalytics } from './KivAnalytics';
import { useSendEventOnce } from './useSendEventOnce';

const sendEvent = jest.spyOn(KivAnalytics, 'sendEvent').mockReturnValue();
const sender = () => renderHook(() => useSendEventOnce({ event: 'course_start' })).result.current;

beforeEach(async () => {
  sendEvent.mockClear();
  await AsyncStorage.clear();
});

test('an event goes out once per user, however often and from wherever it is sent', async () => {
  await Promise.all([sender()(), sender()()]);
  await sender()();
  expect(sendEvent.mock.calls).toEqual([['course_start']]);
  await clearStorage(); // as signing out does
  await sender()();
  expect(sendEvent).toHaveBeenCalledTimes(2);
});

test('with an unreadable mark nothing is sent, and the next attempt still can', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await sender()();
  expect(sendEvent).not.toHaveBeenCalled();
  await sender()();
  expect(sendEvent).toHaveBeenCalledTimes(1);
});
