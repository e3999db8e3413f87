import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Look } from '@/api/records';
import { SmallClothingCard } from '@/catalog/SmallClothingCard';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import { Text } from '@/ui/Text';
import { spacing, type Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The shops' items in an outfit, two in a row. The user's own garments have no card here. */
export function LookClothingItemsBlock({ look, disablePress }: { look: Look; disablePress?: boolean }) {
  const styles = useStyles(gridStyles);
  const { width } = useWindowDimensions();
  const items = look.items.flatMap(({ clothing_item }) => (clothing_item?.clothing_item_id ? [clothing_item] : []));
  if (items.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {strings.inThisOutfit}
      </Text>
      <View style={styles.grid}>
        {items.map((item, index) => (
          <SmallClothingCard
            key={`${index} ${item.clothing_item_id}`}
            clothingItem={item}
            catalogType={CatalogType.personalStyleMyOutfitsColorInspiration}
            width={(width - 2 * spacing.medium - spacing.small) / 2}
            disablePress={disablePress}
          />
        ))}
      </View>
    </View>
  );
}

const gridStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    block: { paddingHorizontal: spacing.medium },
    title: { ...text.header3.normal, marginBottom: spacing.medium },
    grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.small, rowGap: spacing.large },
  });
