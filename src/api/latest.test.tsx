import { renderHook } from '@testing-library/react-native';
import { dropRepliesOfAccount, latest, useLatest } from './latest';

test('only the newest question counts, and the one before is cancelled', () => {
  const search = latest();
  const [first, second] = [search.start(), search.start()];
  expect([first.isCurrent(), first.signal.aborted]).toEqual([false, true]);
  expect([second.isCurrent(), second.signal.aborted]).toEqual([true, false]);
});

test('guards do not affect each other, but a change of user ends the requests of all', () => {
  const turns = [latest().start(), latest().start()];
  expect(turns.map((turn) => turn.isCurrent())).toEqual([true, true]);
  dropRepliesOfAccount();
  expect(turns.map((turn) => turn.isCurrent())).toEqual([false, false]);
});

test('a closed screen wants no answer, not even to a question that begins later', () => {
  const { result, rerender, unmount } = renderHook(useLatest);
  const search = result.current;
  const turn = search.start();
  rerender({});
  expect([result.current === search, turn.isCurrent()]).toEqual([true, true]);
  unmount();
  expect([turn.isCurrent(), search.start().isCurrent()]).toEqual([false, false]);
});
