import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import type { Look, LookItem } from '@/api/records';
import { ScreenNames } from '@/navigation/screenNames';
import { LookOrigin } from '@/state/enums';
import { subscribeToErrors } from '@/state/events';
import { replaceLookItem } from './lookChanges';
import { OutfitsBlockItem } from './OutfitsBlockItem';
import { LookCard } from './parts/LookCard';
import { makeLook } from './testData';

const editedTag = 'OneSignalTags/lastOutfitEdited';
const alerts: string[] = [];
subscribeToErrors((message) => alerts.push(message));

const item = (changes: Partial<LookItem> = {}): LookItem => ({
  look_clothing_item_id: 1,
  coordinates: [0, 0, 0.5, 0.5],
  replacement_subcategory_ids: [11, 12],
  replacement_ml_category_group_type_id: 2,
  ...changes,
});
type App = Awaited<ReturnType<typeof renderApp>>;
const pictures = (app: App) => [...new Set(JSON.stringify(app.toJSON()).match(/\w+\/looks\/7.jpeg/g))];
const edit = (app: App) => fireEvent.press(app.getByLabelText('Edit outfit'));

test.each([
  [LookOrigin.wardrobe, ScreenNames.wardrobeLooksCategories, { ml_category_group_type_id: 2 }],
  [
    LookOrigin.style,
    ScreenNames.newCatalogInit,
    { filtersForExactCatalogType: { clothing_subcategory_ids: [11, 12] } },
  ],
])('another item for an outfit of origin %s comes from %s', async (origin, name, params) => {
  const fixed = [{ replacement_subcategory_ids: [] }, { coordinates: [0, 0] as never }];
  const items = [item(), ...fixed.map((changes, n) => item({ look_clothing_item_id: 2 + n, ...changes }))];
  const app = await renderApp(<LookCard lookItem={makeLook({ origin, items })} />);
  edit(app);
  fireEvent.press(app.getByLabelText('Replace this item')); // the only one
  expect(app.openScreen()).toMatchObject({ name, params });
});

test('a replaced item shows on all cards of the outfit at once; one that fails changes nothing and is said', async () => {
  const look = makeLook({ look_id: 7, items: [item()] });
  const changed: Look = {
    ...look,
    preview: { slices_info: [{ url: '/r2/looks/7.jpeg', width: 9, height: 9, title: '' }] },
  };
  const cards = (
    <>
      <LookCard lookItem={look} />
      <OutfitsBlockItem lookItem={look} />
    </>
  );
  const app = await renderApp(cards, { replies: { 'PATCH profiles/me/looks/7': 500 } });
  edit(app);
  fireEvent.press(app.getByLabelText('Replace this item'));
  await act(() => replaceLookItem({ clothingItemId: 5 }));
  expect(alerts).toHaveLength(1);
  expect(pictures(app)).toEqual(['storage/looks/7.jpeg']);
  expect(await AsyncStorage.getItem(editedTag)).toBeNull();
  edit(app); // the failed attempt has ended the edit mode

  app.backend.replies['PATCH profiles/me/looks/7'] = changed;
  await act(() => replaceLookItem({ clothingItemId: 5 }));
  expect(app.backend.bodiesOf('PATCH profiles/me/looks/7').at(-1)).toMatchObject({
    look_item_to_replace_id: 1,
    replacement_clothing_item_id: 5,
  });
  expect(pictures(app)).toEqual(['r2/looks/7.jpeg']);
  expect(await AsyncStorage.getItem(editedTag)).not.toBeNull();
});
