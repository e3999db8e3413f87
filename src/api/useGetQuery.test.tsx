import { act, renderHook } from '@testing-library/react-native';
import { fakeBackend } from 'testing/fakeBackend';
import { forgetInMemory } from '@/state/sharedState';
import { dropRepliesOfAccount } from './latest';
import { useGetQuery } from './useGetQuery';

const settle = () => act(async () => {});

test('useGetQuery shows the last answer at once, to the same user only', async () => {
  const { replies, sent } = fakeBackend({ 'GET stat': { count: 1 } });
  const open = () => renderHook(() => useGetQuery<{ count: number }>('stat')).result;
  const first = open();
  await settle();
  replies['GET stat'] = 500;
  const second = open();
  expect(second.current).toMatchObject({ data: { count: 1 }, isFetching: true });
  await settle();
  expect(second.current).toMatchObject({ data: { count: 1 }, isFetching: false, error: { response: { status: 500 } } });

  replies['GET stat'] = { count: 2 };
  const answers = act(() => Promise.all([first.current.refresh(), first.current.refresh()]));
  expect(await answers).toEqual([{ count: 2 }, { count: 2 }]);

  replies['GET stat'] = null;
  const change = (hasSignedOut: boolean) =>
    act(() => {
      dropRepliesOfAccount();
      forgetInMemory({ hasSignedOut });
    });
  change(true);
  expect([first.current.data, second.current.data, open().current.data]).toEqual([undefined, undefined, undefined]);
  expect(sent).toHaveLength(5); // the screens that a sign-out closes ask for nothing
  change(false);
  expect(sent).toHaveLength(8);
});
