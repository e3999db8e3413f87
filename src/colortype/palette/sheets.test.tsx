import { fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { CatalogActionSheet } from './CatalogActionSheet';
import { ColorPaletteModal } from './ColorPaletteModal';

test.each([
  ['Shop these colors', [['shop'], ['close']]],
  ['Explore looks', [['close']]], // it has no action here, so it only closes
  ['Cancel', [['close']]],
  ['Close', [['close']]], // the area outside the sheet
])('"%s" closes the sheet, after what it is for', async (name, expected) => {
  const log = jest.fn();
  const app = await renderApp(
    <CatalogActionSheet visible setVisible={() => log('close')} onFirstOptionPress={() => log('shop')} />,
  );
  fireEvent.press(app.getByRole('button', { name }));
  expect(log.mock.calls).toEqual(expected);
});

test('a color type shows all of its colors in a sheet of their own', async () => {
  const setVisible = jest.fn();
  const app = await renderApp(<ColorPaletteModal selectedColorTypeId={35} modalVisible setModalVisible={setVisible} />);
  expect(app.getAllByLabelText(/^#/)).toHaveLength(40);
  fireEvent.press(app.getByRole('button', { name: 'Close' }));
  expect(setVisible).toHaveBeenCalledWith(false);
});
