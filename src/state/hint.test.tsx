import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useHint } from './hint';
import { forgetInMemory } from './sharedState';

test('on a full phone a hint goes all the same, and the next user sees it', async () => {
  const { result } = renderHook(() => useHint('intro'));
  await waitFor(() => expect(result.current.isDue).toBe(true));
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('QuotaExceededError'));
  await act(async () => result.current.close());
  expect(result.current).toMatchObject({ isDue: false, isClosed: true });
  act(() => forgetInMemory());
  expect(result.current.isDue).toBe(true);
});
