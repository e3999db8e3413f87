import { act, fireEvent, render } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { useKeptPosition } from './useKeptPosition';

const rowHeight = 100;
const windowHeight = 800;

/** The chat's list as on a phone: Jest has no layout, so the list and its rows report their sizes here. */
function List({ count, isKept }: { count: number; isKept: boolean }) {
  return (
    <FlatList
      testID="list"
      inverted
      {...useKeptPosition(isKept, { current: null })}
      data={Array.from({ length: count }, (_, n) => n)}
      keyExtractor={String}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: rowHeight * index })}
      renderItem={({ item }) => <Text>{`message ${item}`}</Text>}
    />
  );
}

test.each([false, true])(
  'older messages show as they come, without another touch (while reading: %s)',
  async (isKept) => {
    jest.useFakeTimers();
    const app = render(<List count={20} isKept={false} />);
    const list = app.getByTestId('list');
    const size = (count: number) => fireEvent(list, 'contentSizeChange', 400, count * rowHeight);
    const scrollTo = (y: number, count: number) =>
      fireEvent.scroll(list, {
        nativeEvent: {
          contentOffset: { x: 0, y },
          contentSize: { width: 400, height: count * rowHeight },
          layoutMeasurement: { width: 400, height: windowHeight },
        },
      });
    fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: windowHeight } } });
    size(20);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    app.rerender(<List count={20} isKept={isKept} />); // the user has scrolled up
    scrollTo(1200, 20);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(app.queryByText('message 19')).toBeTruthy();

    app.rerender(<List count={40} isKept={isKept} />);
    size(40);
    await act(() => jest.advanceTimersByTimeAsync(3000));
    expect(app.queryByText('message 20')).toBeTruthy();
  },
);
