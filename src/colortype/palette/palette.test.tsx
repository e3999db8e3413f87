import { act, fireEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderApp } from 'testing/renderApp';
import type { RootState } from '@/state/store';
import type { AddColorParams, ColortypePaletteParams } from '../screens';
import AddColor from './AddColor';
import ColortypePaletteScreen from './ColortypePaletteScreen';

type Edits = RootState['editPalette'];
const [first, red, green, blue] = ['#EEEEEE', '#FF0000', '#00FF00', '#0000FF'];

async function open(screen: ReactElement, editPalette: Edits = {}) {
  const app = await renderApp(screen, { state: { editPalette } });
  return {
    ...app,
    press: (name: string, role = 'button') => act(async () => void fireEvent.press(app.getByRole(role, { name }))),
    edits: () => app.store.getState().editPalette,
  };
}

async function openPalette(params: Partial<ColortypePaletteParams> = {}, edits?: Edits) {
  const route = { key: '', name: '', params: { palette: [first, red, green], ...params } };
  const app = await open(<ColortypePaletteScreen route={route} />, edits);
  return { ...app, colors: () => app.queryAllByLabelText(/#/).map((tile) => labelOf(tile).slice(-7)) };
}

/** React Native renames the label of elements that can be pressed. */
const labelOf = ({ props }: { props: Record<string, string> }) => props.accessibilityLabel ?? props['aria-label'];

const openAddColor = (params: Partial<AddColorParams>, edits: Edits) =>
  open(<AddColor route={{ key: '', name: '', params: { allColors: [red, green, blue], ...params } }} />, edits);

test("the plus has the first color's place; before the others stand those that the user added", async () => {
  const edits = { add: { all: [blue] }, remove: { all: [red], individual: [green] } };
  const app = await openPalette({}, edits);
  expect(app.colors()).toEqual([blue, green]);
  await app.press('Add colors');
  const { name, params } = app.openScreen()!;
  expect([name, (params as AddColorParams).allColors.length]).toEqual(['addColor', 16 * 8]);
});

test('a color taken out vanishes at once, and for good when the user is done editing', async () => {
  const app = await openPalette({ individual: true }, { add: { individual: [red] } });
  await app.press('Edit');
  await app.press(`Delete ${green}`);
  expect(app.colors()).toEqual([red, red]);
  expect(app.edits().remove).toBeUndefined();
  await app.press('Edit');
  expect(app.edits()).toEqual({ add: { individual: [red] }, remove: { individual: [green] } });
});

test('the arrow keeps what was taken out, any other way back forgets it', async () => {
  const onBack = jest.fn();
  const app = await openPalette({ onBack });
  await app.press('Edit');
  await app.press(`Delete ${green}`);
  await app.press('Back');
  expect([onBack.mock.calls.length, app.edits().remove]).toEqual([1, { all: [green] }]);
  await app.press(`Delete ${red}`);
  app.unmount();
  expect(app.edits().remove).toEqual({ all: [green] });
});

test('a palette to look at has a button to go on, and nothing to change', async () => {
  const onContinue = jest.fn();
  const app = await openPalette({ previewText: 'Your colors', onContinue });
  expect(app.getAllByRole('button')).toHaveLength(2); // this one and Back
  await app.press('Got it');
  expect(onContinue).toHaveBeenCalledTimes(1);
});

test('chosen colors are kept by Save alone, and a removed one is back when it is chosen', async () => {
  const addColorsToLocalPalette = jest.fn();
  const before = { add: { individual: [red, green] }, remove: { individual: [red, blue], all: [red] } };
  const app = await openAddColor({ individual: [], addColorsToLocalPalette }, before);
  const chosen = () => app.getAllByRole('checkbox', { checked: true }).map(labelOf);
  expect(chosen()).toEqual([green]);
  app.getByRole('button', { name: 'Save', disabled: true });

  await app.press(blue, 'checkbox');
  expect([chosen(), app.edits()]).toEqual([[green, blue], before]);
  await app.press('Save');
  expect(app.edits()).toEqual({ add: { individual: [blue, green] }, remove: { individual: [red], all: [red] } });
  expect(addColorsToLocalPalette.mock.calls).toEqual([[[blue, green]]]);
});
