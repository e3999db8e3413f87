import { ScrollView } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { SmallClothingCard } from '@/catalog/SmallClothingCard';
import { CatalogType } from '@/state/enums';
import { useStyles } from '@/ui/useStyles';
import { messageStyles } from './messageStyles';

const mostShown = 10;

/** Items from the shops, side by side. "View all" opens the complete list. */
export function CatalogItemsMessage({ items }: { items: readonly ClothingItem[] }) {
  const styles = useStyles(messageStyles);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {items.slice(0, mostShown).map((item) => (
        <SmallClothingCard key={item.clothing_item_id} clothingItem={item} catalogType={CatalogType.basic} />
      ))}
    </ScrollView>
  );
}
