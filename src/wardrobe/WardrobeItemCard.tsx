import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Shot } from '@/api/records';
import { ClothingSmallItemBarPriceRow } from '@/catalog/ItemTexts';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CornerButton } from './parts/CornerButton';
import { GarmentPicture } from './parts/GarmentPicture';
import { deleteShot, keepShot } from './parts/keepShot';
import { useShot } from './shots';
import { useGarmentName } from './useGarmentName';

type Props = {
  item: Shot;
  width?: number;
  /** Shows a bin instead of a hanger. */
  binInsteadHanger?: boolean;
  hideButton?: boolean;
  /** By default, opens the garment's page. */
  onPress?: (shot: Shot) => void;
  /** Called when the garment was put into the closet. */
  onChange?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A garment of the closet, in a grid. Its button takes it out of the closet, or puts it back. */
export function WardrobeItemCard({ item, width = 160, binInsteadHanger, hideButton, ...props }: Props) {
  const styles = useStyles(cardStyles);
  const navigation = useTypedNavigation();
  const nameOf = useGarmentName();
  const shot = useShot(item.image_id) ?? item;
  const [busyShot, setBusyShot] = useState<number>();
  const isBusy = busyShot === shot.image_id;
  const { is_liked, additional_info } = shot.item;
  const brand = shot.clothing_item?.brand?.title ?? additional_info.item_brand_name;

  function open() {
    if (props.onPress) return props.onPress(shot);
    const fromScreen = getCurrentRoute(navigation)?.name;
    navigation.push(ScreenNames.wardrobeClothingCard, { item: shot, fromScreen });
  }
  async function change() {
    setBusyShot(shot.image_id);
    if (is_liked) {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeItemRemove);
      await deleteShot(shot.image_id);
    } else if (await keepShot(shot)) props.onChange?.();
    setBusyShot((busy) => (busy === shot.image_id ? undefined : busy));
  }

  return (
    <View style={[{ width }, isBusy && styles.busy, props.style]}>
      <JitterTouchableOpacity disabled={isBusy} onPress={open} style={styles.card}>
        <GarmentPicture item={shot.item} width={width} />
        <Text numberOfLines={1} style={styles.kind}>
          {nameOf(shot.item)}
        </Text>
        {brand ? (
          <Text numberOfLines={1} style={styles.brand}>
            {brand}
          </Text>
        ) : null}
        {shot.clothing_item && <ClothingSmallItemBarPriceRow clothingItem={shot.clothing_item} style={styles.price} />}
      </JitterTouchableOpacity>
      {!hideButton && (
        <View style={[styles.buttons, { width, height: 1.35 * width }]}>
          {binInsteadHanger ? (
            <CornerButton icon="bin" label={strings.editShotScreen_delete} corner="bottomLeft" onPress={change} />
          ) : (
            <CornerButton
              icon="hanger"
              label={strings.addToWardrobe}
              corner="bottomRight"
              isOn={is_liked}
              onPress={change}
            />
          )}
        </View>
      )}
    </View>
  );
}

const cardStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    busy: { opacity: 0.7 },
    card: { flexGrow: 1 },
    buttons: { position: 'absolute', pointerEvents: 'box-none' },
    kind: { ...text.paragraph1.normal, color: colors.darkGray, marginTop: 8 },
    brand: text.paragraph1.uppercase,
    price: { marginTop: 'auto', paddingTop: 6 },
  });
