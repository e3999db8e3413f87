import { act, fireEvent, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import MyStyleFormulaScreen from './MyStyleFormulaScreen';

function open(account: Partial<Account> = {}, params?: { atPreferences: true }) {
  const route = { key: 'page', name: 'myStyleFormula', params };
  return renderApp(<MyStyleFormulaScreen route={route} />, { account, screen: 'myStyleFormula' });
}

test.each<[string, RegExp, Partial<Account>, object]>([
  ['the color palette', /^Color type/, {}, { name: 'colortypeResult' }],
  ['the style guide', /^Your Style type/, {}, { name: 'archetypeResult' }],
  [
    'the body type',
    /^Your Body type/,
    {},
    { name: 'figureAndFit', params: { isElevateMode: false, fromScreen: 'myStyleFormula' } },
  ],
  [
    'the user’s age group',
    /^Age Group/,
    {},
    { name: 'profileFilter', params: { filter: 'age_group_id', analyticsEvent: 'age_group_id' } },
  ],
  ['a selfie without a style type', /^Color type/, { archetype_id: null }, { name: 'takePhotoInstructionNew' }],
  ['a selfie without a color type', /^Your Style type/, { color_type_id: null }, { name: 'takePhotoInstructionNew' }],
])('a block leads to %s', async (_, name, account, expected) => {
  const app = await open(account);
  fireEvent.press(app.getByRole('button', { name }));
  expect(app.openScreen()).toMatchObject(expected);
});

test('the selfie on the way to a type ends at that type', async () => {
  const app = await open({ archetype_id: null });
  fireEvent.press(app.getByRole('button', { name: /^Color type/ }));
  const { onContinue } = app.openScreen()?.params as { onContinue: () => void };
  act(() => onContinue());
  expect(app.openScreen()?.name).toBe('colortypeResult');
});

const unset = "Select the categories you don't want to see";

test.each<[string, Account['filters'], string[]]>([
  ['nothing chosen', { season: null }, ['', '', '', '', 'Auto', unset]],
  [
    'all chosen, some of it unknown',
    {
      season: 'winter',
      price_tier_group_id: 3,
      plus_size: false,
      age_group_id: 99,
      look_style_ids: [3, 99, 1],
      excluded_subcategory_ids: [99],
    },
    ['Premium brands', 'Regular', '', 'Everyday, Work', 'Autumn / Winter', unset],
  ],
])('preferences with %s', async (_, filters, expected) => {
  const app = await open({ filters });
  const rows = ['Brands', 'Fit', 'Age Group', 'Life Style', 'Season', 'I want to exclude'];
  const texts = rows.map((name) => within(app.getByRole('button', { name: RegExp(`^${name}`) })).getAllByText(/(?:)/));
  expect(texts.map(([, value]) => value.props.children ?? '')).toEqual(expected);
});

test('opened for the preferences, the page moves there', async () => {
  jest.useFakeTimers();
  const app = await open({}, { atPreferences: true });
  const scrollTo = jest.spyOn(app.UNSAFE_getByType(ScrollView).instance, 'scrollTo');
  fireEvent(app.getByTestId('preferences'), 'layout', { nativeEvent: { layout: { y: 640 } } });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(scrollTo).toHaveBeenCalledWith({ y: 640, animated: true });
});
