import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { Shot } from '@/api/records';
import { GenerateOutfitsButton } from '@/catalog/GenerateOutfitsButton';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Image } from '@/ui/Image';
import { moderateScale } from '@/ui/scale';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CornerButton } from './parts/CornerButton';
import { useGarmentName } from './useGarmentName';

/** A garment in a row, with buttons that lead to outfits with it and to garments that go with it. */
export function WardrobeV2ItemCard({ item: shot, style }: { item: Shot; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const { push } = navigation;
  const nameOf = useGarmentName();
  const { item, image_id } = shot;
  const picture = findSlice(item.slices_info, moderateScale(156))?.url;
  if (!picture) return null;

  const open = () =>
    push(ScreenNames.wardrobeClothingCard, {
      item: shot,
      fromScreen: getCurrentRoute(navigation)?.name,
      hideDescription: true,
      hideMatchPercents: true,
      hideVisitInStore: true,
    });
  return (
    <View style={[styles.card, style]}>
      <JitterTouchableOpacity aria-label={nameOf(item)} onPress={open} style={styles.area}>
        <Image source={{ uri: picture }} alt="" contentFit="contain" style={styles.picture} />
      </JitterTouchableOpacity>
      <CornerButton
        icon="match"
        label={strings.matchesItemsFromWardrobe_navbar}
        corner="topRight"
        onPress={() => push(ScreenNames.matchFromWardrobe, { image_id })}
      />
      <GenerateOutfitsButton garment={item} />
    </View>
  );
}

const cardStyles = ({ borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      width: moderateScale(156),
      height: moderateScale(208),
      borderRadius: borderRadius.medium,
      overflow: 'hidden',
      backgroundColor: 'rgba(0, 0, 0, 0.05)',
    },
    area: { flex: 1, paddingHorizontal: 19, paddingVertical: 10 },
    picture: { flex: 1 },
  });
