import type { ComponentType } from 'react';
import { outOfReach } from 'testing/outOfReach';
import { makeClothingItem, makeItem, makeShot, makeTask } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { makeLook } from '@/looks/testData';
import { screens } from './registry';
import type { ScreenKey } from './screenNames';
import { keysOf, rootStack } from './stacks';

jest.mock('@/device/WebPage', () => ({ WebPage: () => null }));
jest.mock('expo-intent-launcher', () => ({}));

/** Parameters without which some screens can't render. */
const params: Partial<Record<ScreenKey, object>> = {
  archetypeRecommendation: { atd: { title: 'Necklines', description: ['Choose a V.'] } },
  catCategories: { data: [] },
  clothingCard: { clothingItem: makeClothingItem() },
  clothingItemsList: { data: [makeClothingItem()] },
  colorAnalysisResults: { taskPair: [makeTask(), makeTask()] },
  colorTypeSelectResult: { selectedColorTypeId: 30 },
  colortypePalette: { palette: ['#C4002F'] },
  editShot: { item: makeShot() },
  lookView: { look: makeLook() },
  matchResult: { shot: makeShot() },
  matchResultLight: { shot: makeShot() },
  onBoardVideo: { data: [{ title: 'Welcome' }] },
  outfitFoundItems: { shots: [makeItem()] },
  outfitsFilters: { query: {}, chosen: [] },
  photoDeclinedWithOptions: { task: makeTask() },
  profileFilter: { filter: 'look_style_ids' },
  promoNew: { promocodes: [] },
  results: { images: [1, 2, 3] },
  resultsV2: { images: [1, 2, 3] },
  subcatCategories: { data: [] },
  userClothingItemsDetection: { uploadData: [{ uri: 'file:///coat.jpg' }], onOpenErrorScreen() {} },
  wardrobeClothingCard: { item: makeShot() },
  wardrobeEmailParsingResult: { task: { user_clothing_item_ids: [], user_clothing_items: [] } },
  wardrobeFilters: { filters: {} },
  webWidgetShop: { link: 'https://shop.example/' },
};

test.each(keysOf(rootStack))('on %s all buttons are within reach', async (key) => {
  const Screen = (await screens[key as keyof typeof screens].load()).default as ComponentType<any>;
  const app = await renderApp(<Screen route={{ key, name: key, params: params[key] ?? {} }} />, { screen: key });
  expect(await outOfReach(app.UNSAFE_root)).toEqual([]);
});
