import { StyleSheet, View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import type { StyleCollection } from '@/api/userClothingItemsAPI';
import { counted, strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useCategoryName } from '../useGarmentName';

/** A garment, surrounded by the first four that go with it. */
export function CollectionItemCard({ item: collection, width = 160 }: { item: StyleCollection; width?: number }) {
  const { item, matching_items, matching_count } = collection;
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const categoryName = useCategoryName();

  const open = () =>
    navigation.navigate(ScreenNames.collectionItemsScreen, {
      id: item.image_id,
      fromScreen: getCurrentRoute(navigation)?.name,
      mlCategory: item.ml_category,
    });
  return (
    <JitterTouchableOpacity
      onPress={matching_count ? open : undefined}
      style={[styles.card, { width, height: 1.35 * width }]}
    >
      <View style={[styles.cells, { height: 0.85 * width }]}>
        {matching_items.slice(0, 4).map((match) => (
          <View key={match.image_id} style={styles.cell}>
            <Picture of={match} />
          </View>
        ))}
        {matching_count > 4 && (
          <View style={styles.more}>
            <Text style={styles.moreText}>+{matching_count - 4}</Text>
          </View>
        )}
        <View style={styles.middle}>
          <View style={styles.circle}>
            <Picture of={item} />
          </View>
        </View>
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {categoryName(item.ml_category)}
      </Text>
      <Text style={styles.count}>{counted(matching_count, strings.item, strings.items)}</Text>
    </JitterTouchableOpacity>
  );
}

function Picture({ of: { slices_info } }: { of: UserClothingItem }) {
  return <Image source={{ uri: slices_info[1]?.url }} alt="" contentFit="contain" style={{ flex: 1 }} />;
}

const cardStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    card: {
      ...elevation[2],
      padding: spacing.extraSmall,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
    cell: {
      width: '48%',
      height: '48%',
      padding: 4,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: 'rgba(0, 0, 0, 0.03)',
    },
    more: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: '49%',
      height: '49%',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.extraSmall,
      backgroundColor: `${colors.black}95`,
    },
    moreText: { ...text.header4.normal, color: colors.white },
    middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    circle: { ...elevation[2], width: 60, height: 60, padding: 12, borderRadius: 30, backgroundColor: colors.white },
    name: { ...text.paragraph1.normal, fontWeight: '500', marginTop: 'auto' },
    count: { ...text.paragraph1.normal, color: colors.darkGray },
  });
