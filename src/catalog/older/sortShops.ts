import type { Account } from '@/api/account';
import type { Shop } from '@/onboarding/mixWidgetStoresAndPartners';

type Favorites = Pick<Account['settings'], 'favorite_partner_ids' | 'favorite_widget_store_ids'>;

/**
 * The user's favorites in their order, then the others: shops of the catalog and shops with a site of their own in
 * turns.
 */
export function sortShops(shops: Shop[], { favorite_partner_ids, favorite_widget_store_ids }: Favorites): Shop[] {
  const places = { partner: favorite_partner_ids, widgetStore: favorite_widget_store_ids };
  const placeOf = ({ type, id }: Shop) => places[type]?.[id] as number;
  const isFavorite = (shop: Shop) => Number.isInteger(placeOf(shop));
  const favorites = shops.filter(isFavorite).sort((one, other) => placeOf(one) - placeOf(other));
  const others = (type: Shop['type']) => shops.filter((shop) => shop.type === type && !isFavorite(shop));
  const [partners, stores] = [others('partner'), others('widgetStore')];
  const longer = Array.from({ length: Math.max(partners.length, stores.length) });
  return [...favorites, ...longer.flatMap((_, i) => [partners[i], stores[i]].filter(Boolean))];
}
