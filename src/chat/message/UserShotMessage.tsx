import { ScrollView } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { useStyles } from '@/ui/useStyles';
import { WardrobeV2ItemCard } from '@/wardrobe/WardrobeV2ItemCard';
import { messageStyles } from './messageStyles';

const mostShown = 10;

/** The user's own garments, side by side. */
export function UserShotMessage({ items }: { items: readonly UserClothingItem[] }) {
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
        <WardrobeV2ItemCard key={item.image_id} item={{ image_id: item.image_id, item, compatibility: {} }} />
      ))}
    </ScrollView>
  );
}
