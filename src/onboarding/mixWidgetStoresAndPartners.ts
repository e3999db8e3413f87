import type { Partner, WidgetStore } from '@/api/handbooks';

/** A shop of the catalog ('partner'), or one whose own site the app opens ('widgetStore'). */
export type Shop = {
  id: number;
  type: 'partner' | 'widgetStore';
  title: string;
  display_title: string;
  icon_url: string;
  /** Name and address of the shop's own site. Shops of the catalog have none. */
  name?: string;
  link?: string;
};

/** All shops in one list: the catalog's first, without those that have no emblem. */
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

/** Ids are unique only among shops of one kind. */
export const isSameShop = (one: Shop, other: Shop) => one.id === other.id && one.type === other.type;

/** The chosen shops after a press on one: it is added, or removed if it was chosen. */
export function withShop(chosen: readonly Shop[], shop: Shop): readonly Shop[] {
  const others = chosen.filter((other) => !isSameShop(other, shop));
  return others.length < chosen.length ? others : [...chosen, shop];
}
