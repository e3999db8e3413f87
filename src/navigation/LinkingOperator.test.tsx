import { CommonActions } from '@react-navigation/native';
import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount, makeTask } from 'testing/records';
import { openScreens, pass, startTestApp } from '@/app/testApp';
import { initialLink, onLink } from '@/device/links';
import { initialNotification, onNotificationOpen, type PushMessage } from '@/device/push';
import { navigationRef } from './navigate';

jest.mock('@/device/links');
jest.mock('@/device/push');

let follow: (link: string) => void;
let press: (message: PushMessage) => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(initialLink).mockResolvedValue(null);
  jest.mocked(initialNotification).mockResolvedValue(null);
  jest.mocked(onLink).mockImplementation((listener) => {
    follow = listener;
    return () => {};
  });
  jest.mocked(onNotificationOpen).mockImplementation((listener) => {
    press = listener;
    return () => {};
  });
});

const home = 'servicesTab > services';
const profile = 'profileTab > profileScreenV2';
const closet = 'wardobeTab > wardrobeMain';
const shop = 'catalogTab > catalogMain';
const catalog = `${home} | newCatalogFlatList`;
const outfits = `${home} | subscriptionLooks`;

const linked = { catalogType: 'linkingCatalog' };
const list = (title: string, filtersForExactCatalogType: object) => ({ ...linked, title, filtersForExactCatalogType });
const friday = { look_id: 42, title: 'Friday' };
const coat = { clothing_item_id: 7 };
const start = {
  account: { accuracy: { ...makeAccount().accuracy, personal_style: true } },
  replies: {
    'GET looks/42': friday,
    'GET v2/clothing_items/7': coat,
    'GET v2/profiles/me/looks': { items: [{ ...friday, look_style_id: 2 }], total_count: 1 },
    'GET v2/handbooks': {
      partners: [{ partner_id: 3, title: 'Nord Loft', display_name: 'Nord Loft', is_visible: true }],
    },
  },
};

const links: [link: string, open: string, params?: object][] = [
  ['kivapp://wardrobe-challenge-photo', `${home} | takeOutfitPhoto `],
  ['kivapp://onboarding/height/', `${home} | intro`, { questionName: 'height' }],
  ['kivapp://', home],
  ['kivapp://look/42', `${home} | lookView`, { look: friday, title: 'Friday' }],
  ['kivapp://profile', profile],
  ['kivapp://profile/ps/color_profile', `${home} > colortypeResult`],
  ['kivapp://profile/ps/color_profile/color_catalog', profile], // without an analysis there is no eye color
  ['kivapp://profile/ps/style_profile', `${home} > archetypeResult`],
  ['kivapp://profile/ps/figure_and_fit', `${home} > figureAndFit`, { isElevateMode: false, fromScreen: 'linking' }],
  ['kivapp://profile/ps/style_type_analysis', `${profile} | styleTypeAnalysis`],
  ['kivapp://profile/ps/color_type_analysis', `${profile} | colorTypeAnalysis`],
  ['kivapp://wardrobe', closet],
  ['kivapp://wardrobe/scroll_bottom', closet, { scrollTo: 'bottom' }],
  ['kivapp://wardrobe/add_item', `${home} | wardrobeAddItemV2`, { sourcePath: 'linking' }],
  ['kivapp://wardrobe/wardrobeAddItem', `${home} | wardrobeAddItemV2`, { sourcePath: 'live_activity' }],
  ['kivapp://wardrobe/how_to_style', `${closet} > wardrobeMyCollections`, { fromScreen: 'linking' }],
  ['kivapp://wardrobe/my_items', `${home} | wardrobeMyItems`],
  ['kivapp://wardrobe/settings', profile],
  ['kivapp://my_shop', shop],
  ['kivapp://my_shop/all', `${shop} > newCatalogFlatList`, { ...linked, title: 'All' }],
  ['kivapp://my_shop/sale/all', `${shop} > newCatalogFlatList`, list('Sale', { is_sale: true })],
  ['kivapp://my_shop/store/Nord_Loft', catalog, list('Nord Loft', { partner_ids: [3] })],
  ['kivapp://my_shop/store/unknown', catalog, list('Shops selection', { partner_ids: [] })],
  ['kivapp://my_shop/occasion/4,15', catalog, list('Shop by occasion', { occasion_ids: [4, 15] })],
  ['kivapp://my_shop/categories/8', catalog, list('Categories selection', { clothing_subcategory_ids: [8] })],
  ['kivapp://my_shop/items/7', `${home} | clothingCard`, { clothingItem: coat, fromScreen: 'Root' }],
  ['kivapp://services/colorAnalysis', `${home} | colorAnalysisInstruction`],
  ['kivapp://outfits/color_type', outfits, { filter: 'color_type', fromScreen: 'linking' }],
  ['kivapp://outfits/wardrobe', outfits, { filter: 'wardrobe', fromScreen: 'linking' }],
  ['kivapp://outfits/first_daily_outfit', `${home} | lookView`],
  ['kivapp://outfits/other', home],
  ['kivapp://catalog/new_arrivals', `${home} | newCatalogFlatList`],
  ['kivapp://tests/ps', `${home} | myStyleResults`],
  ['kivapp://tests/sm', `${home} | dezovUrCard`],
  ['kivapp://tests/ff', `${home} > figureAndFit`],
  ['kivapp://ai_stylist', 'webWidgetTab > webWidgetMain'],
  ['kivapp://ai_stylist/take_photo', `${home} | photoForWidget`],
  ['kivapp://ai_stylist/all_stores', `${home} | webWidgetOnlineShops`],
  ['kivapp://my_outfits', outfits, { filter: 'all', fromScreen: 'linking' }],
  ['kivapp://promocodes', `${home} | promo`],
  ['kivapp://quiz', `${home} | quiz`, { openNotFilledSlide: true }],
  ['kivapp://sign_up', `${home} | registration`],
  ['kivapp://main_scroll_outfits', home, { scrollToOutfits: true }],
  ['kivapp://my_style_formula', `${home} > myStyleFormula`],
  ['kivapp://makeup/category/makeup_eyes', `${home} | newCatalogFlatList`],
  ['kivapp://makeup', `${home} | newCatalogFlatList`],
];

/** Follows a link while the app shows its first screen. Returns what is open afterwards. */
async function openFromHome(link: string) {
  await act(async () => navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'Root' }] })));
  follow(link);
  await pass(500);
  return openScreens();
}

test('each link opens its screen', async () => {
  await startTestApp(start);
  for (const [link, open, params = {}] of links) {
    expect([link, await openFromHome(link)]).toEqual([link, open]);
    expect(navigationRef.getCurrentRoute()?.params ?? {}).toMatchObject(params);
  }
});

test('a link to other outfits than those in front shows these', async () => {
  const { getByRole } = await startTestApp(start);
  await openFromHome('kivapp://my_outfits');
  follow('kivapp://outfits/wardrobe');
  await pass(500);
  expect(getByRole('button', { name: 'My Closet', selected: true })).toBeOnTheScreen();
});

test("the catalog in the color of the user's eyes leads back to the color profile", async () => {
  const task = makeTask({ task_id: 5 });
  const { backend } = await startTestApp({ account: { favorite_ct_task_id: 5 }, replies: { 'GET crm/tasks/5': null } });
  backend.replies['GET crm/tasks/5'] = task; // the link comes before the first answer
  expect(await openFromHome('kivapp://profile/ps/color_profile/color_catalog')).toBe(
    `${home} > colortypeResult | newCatalogFlatList`,
  );
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    selectedColor: '#5B7A5A',
    filtersForExactCatalogType: { color_filter: 'monochrome', color_target: '5B7A5A' },
  });
});

test('no sheet covers the screen that a link opens, and one that opens nothing leaves the sheet alone', async () => {
  const app = await startTestApp(start);
  await openFromHome('kivapp://profile/ps/color_profile');
  fireEvent.press(app.getByRole('button', { name: 'Edit' }));
  await pass(500);
  follow('kivapp://unknown');
  await pass(1500);
  expect(app.getByText('Change Color Type')).toBeOnTheScreen();
  follow('kivapp://profile');
  await pass(1500);
  expect(app.queryByText('Change Color Type')).toBeNull();
  expect(openScreens()).toBe(profile);
});

test('a link can start the app', async () => {
  jest.mocked(initialLink).mockResolvedValue('kivapp://promocodes');
  await startTestApp();
  await pass(500);
  expect(openScreens()).toBe(`${home} | promo`);
});

test.each(['look/42', 'my_shop/items/7', 'outfits/first_daily_outfit'])(
  'what %s loads opens over no screen that the user has gone on to',
  async (path) => {
    await startTestApp(start);
    const { fetch } = global;
    let answer = () => {};
    const held = new Promise<void>((resolve) => {
      answer = resolve;
    });
    global.fetch = (...request) => held.then(() => fetch(...request));
    await openFromHome(`kivapp://${path}`);
    expect(await openFromHome('kivapp://promocodes')).toBe(`${home} | promo`);
    answer();
    await pass(0);
    expect(openScreens()).toBe(`${home} | promo`);
  },
);

test('a link that is none of ours or names no record opens nothing', async () => {
  await startTestApp(start);
  for (const link of [
    'https://evil.example/look/42',
    'kivapp://look/42abc',
    'kivapp://my_shop/items/-7',
    'kivapp://my_shop/categories/8,x',
    'kivapp://onboarding/admin',
    'kivapp://unknown',
  ]) {
    expect([link, await openFromHome(link)]).toEqual([link, home]);
  }
});

test('who has no color type yet can follow only the first links', async () => {
  await startTestApp({ account: { color_type_id: null } });
  expect(await openFromHome('kivapp://promocodes')).toBe(home);
  expect(await openFromHome('kivapp://wardrobe-challenge-photo')).toBe(`${home} | takeOutfitPhoto `);
});

test('who has no personal style takes the selfie first and gets there afterwards', async () => {
  await startTestApp();
  expect(await openFromHome('kivapp://outfits/wardrobe')).toBe(`${home} | takePhotoInstructionNew`);
  const { onContinue } = navigationRef.getCurrentRoute()?.params as { onContinue: () => void };
  await act(async () => onContinue());
  expect(openScreens()).toBe(`${home} | takePhotoInstructionNew | subscriptionLooks`);
});

test('of links and notifications that come at once only the last is followed', async () => {
  await startTestApp(start);
  follow('kivapp://promocodes');
  await pass(200);
  expect(await openFromHome('kivapp://quiz')).toBe(`${home} | quiz`);

  press({ deeplink: '/my_shop', data: { type: 'chat_dialogue', data: '{"message_type":0,"text":"Hi"}' } });
  await pass(500);
  expect(openScreens()).toBe('webWidgetTab > webWidgetMain');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ sendMessageParams: { message_type: 0, text: 'Hi' } });
});

test.each(['{"message":', '5', 'null'])('a chat message that reads %s opens nothing', async (data) => {
  jest.mocked(initialNotification).mockResolvedValue({ data: { type: 'chat_dialogue', data } });
  await startTestApp();
  await pass(500);
  expect(openScreens()).toBe(home);
});
