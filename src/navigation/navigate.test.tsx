import { act, fireEvent } from '@testing-library/react-native';
import { openScreens, pass, startTestApp } from '@/app/testApp';
import { getCurrentRoute, navigateByName, navigationRef, rememberPlace } from './navigate';
import { open } from './open';
import { ScreenNames } from './screenNames';

beforeEach(() => jest.useFakeTimers());

const go = (name: string, params?: object) => () => open('navigate', name, params);

test.each<[string, (() => void)[], string]>([
  ['the tab in front has the screen', [go('myStyleFormula')], 'servicesTab > services > myStyleFormula'],
  ['the stack above the tab bar has it', [go('favorites')], 'servicesTab > services | favorites'],
  ['another tab has it', [go('wardrobeMyCollections')], 'wardobeTab > wardrobeMain > wardrobeMyCollections'],
  ['a tab that was never open has it', [go('catalogMain')], 'catalogTab > catalogMain'],
  [
    'a tab below the screen in front has it',
    [go('favorites'), go('colortypeResult')],
    'servicesTab > services > colortypeResult',
  ],
  [
    'it is open already, under others',
    [go('favorites'), go('promo'), go('favorites')],
    'servicesTab > services | favorites',
  ],
  [
    'several stacks have it and their tab was just shown',
    [go('Root', { screen: 'catalogTab' }), go('newCatalogFlatList')],
    'catalogTab > catalogMain > newCatalogFlatList',
  ],
  [
    'the tab below the screen in front has it, and the stack of that screen',
    [go('Root', { screen: 'catalogTab' }), go('favorites'), go('subcatCategories', { title: 'Shoes', data: [] })],
    'catalogTab > catalogMain | favorites | subcatCategories',
  ],
  ['it is the home screen', [go('Root', { screen: 'catalogTab' }), go('services')], 'servicesTab > services'],
  ['no stack has it', [go('subscriptionlooks')], 'servicesTab > services'],
  ['its name ends in a blank', [go(ScreenNames.takeOutfitPhoto)], 'servicesTab > services | takeOutfitPhoto '],
])('a screen is opened by its name when %s', async (_, steps, expected) => {
  await startTestApp();
  await act(async () => steps.forEach((step) => step()));
  await pass(0);
  expect(openScreens()).toBe(expected);
});

test('the current route is that of one level: Root while the tab bar shows', async () => {
  await startTestApp();
  await act(async () => navigateByName('colortypeResult'));
  expect(getCurrentRoute(navigationRef)?.name).toBe('Root');
  expect(getCurrentRoute(undefined)).toBeUndefined();
});

test('who goes on to another page of the same tab is no longer where they were', async () => {
  await startTestApp();
  await pass(0);
  const isStillHere = rememberPlace();
  expect(isStillHere()).toBe(true);
  await act(async () => navigateByName('colortypeResult'));
  expect(isStillHere()).toBe(false);
});

test('a screen gives way to one that lies in another stack', async () => {
  const app = await startTestApp();
  await act(async () => navigateByName('styleCourseOutfits'));
  await pass(1000);
  fireEvent.press(app.getByRole('button', { name: 'Love it' }));
  await pass(0);
  expect(openScreens()).toBe('servicesTab > services > archetypeResult');
});
