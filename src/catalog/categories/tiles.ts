import type { CatalogFilters } from '@/api/catalogAPI';
import type { ClothingCategory, ClothingSubcategory } from '@/api/handbooks';
import { strings } from '@/i18n/strings';
import { navigationRef, pushByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogDataType, CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { CatalogTile } from '../screens';

/** Make-up has its own kind of lists, and no entry for the whole category. */
export const cosmeticsId = 9;

type Given = {
  /** The kind of the lists that the entries open. */
  catalogType: CatalogType;
  /** Filters that all these lists share. */
  filters: CatalogFilters;
  categories: ClothingCategory[];
  subcategories: ClothingSubcategory[];
  /**
   * `subcategories` is only a selection. The entry for a whole category then shows those of its subcategories that are
   * in it.
   */
  isPart?: boolean;
};

/** An entry for each whole category, then all subcategories. */
export function getSubcategoriesData(given: Given): CatalogTile[] {
  const { catalogType, filters, categories, subcategories } = given;
  const wholes = categories
    .filter(({ clothing_category_id }) => clothing_category_id !== cosmeticsId)
    .map(({ clothing_category_id, ordering, title: category }): CatalogTile => {
      const title = allOf(category);
      return {
        title,
        ordering: ordering - 1000,
        clothing_category_id,
        clothing_subcategory_ids: idsIn(subcategories, clothing_category_id),
        onPress: () => openList(title, wholeOf(clothing_category_id, given), catalogType),
      };
    });
  const parts = subcategories.map(
    ({ clothing_subcategory_id, clothing_category_id, title, ordering }): CatalogTile => ({
      title,
      ordering,
      clothing_category_id,
      clothing_subcategory_ids: [clothing_subcategory_id],
      onPress: (kind = catalogType) =>
        openList(title, { ...filters, clothing_subcategory_ids: [clothing_subcategory_id] }, kind),
    }),
  );
  return sorted([...wholes, ...parts]);
}

/** "All clothing". In the other languages the words can't be joined like that: "Kleidung – alle". */
export const allOf = (category: string) =>
  strings.getLanguage() === 'en_US'
    ? `${strings.all} ${category.toLowerCase()}`
    : `${category} – ${strings.all.toLowerCase()}`;

const idsIn = (subcategories: ClothingSubcategory[], id: number) =>
  subcategories
    .filter(({ clothing_category_id }) => clothing_category_id === id)
    .map(({ clothing_subcategory_id }) => clothing_subcategory_id);

const wholeOf = (clothing_category_id: number, { filters, subcategories, isPart }: Given): CatalogFilters =>
  isPart
    ? { ...filters, clothing_subcategory_ids: idsIn(subcategories, clothing_category_id) }
    : { ...filters, clothing_category_id };

type Ways = {
  /** A heading above the subcategories. */
  heading?: string;
  withTrend?: boolean;
};

/**
 * Entries for everything and for each category. A category with few entries opens its list at once, the others show
 * their subcategories first.
 */
export function getCategoriesData(given: Given, { heading, withTrend }: Ways = {}): CatalogTile[] {
  const { catalogType, filters, categories } = given;
  const rows = getSubcategoriesData(given);
  const everything: CatalogTile = {
    key: 'all',
    title: strings.all,
    ordering: -1,
    onPress: () =>
      pushByName(ScreenNames.newCatalogFlatList, {
        title: strings.all,
        filtersForExactCatalogType: { ...filters, catalog_item_group_size: 4 },
        dependsOnStyleFormula: true,
        catalogType,
      }),
  };
  const trend: CatalogTile = {
    key: 'trend',
    title: strings.inTrend,
    ordering: -1,
    onPress: () => openList(strings.inTrend, { ...filters, is_in_trend: true }, CatalogType.trendyLooks),
  };
  const tiles = categories.map((category): CatalogTile => {
    const { clothing_category_id, title, ordering, look_gen_available } = category;
    const data = rows.filter((row) => row.clothing_category_id === clothing_category_id);
    const isMakeup = clothing_category_id === cosmeticsId;
    return {
      key: keys[category.resource_name] ?? category.resource_name,
      title,
      ordering,
      clothing_category_id,
      look_gen_available,
      onPress() {
        if (data.length < 3) return openList(title, wholeOf(clothing_category_id, given), catalogType);
        const kind = isMakeup ? CatalogType.cosmeticsByColortype : undefined;
        pushByName(ScreenNames.subcatCategories, { title, heading, data, catalogType: kind });
      },
    };
  });
  return sorted([everything, ...(withTrend ? [trend] : []), ...tiles]);
}

const keys: Record<string, string | undefined> = { cosmetic: 'makeup' };

/** New arrivals and sale: two entries that aren't categories of the backend. */
export function getSpecialTiles(given: Given): CatalogTile[] {
  const { catalogType, filters } = given;
  const onSale = { ...filters, is_sale: true };
  const forOutfits = catalogType === CatalogType.willItSuitMe || catalogType === CatalogType.getInspired;
  const categories = given.categories.filter(({ look_gen_available }) => !forOutfits || look_gen_available !== false);
  const activewear: CatalogTile = {
    title: strings.sport,
    ordering: 99,
    onPress: () => openList(strings.sport, { ...onSale, sport: true }, catalogType),
  };
  return [
    {
      key: 'new Arrivals',
      title: strings.newArrivals,
      ordering: 1,
      type: CatalogDataType.newIn,
      onPress() {
        KivAnalytics.sendEvent(AnalyticsEventsEnum.mainNewArrivals, { source: navigationRef.getCurrentRoute()?.name });
        const kind = catalogType === CatalogType.basicHorizontal ? CatalogType.basic : catalogType;
        openList(strings.newArrivals, { ...filters, is_new: true }, kind);
      },
    },
    {
      key: 'sale',
      title: strings.sales,
      ordering: 71794,
      type: CatalogDataType.sales,
      onPress: () =>
        pushByName(ScreenNames.catCategories, {
          title: strings.sales,
          data: [
            ...getCategoriesData({ ...given, categories, filters: onSale }, { heading: strings.sales }),
            activewear,
          ],
        }),
    },
  ];
}

export const sorted = (tiles: CatalogTile[]) => [...tiles].sort((a, b) => a.ordering - b.ordering);

function openList(title: string, filters: CatalogFilters, catalogType: CatalogType) {
  pushByName(ScreenNames.newCatalogFlatList, { title, filtersForExactCatalogType: filters, catalogType });
}
