import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, within } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import { navigationRef } from '@/navigation/navigate';
import { StyleFormulaBanner } from './StyleFormulaBanner';

jest.mock('@/device/remoteConfig', () => ({ fetchRemoteConfig: async () => ({ new_white_paper_flow: 'true' }) }));

beforeEach(() => AsyncStorage.clear());

const accuracy = (known: Partial<Account['accuracy']>) => ({
  ...makeAccount().accuracy,
  color_analysis: true,
  ...known,
});
const show = (banner = <StyleFormulaBanner />, account: Partial<Account> = {}) =>
  renderApp(banner, { account: { accuracy: accuracy({}), ...account }, screen: 'services' });

test.each<[string, Partial<Account>, string[]]>([
  ['what is known', { accuracy: accuracy({ personal_style: true }) }, ['Deep Winter', 'Dramatic', 'Triangle']],
  [
    'invitations while the types in the profile are not the user’s own',
    { accuracy: accuracy({ personal_style: false }), figure_type_id: null },
    ['Discover your Color Type', 'Discover your Style Type', 'Discover your Figure & Fit'],
  ],
  [
    'nothing of types that nobody knows, nor of the other gender’s',
    { accuracy: accuracy({ personal_style: true }), color_type_id: 99, archetype_id: 99, figure_type_id: 5 },
    ['', '', ''],
  ],
])('the banner shows %s', async (_, account, [color, style, body]) => {
  const app = await show(undefined, account);
  const texts = within(app.getByRole('button')).getAllByText(/(?:)/);
  expect(texts.map(({ props }) => props.children)).toEqual([
    ...['Color type', color],
    ...['Style Type', style],
    ...['Body Type', body],
    'View Formula',
  ]);
});

test('the panel opens the style formula, as does the button beside the title', async () => {
  const app = await show(<StyleFormulaBanner viewButtonPosition="top" title="Formula" />);
  app.getByRole('heading', { name: 'Formula' });
  expect(app.queryByText('View Formula')).toBeNull();
  for (const name of ['View', /Color type/]) {
    fireEvent.press(app.getByRole('button', { name }));
    expect(app.openScreen()?.name).toBe('myStyleFormula');
    act(() => navigationRef.goBack());
  }
});

test('a banner that can be folded has no title and shows a pill when it is', async () => {
  const app = await show(<StyleFormulaBanner collapsible collapsed />);
  expect(app.queryByText('Color type')).toBeNull();
  fireEvent.press(app.getByRole('button', { name: 'My Style Formula' }));
  app.getByText('Color type');
  expect(app.queryByText('My Style Formula')).toBeNull();
  fireEvent.press(app.getByRole('button', { name: 'Hide' }));
  expect(app.queryByText('Color type')).toBeNull();
});

test('where an older version kept the banner unfolded, only the second press opens the style formula', async () => {
  await AsyncStorage.setItem('isStyleFormulaBannerExpanded', 'true');
  const app = await show();
  const press = () => act(async () => fireEvent.press(app.getByRole('button')));
  await press();
  expect(app.openScreen()?.name).toBe('services');
  await press();
  expect(app.openScreen()?.name).toBe('myStyleFormula');
});

test('the tip about a poor color analysis shows until the analysis is improved or the user closes the tip', async () => {
  const tip = { name: /Low accuracy/ };
  for (const nothingPoor of [{}, { accuracy: accuracy({ color_analysis: false }), color_type_id: null }]) {
    const banner = await show(undefined, nothingPoor);
    expect(banner.queryByRole('button', tip)).toBeNull();
    banner.unmount();
  }

  const app = await show(undefined, { accuracy: accuracy({ color_analysis: false }) });
  fireEvent.press(app.getByRole('button', tip));
  expect(app.openScreen()?.name).toBe('colorAnalysisInstruction');
  await act(async () => fireEvent.press(app.getByLabelText('Close', { includeHiddenElements: true })));
  expect(app.queryByRole('button', { ...tip, includeHiddenElements: true })).toBeNull();
  app.unmount();

  const next = await show(undefined, { accuracy: accuracy({ color_analysis: false }) });
  expect(next.queryByRole('button', tip)).toBeNull();
});
