import { act, fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { closeKeyboard, layPageOut, openKeyboard, roomBelow } from 'testing/keyboard';
import { AboveKeyboard } from './AboveKeyboard';

const page = (
  <AboveKeyboard testID="page">
    <Text>Next</Text>
  </AboveKeyboard>
);

test('a page ends where the keyboard begins, wherever it lies in the window', async () => {
  layPageOut(729); // above the tab bar
  const app = render(page);
  const room = () => roomBelow(app.getByText('Next'));
  await openKeyboard();
  expect(room()).toBe(217);

  layPageOut(812); // the tab bar has hidden: the page is higher
  await act(async () => void fireEvent(app.getByTestId('page'), 'layout'));
  expect(room()).toBe(300);

  const next = render(page); // opened after the keyboard: no event tells it of the keyboard
  expect(roomBelow(next.getByText('Next'))).toBe(300);

  await closeKeyboard();
  expect([room(), roomBelow(next.getByText('Next'))]).toEqual([0, 0]);
});
