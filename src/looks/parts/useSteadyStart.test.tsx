import { act, fireEvent } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { ScrollView } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { LooksFlatList } from '../LooksFlatList';
import { outfitBlockItemWidth } from '../OutfitsBlockItem';
import { OutfitsBlockList } from '../OutfitsBlockList';
import { makeLook } from '../testData';
import type { useFetchLooks } from '../useFetchLooks';

type List = ReturnType<typeof useFetchLooks>;

const looksOf = (...ids: number[]) => ids.map((look_id) => makeLook({ look_id }));
const listOf = (isProcessing: boolean, ...ids: number[]) =>
  ({
    looks: { data: looksOf(...ids), totalCount: ids.length },
    state: isProcessing ? 'loading' : 'ready',
    isProcessing,
    fetchAdditionalLooks: async () => {},
  }) as unknown as List;

const page = (isMaking: boolean, ...ids: number[]) => <LooksFlatList isLight list={listOf(isMaking, ...ids)} />;
const row = (isMaking: boolean, ...ids: number[]) => (
  <OutfitsBlockList looks={looksOf(...ids)} state={isMaking ? 'loading' : 'ready'} />
);

test.each([
  ['a page', page, 900],
  ['a row', row, outfitBlockItemWidth],
])('what is new at the start of %s waits until the user is back there', async (_, draw, further) => {
  let change: (next: ReactElement) => void;
  function Changing() {
    const [now, setNow] = useState(draw(true, 2, 3));
    change = setNow;
    return now;
  }
  const app = await renderApp(<Changing />);
  const shown = () => [app.getAllByLabelText('OUTFIT').length, app.queryAllByText(/generating/i).length > 0];
  const scrollTo = (offset: number) =>
    act(async () => {
      const nativeEvent = {
        contentOffset: { x: offset, y: offset },
        contentSize: { width: 5000, height: 5000 },
        layoutMeasurement: { width: 375, height: 667 },
      };
      fireEvent(app.UNSAFE_getByType(ScrollView), 'scroll', { nativeEvent });
    });
  expect(shown()).toEqual([2, true]);
  await scrollTo(further);
  await act(async () => change(draw(false, 1, 2, 3)));
  expect(shown()).toEqual([2, true]);
  await scrollTo(0);
  expect(shown()).toEqual([3, false]);
});
