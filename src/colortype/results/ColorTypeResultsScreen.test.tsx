import { act, fireEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { makeTask } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { setEditPalette } from '@/state/actions';
import { StagedExperiments } from '@/state/experiments';
import ColorTypeResultsScreen from './ColorTypeResultsScreen';

const task = makeTask({ task_id: 7 });
const replies = { 'GET crm/tasks/7': task };
const trueAutumn = { color_type_id: 41, favorite_ct_task_id: 7 };

const open = async (account: Partial<Account> = trueAutumn, screen = <ColorTypeResultsScreen />) => {
  const app = await renderApp(screen, { account, replies, screen: 'colortypeResult' });
  await act(async () => {});
  const card = (name: RegExp) => app.getByRole('button', { name });
  const tiles = () => app.queryAllByLabelText(/^#/).map((tile) => tile.props['aria-label']);
  return { ...app, card, tiles };
};

/** Renders its children with these experiments turned on. */
function InExperiments({ children, ...on }: { children: ReactNode; quizStyleFormula?: true; catalogShops?: true }) {
  const results = Object.fromEntries(Object.keys(on).map((name) => [name, { value: 'a', isFetched: true }]));
  return <StagedExperiments value={results}>{children}</StagedExperiments>;
}

test('the page shows the color type of the profile, its palette and the colors of the face', async () => {
  const app = await open();
  app.getByText('True Autumn');
  app.getByText('+32');
  const faceColors = Object.values(task.ml_color_palette!).flatMap(({ base }) => base);
  expect(app.tiles().slice(0, 2)).toEqual(['#A0522D', '#C77B30']);
  expect(app.tiles().slice(8)).toEqual(faceColors);

  fireEvent.press(app.card(/Reveal/));
  expect(app.openScreen()).toMatchObject({ name: 'colortypePalette', params: { title: 'Color Palette' } });
  expect((app.openScreen()?.params as { palette: string[] }).palette).toHaveLength(40);
});

test('edits of the individual palette show at once, and its own screen gets the colors without them', async () => {
  const app = await open();
  const [lips] = task.ml_color_palette!.lips.base;
  act(
    () => void app.store.dispatch(setEditPalette({ add: { individual: ['#123456'] }, remove: { individual: [lips] } })),
  );
  expect(app.tiles()[8]).toBe('#123456');
  expect(app.tiles()).not.toContain(lips);

  fireEvent.press(app.card(/Individual Palette/));
  expect(app.openScreen()?.params).toMatchObject({ individual: true, palette: expect.arrayContaining([lips]) });
});

test('the individual palette opens once its colors are there', async () => {
  const app = await renderApp(<ColorTypeResultsScreen />, {
    account: trueAutumn,
    replies: { 'GET crm/tasks/7': 500 },
    screen: 'colortypeResult',
  });
  fireEvent.press(app.getByText('Individual Palette'));
  expect(app.openScreen()?.name).toBe('colortypeResult');
});

test.each([
  ['once its analysis is loaded', 'colortypeDescription', trueAutumn],
  ['without an analysis', 'colortypeResult', { color_type_id: 41 }],
])('%s, a press on the color type leads to %s', async (_, screen, account) => {
  const app = await open(account);
  fireEvent.press(app.getByText('True Autumn'));
  expect(app.openScreen()?.name).toBe(screen);
});

test('a color type that nobody knows leaves the palette empty', async () => {
  const app = await open({ color_type_id: 99 });
  expect(app.tiles()).toEqual([]);
  fireEvent.press(app.card(/Reveal/));
  expect(app.openScreen()?.params).toMatchObject({ palette: [] });
});

test.each([
  ['a poor selfie', true, 1],
  ['a good selfie', false, 0],
])('%s: bad = %s asks for a new one %i times', async (_, bad_selfie, asked) => {
  const screen = (
    <InExperiments quizStyleFormula>
      <ColorTypeResultsScreen />
    </InExperiments>
  );
  const app = await open({ ...trueAutumn, accuracy: { bad_selfie } as Account['accuracy'] }, screen);
  expect(app.queryAllByText('We noticed poor lighting')).toHaveLength(asked);
  if (!asked) return;
  fireEvent.press(app.getByText('Retake a selfie'));
  expect(app.openScreen()).toMatchObject({ name: 'takePhotoInstruction', params: { colorAnalysis: true } });
});

test('users who can shop by color open it from a tile, and the whole palette from the last one', async () => {
  const screen = (
    <InExperiments catalogShops>
      <ColorTypeResultsScreen />
    </InExperiments>
  );
  const app = await open(trueAutumn, screen);
  fireEvent.press(app.getByText('+32'));
  expect(app.openScreen()?.name).toBe('colortypePalette');
  fireEvent.press(app.getByLabelText('#C77B30', { includeHiddenElements: true }));
  expect(app.openScreen()).toMatchObject({
    name: 'newCatalogFlatList',
    params: {
      selectedColor: '#C77B30',
      catalogType: 'miniCatalogColorType',
      filtersForExactCatalogType: { color_filter: 'monochrome', color_target: 'C77B30' },
    },
  });
});
