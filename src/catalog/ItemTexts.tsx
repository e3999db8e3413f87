import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { ClothingItem } from '@/api/records';
import { isIOS } from '@/device/platform';
import { formatItemLocalCurrencyPrice } from '@/i18n/prices';
import { useExperiments } from '@/state/experiments';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  clothingItem: ClothingItem;
  style?: StyleProp<ViewStyle>;
}

/** What the item is, and its brand. */
export function ClothingSmallItemDescription({ clothingItem, style }: Props) {
  const styles = useStyles(textStyles);
  const { catalogV3 } = useExperiments();
  return (
    <View style={style}>
      <Text numberOfLines={1} style={[styles.kind, catalogV3.value && styles.smallKind]}>
        {useKindOf(clothingItem)}
      </Text>
      <Text numberOfLines={isIOS ? 1 : 2} style={styles.brand}>
        {clothingItem.brand.title}
      </Text>
    </View>
  );
}

/** The name of the item's subcategory, like "Dress". */
export function useKindOf({ clothing_subcategory_id }: ClothingItem): string {
  const { clothingSubcategories } = useHandbooksContext();
  const wanted = Number(clothing_subcategory_id);
  return clothingSubcategories.find((each) => each.clothing_subcategory_id === wanted)?.title_singular ?? '';
}

/** The price, preceded by the former one if it was reduced. */
export function ClothingSmallItemBarPriceRow({ clothingItem, style }: Props) {
  const styles = useStyles(textStyles);
  const { catalogV3 } = useExperiments();
  const size = catalogV3.value && styles.smallPrice;
  const isReduced = Boolean(clothingItem.old_price);
  return (
    <View style={[styles.prices, style]}>
      {isReduced && (
        <Text testID="oldPrice" style={[styles.oldPrice, size]}>
          {formatItemLocalCurrencyPrice(clothingItem, true)}
        </Text>
      )}
      <Text testID="price" style={[styles.price, size, isReduced && styles.reduced]}>
        {formatItemLocalCurrencyPrice(clothingItem)}
      </Text>
    </View>
  );
}

const textStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    kind: { ...text.paragraph1.normal, color: colors.gray2 },
    smallKind: textSize(12, 18),
    brand: { ...text.paragraph1.uppercase, height: moderateScale(isIOS ? 20 : 36) },
    prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.small },
    oldPrice: { ...text.paragraph1.normal, color: colors.gray2, textDecorationLine: 'line-through' },
    price: text.header3.normal,
    smallPrice: textSize(16, 21),
    reduced: { color: colors.primary },
  });
