import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Navigation } from './Navigation';
import { getCurrentRoute, navigateByName, navigationRef } from './navigate';
import { ScreenNames } from './screenNames';

async function start() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Navigation />
    </NavigationContainer>,
  );
  await act(async () => jest.runOnlyPendingTimers());
}

/** What the user sees: the screens of the tab in front, then those above the tab bar. */
function open() {
  const root = navigationRef.getRootState()!;
  const tabs = root.routes[0].state as NavigationState;
  const tab = tabs.routes[tabs.index];
  const inTab = tab.state?.routes.map(({ name }) => name).join(' ');
  return [tab.name, inTab, ...root.routes.slice(1).map(({ name }) => name)].join(' / ');
}

beforeEach(() => jest.useFakeTimers());

const go = (name: string, params?: object) => () => navigateByName(name as 'favorites', params);

test.each<[string, (() => void)[], string]>([
  ['the tab in front has the screen', [go('myStyleFormula')], 'servicesTab / services myStyleFormula'],
  ['the stack above the tab bar has it', [go('favorites')], 'servicesTab / services / favorites'],
  ['another tab has it', [go('wardrobeMyCollections')], 'wardobeTab / wardrobeMain wardrobeMyCollections'],
  ['a tab that was never open has it', [go('catalogMain')], 'catalogTab / catalogMain'],
  [
    'a tab below the screen in front has it',
    [go('favorites'), go('colortypeResult')],
    'servicesTab / services colortypeResult',
  ],
  [
    'it is open already, under others',
    [go('favorites'), go('promo'), go('favorites')],
    'servicesTab / services / favorites',
  ],
  [
    'several stacks have it and their tab was just shown',
    [go('Root', { screen: 'catalogTab' }), go('newCatalogFlatList')],
    'catalogTab / catalogMain newCatalogFlatList',
  ],
  ['no stack has it', [go('subscriptionlooks')], 'servicesTab / services'],
  ['its name ends in a blank', [go(ScreenNames.takeOutfitPhoto)], 'servicesTab / services / takeOutfitPhoto '],
])('a screen is opened by its name when %s', async (_, steps, expected) => {
  await start();
  await act(async () => steps.forEach((step) => step()));
  await act(async () => jest.runOnlyPendingTimers());
  expect(open()).toBe(expected);
});

test('the current route is that of one level: Root while the tab bar shows', async () => {
  await start();
  await act(async () => navigateByName('colortypeResult'));
  expect(getCurrentRoute(navigationRef)?.name).toBe('Root');
  expect(getCurrentRoute(undefined)).toBeUndefined();
});
