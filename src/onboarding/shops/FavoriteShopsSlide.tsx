import { ScrollView, StyleSheet, View } from 'react-native';
import { fill } from '@/i18n/strings';
import { Loader } from '@/ui/Loader';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { isSameShop, type Shop, withShop } from '../mixWidgetStoresAndPartners';
import { texts } from '../parts/texts';
import { StoreItem } from './StoreItem';
import { useShops, wantedShops } from './useShops';

interface Props {
  selectedShops: readonly Shop[];
  setSelectedShops: (next: (chosen: readonly Shop[]) => readonly Shop[]) => void;
}

/** Shops, of which the user chooses at least three as favorites. */
export function FavoriteShopsSlide({ selectedShops, setSelectedShops }: Props) {
  const styles = useStyles(slideStyles);
  const shops = useShops();
  const isChosen = (shop: Shop) => selectedShops.some((chosen) => isSameShop(chosen, shop));
  return (
    <View style={styles.slide}>
      <View aria-live="polite" style={styles.counter}>
        <Text style={styles.count}>{fill(texts.selected, selectedShops.length, wantedShops)}</Text>
      </View>
      {shops.length === 0 && <Loader style={styles.loader} />}
      <ScrollView contentContainerStyle={styles.shops}>
        {shops.map((shop) => (
          <StoreItem
            key={shop.type + shop.id}
            role="checkbox"
            aria-checked={isChosen(shop)}
            item={shop}
            withBorder={isChosen(shop)}
            onPress={() => setSelectedShops((chosen) => withShop(chosen, shop))}
            style={styles.shop}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center' },
    counter: {
      marginVertical: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.extraSmall,
      borderRadius: borderRadius.round,
      backgroundColor: colors.wardrobeGallery,
    },
    count: { ...text.paragraph1.bold, color: colors.black1 },
    loader: { marginTop: spacing.extraLarge },
    shops: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: spacing.small },
    shop: { width: '33.33%', paddingVertical: spacing.extraSmall },
  });
