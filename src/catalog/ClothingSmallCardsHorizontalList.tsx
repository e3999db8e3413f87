import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogFilters } from '@/api/catalogAPI';
import { isIOS } from '@/device/platform';
import { useReturn } from '@/general/activity';
import { checkIsTheSameDay } from '@/general/time';
import { useTimer } from '@/general/timers';
import { knownClothes, liked } from '@/looks/favorites';
import { CatalogType } from '@/state/enums';
import { useShared } from '@/state/sharedState';
import { PagedList } from '@/ui/PagedList';
import { PreloadCatalog } from '@/ui/skeletons';
import { CatalogIsEmpty } from './parts/CatalogIsEmpty';
import { ClothesPlaceholder } from './parts/ClothesPlaceholder';
import { useReloadWhenLiked } from './parts/useReloadWhenLiked';
import { SmallClothingCard } from './SmallClothingCard';
import { useFetchCatalogData } from './useFetchCatalogData';

interface Props {
  /** The row's own filters. They override the user's; null removes a filter that the user has chosen. */
  filtersForExactCatalogType?: CatalogFilters;
  /** By default `basic`. The row of favorites shows only items that are still liked. */
  catalogType?: CatalogType;
  /** Precedes the name of the event that a press on a card sends. */
  eventPrefix?: string;
  /** Shown in the row before the first card. */
  Header?: ReactNode;
}

/** The first items of the catalog for some filters, in a row that stops at each card. It reloads each day. */
export function ClothingSmallCardsHorizontalList({
  filtersForExactCatalogType,
  catalogType = CatalogType.basic,
  eventPrefix,
  Header,
}: Props) {
  const { items, state, isReloading, loadMore, reload } = useFetchCatalogData(
    CatalogType.basicHorizontal,
    filtersForExactCatalogType,
  );
  useReturn((leftAt) => {
    if (!checkIsTheSameDay(leftAt)) void reload();
  });

  const isOfFavorites = catalogType === CatalogType.favorites;
  const favorites = useShared(liked, (all) => (isOfFavorites ? knownClothes(all) : undefined));
  useReloadWhenLiked(favorites, reload);
  if (favorites?.size === 0) return <ClothesPlaceholder />;
  return (
    <PagedList
      horizontal
      items={favorites ? items.filter(({ clothing_item_id }) => favorites.has(clothing_item_id)) : items}
      state={items.length > 0 ? 'ready' : state} // yesterday's items stay if today's couldn't be loaded
      isReloading={isReloading}
      keyOf={({ clothing_item_id }) => clothing_item_id}
      renderItem={(item) => (
        <SmallClothingCard clothingItem={item} catalogType={catalogType} width={width} eventPrefix={eventPrefix} />
      )}
      gap={gap}
      inset={16}
      snapToInterval={width + gap}
      decelerationRate={0}
      header={items.length > 0 && Header}
      loading={<Skeleton />}
      failed={<AfterSkeleton onRetry={loadMore} />}
      empty={<AfterSkeleton />}
    />
  );
}

/**
 * Filters often change one after the other, so an empty row may fill at any moment. It says so only after 3 seconds.
 */
function AfterSkeleton({ onRetry }: { onRetry?: () => void }) {
  const [isOver, setIsOver] = useState(false);
  useTimer(() => setIsOver(true), 3000);
  if (!isOver) return <Skeleton />;
  return <CatalogIsEmpty failed={Boolean(onRetry)} onRetry={onRetry} style={styles.empty} />;
}

/** Takes the place of the cards and is as high as they are: nothing moves when they load. */
const Skeleton = () => (
  <View style={styles.skeleton}>
    <PreloadCatalog width={width} skeletonStyle={styles.first} />
  </View>
);

const width = 156;
const gap = 12;
const cardHeight = isIOS ? 273 : 290;

const styles = StyleSheet.create({
  skeleton: { height: cardHeight, overflow: 'hidden' },
  first: { marginLeft: -2 },
  empty: { height: cardHeight },
});
