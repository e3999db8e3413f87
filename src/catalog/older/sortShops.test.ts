import type { Shop } from '@/onboarding/mixWidgetStoresAndPartners';
import { sortShops } from './sortShops';

const shop = (name: string): Shop => ({
  id: Number(name.slice(1)),
  type: name.startsWith('p') ? 'partner' : 'widgetStore',
  ...{ title: name, display_title: '', icon_url: '' },
});
const shops = ['p1', 'p2', 's11', 's12', 's13'].map(shop);

test.each([
  [{}, {}, 'p1 s11 p2 s12 s13'],
  [{ 2: 1 }, { 13: 0 }, 's13 p2 p1 s11 s12'],
  [{ 2: 0, 11: 1 }, {}, 'p2 p1 s11 s12 s13'], // a partner and a store may have the same number
])('favorites %o and %o', (favorite_partner_ids, favorite_widget_store_ids, order) => {
  const sorted = sortShops(shops, { favorite_partner_ids, favorite_widget_store_ids });
  expect(sorted.map(({ title }) => title).join(' ')).toBe(order);
});
