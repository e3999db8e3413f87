import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogFilters } from '@/api/catalogAPI';
import type { ClothingItem } from '@/api/records';
import { knownClothes, liked } from '@/looks/favorites';
import { CatalogType } from '@/state/enums';
import { useShared } from '@/state/sharedState';
import { ErrorBox } from '@/ui/ErrorBox';
import { PagedList } from '@/ui/PagedList';
import { PageEnd } from '@/ui/PageScroll';
import { getScreenSize } from '@/ui/scale';
import { SmallClothingCard } from '../SmallClothingCard';
import { useFetchCatalogData } from '../useFetchCatalogData';
import { CatalogIsEmpty } from './CatalogIsEmpty';
import { ClothingSmallItemNew } from './ClothingSmallItemNew';
import { usePressItem } from './usePressItem';
import { useReloadWhenLiked } from './useReloadWhenLiked';

interface Props {
  catalogType: CatalogType;
  /** The list's own filters. They override the user's. */
  filtersForExactCatalogType?: CatalogFilters;
  /** Shown in the place of the first item, in the size of an item. */
  firstCell?: ReactNode;
  header?: ReactNode;
}

type Cell = ClothingItem | typeof first;
const first = { clothing_item_id: 0 };

/** The items of one kind in two columns. The kind also decides what a press on an item does. */
export function CatalogFlatList({ catalogType, filtersForExactCatalogType: own, firstCell, header }: Props) {
  const { error, attempt, items, ...list } = useFetchCatalogData(catalogType, own);
  const press = usePressItem(catalogType, own, Boolean(firstCell));

  const isOfFavorites = catalogType === CatalogType.favorites;
  const favorites = useShared(liked, (all) => (isOfFavorites ? knownClothes(all) : undefined));
  useReloadWhenLiked(favorites, list.reload);
  const shown = favorites ? items.filter(({ clothing_item_id }) => favorites.has(clothing_item_id)) : items;
  const cells: Cell[] = firstCell && items.length > 0 ? [first, ...items] : shown;
  return (
    <View style={styles.list}>
      <PagedList
        {...list}
        header={header}
        items={cells}
        keyOf={({ clothing_item_id }) => clothing_item_id}
        renderItem={(cell) => {
          if (!('images' in cell)) return firstCell;
          if (catalogType === CatalogType.dezovUrHorizontal)
            return <ClothingSmallItemNew clothingItem={cell} onPress={press} />;
          return (
            <SmallClothingCard
              clothingItem={cell}
              catalogType={catalogType}
              width={width}
              isTrendyItem={catalogType === CatalogType.trendyLooks || (Boolean(firstCell) && cell.is_in_trend)}
              onPress={press}
            />
          );
        }}
        handsCardsOn
        columns={2}
        gap={gap}
        rowGap={22}
        inset={gap}
        footer={<PageEnd />}
        contentContainerStyle={styles.content}
        failed={<CatalogIsEmpty failed onRetry={list.loadMore} />}
        empty={<CatalogIsEmpty favoriteMode={isOfFavorites} />}
      />
      <ErrorBox errorText={error} random={attempt} />
    </View>
  );
}

const gap = 14;
const width = (getScreenSize().width - 3 * gap) / 2;
/** The size of an item's picture, and so of the first cell's card. */
export const picture = { width, height: (width * 4) / 3 };

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingTop: 8 } });
