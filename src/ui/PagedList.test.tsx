import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { type LoadPage, usePagedList } from '@/api/usePagedList';
import { PagedList } from './PagedList';
import { Text } from './Text';

const load = jest.fn<ReturnType<LoadPage<number>>, Parameters<LoadPage<number>>>();
const offsets = () => load.mock.calls.map(([offset]) => offset);

function Numbers() {
  const list = usePagedList(load);
  return <PagedList {...list} columns={2} keyOf={(n) => n} renderItem={(n) => <Text>{`Number ${n}`}</Text>} />;
}

test('the next page comes near the end, and one that failed can be asked for again', async () => {
  load.mockResolvedValueOnce(null);
  const app = await renderApp(<Numbers />);

  // too few to fill the window: the next page follows
  load.mockResolvedValueOnce({ items: [1, 2, 3, 4], totalCount: 6 });
  load.mockRejectedValueOnce(new Error('no network'));
  await act(async () => fireEvent.press(app.getByText('TRY AGAIN')));
  expect(app.getByText('Number 3')).toBeTruthy();
  expect(offsets()).toEqual([0, 0, 4]);

  load.mockResolvedValueOnce({ items: [4, 5, 6], totalCount: 6 }); // one was added meanwhile, so number 4 comes again
  await act(async () => fireEvent.press(app.getByText('TRY AGAIN')));
  expect(app.getAllByText(/Number/)).toHaveLength(6);
  expect(app.queryByText('TRY AGAIN')).toBeNull();
  expect(offsets()).toEqual([0, 0, 4, 4]);
});

test('a list that takes long says that the line is slow', async () => {
  jest.useFakeTimers();
  load.mockReturnValueOnce(new Promise(() => {}));
  const app = await renderApp(<Numbers />);
  expect(app.queryByText('Slow internet')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(app.getByText('Slow internet')).toBeTruthy();
  jest.useRealTimers();
});
