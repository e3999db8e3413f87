import { ScrollView, StyleSheet } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { ClothingListItem } from '@/catalog/ClothingListItem';
import { useFetchCatalogData } from '@/catalog/useFetchCatalogData';
import { CatalogType } from '@/state/enums';
import { FailedList } from '@/ui/list/states';
import { PreloadCatalog } from '@/ui/skeletons';
import { spacing } from '@/ui/theme';

/** Items from the shops that look like the garment. */
export function SimilarItemsSlide({ garment: { image_id } }: { garment: UserClothingItem }) {
  // include items that don't suit the user
  const filters = { similar_image_id: image_id, use_style_formula: false, wardrobe_match: false };
  const { items, state, loadMore } = useFetchCatalogData(CatalogType.similarItem, filters);
  if (items.length === 0 && state === 'loading') return <PreloadCatalog width={180} />;
  if (items.length === 0 && state === 'failed') return <FailedList onRetry={loadMore} />;
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.row}
    >
      {items.slice(0, 10).map((item) => (
        <ClothingListItem key={item.clothing_item_id} item={item} width={200} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  row: { gap: spacing.medium, paddingHorizontal: spacing.medium },
});
