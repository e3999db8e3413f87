import type { Partner, WidgetStore } from '@/api/handbooks';

/** A shop of the catalog, or one with a site of its own that the app opens. */
export type Shop = {
  id: number;
  type: 'partner' | 'widgetStore';
  title: string;
  display_title: string;
  icon_url: string;
  /** Those of its site; a shop of the catalog has none. */
  name?: string;
  link?: string;
};

/** All shops in one list: first those of the catalog that have an emblem. */
export function mixWidgetStoresAndPartners(lists: { partners?: Partner[]; widgetStores?: WidgetStore[] }): Shop[] {
  const { partners = [], widgetStores = [] } = lists;
  return [
    ...partners.flatMap(({ partner_id, title, display_name, static_resource }): Shop[] => {
      const icon_url = static_resource?.[0]?.uri;
      return icon_url ? [{ id: partner_id, type: 'partner', title, display_title: display_name, icon_url }] : [];
    }),
    ...widgetStores.map(
      ({ store_id, title, displayed_link, icon_url, name, link }): Shop => ({
        ...{ id: store_id, type: 'widgetStore', title, display_title: displayed_link },
        ...{ icon_url, name, link },
      }),
    ),
  ];
}

/** A shop of one kind may have the number of another's. */
export const isSameShop = (one: Shop, other: Shop) => one.id === other.id && one.type === other.type;

/** The choice after a press on the shop. */
export function withShop(chosen: readonly Shop[], shop: Shop): readonly Shop[] {
  const others = chosen.filter((other) => !isSameShop(other, shop));
  return others.length < chosen.length ? others : [...chosen, shop];
}
