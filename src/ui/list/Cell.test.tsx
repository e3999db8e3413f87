import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Cell } from './Cell';

test('a card is handed on to the next item, unless it was touched', () => {
  const made = jest.fn();
  function Card() {
    useEffect(() => made(), []);
    return <Text>card</Text>;
  }
  const cell = (item: number) => (
    <Cell item={item} isHandedOn>
      <Card />
    </Cell>
  );
  render(cell(1));
  screen.rerender(cell(2));
  expect(made).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByText('card'), 'touchStart');
  expect(made).toHaveBeenCalledTimes(1);
  screen.rerender(cell(3));
  expect(made).toHaveBeenCalledTimes(2);
  screen.rerender(cell(4));
  expect(made).toHaveBeenCalledTimes(2);
});
