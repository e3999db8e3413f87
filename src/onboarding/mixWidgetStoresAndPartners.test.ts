import { isSameShop, mixWidgetStoresAndPartners, withShop } from './mixWidgetStoresAndPartners';

const partner = (partner_id: number, uri?: string) => ({
  ...{ partner_id, title: `P${partner_id}`, display_name: '' },
  static_resource: uri ? [{ uri }] : [],
});
const store = (store_id: number) => ({
  ...{ store_id, name: 's', title: `S${store_id}`, link: '', displayed_link: '', icon_url: 'icon' },
});

test('the catalog’s shops come first, without those that have no emblem', () => {
  const shops = mixWidgetStoresAndPartners({ partners: [partner(1, 'a'), partner(2)], widgetStores: [store(1)] });
  expect(shops.map(({ title }) => title)).toEqual(['P1', 'S1']);
  expect(isSameShop(shops[0], shops[1])).toBe(false); // though both have the id 1
  expect(mixWidgetStoresAndPartners({})).toEqual([]);
});

test('a shop that is pressed again goes, and comes back last', () => {
  const [x, y, z] = mixWidgetStoresAndPartners({ widgetStores: [1, 2, 3].map(store) });
  const chosen = [x, y, z, y].reduce(withShop, []);
  expect(chosen).toEqual([x, z]);
  expect(withShop(chosen, y)).toEqual([x, z, y]);
});
