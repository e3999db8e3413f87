import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CatalogFilters } from '@/api/catalogAPI';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { ErrorBox } from '@/ui/ErrorBox';
import { PagedList } from '@/ui/PagedList';
import { PreloadCatalog } from '@/ui/skeletons';
import { spacing } from '@/ui/theme';
import { ClothingListItem } from './ClothingListItem';
import { CatalogIsEmpty } from './parts/CatalogIsEmpty';
import { useFetchCatalogData } from './useFetchCatalogData';

interface Props {
  title: string;
  catalogType: CatalogType;
  catalogFilters?: CatalogFilters;
  /** Called by the button "View all". Without it there is no such button. */
  onActionButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A titled row of shop items that loads itself, page by page. It extends beyond the margins of the page around it. */
export function HorizontalCatalogItems({ title, catalogType, catalogFilters, onActionButtonPress, style }: Props) {
  const { error, attempt, reload: _pulledNever, ...list } = useFetchCatalogData(catalogType, catalogFilters);
  return (
    <CarouselWrapper
      headerText={title}
      hideActionButton={!onActionButtonPress}
      onActionButtonPress={onActionButtonPress}
      style={[styles.section, style]}
    >
      <PagedList
        {...list}
        horizontal
        keyOf={({ clothing_item_id }) => clothing_item_id}
        renderItem={(item) => <ClothingListItem item={item} width={width} />}
        threshold={1}
        gap={gap}
        inset={spacing.medium}
        snapToInterval={width + gap}
        loading={<PreloadCatalog width={140} />}
        failed={<CatalogIsEmpty failed onRetry={list.loadMore} style={styles.empty} />}
        empty={<CatalogIsEmpty style={styles.empty} />}
      />
      <ErrorBox errorText={error} random={attempt} />
    </CarouselWrapper>
  );
}

interface SameItemsProps {
  /** A garment on a photo. */
  similar_image_id?: number;
  /** An item of a shop. */
  similar_item_id?: number;
  style?: StyleProp<ViewStyle>;
}

/** Items of shops in the same style. */
export const HorizontalSameItems = ({ style, ...catalogFilters }: SameItemsProps) => (
  <HorizontalCatalogItems
    title={strings.sameStyle}
    catalogType={CatalogType.similarItem}
    catalogFilters={catalogFilters}
    style={style}
  />
);

const width = 160;
const gap = 15;

const styles = StyleSheet.create({
  section: { minHeight: 350, marginHorizontal: -spacing.medium },
  empty: { height: 200, marginLeft: spacing.medium },
});
