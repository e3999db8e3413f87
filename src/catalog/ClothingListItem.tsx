import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { capitalize } from '@/general/capitalize';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClothingSmallItemBarPriceRow, useKindOf } from './ItemTexts';

/** An item of a shop, without the heart and the button for outfits. A press opens its page. */
export function ClothingListItem({ item, width = 160 }: { item: ClothingItem; width?: number }) {
  const styles = useStyles(itemStyles);
  const [inWardrobe, setInWardrobe] = useState(item.in_wardrobe);
  const navigation = useTypedNavigation();
  const sizes = item.images[0]?.slices_info ?? [];
  const picture = sizes.find(({ title }) => title === 'middle') ?? sizes[0];
  function open() {
    const fromScreen = getCurrentRoute(navigation)?.name;
    navigation.push(ScreenNames.clothingCard, { clothingItem: item, inWardrobe, setInWardrobe, fromScreen });
  }
  return (
    <JitterTouchableOpacity onPress={open} style={{ width }}>
      <View style={[styles.picture, { height: width * 1.35 }]}>
        {picture && <RetryableImage source={{ uri: picture.url }} contentFit="contain" style={styles.whole} />}
        <View style={[styles.whole, styles.veil]} />
      </View>
      <Text numberOfLines={1} style={styles.kind}>
        {capitalize(useKindOf(item))}
      </Text>
      <Text numberOfLines={1} style={styles.brand}>
        {item.brand.title}
      </Text>
      <ClothingSmallItemBarPriceRow clothingItem={item} />
    </JitterTouchableOpacity>
  );
}

const itemStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    picture: { marginBottom: 8, borderRadius: 20, overflow: 'hidden' },
    whole: StyleSheet.absoluteFill,
    veil: { backgroundColor: colors.semiTransparent },
    kind: { ...text.paragraph1.normal, color: colors.darkGray },
    brand: { ...text.paragraph1.normal, marginBottom: 8 },
  });
