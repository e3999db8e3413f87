import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { formatItemLocalCurrencyPrice } from '@/i18n/prices';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useKindOf } from '../ItemTexts';
import { type PressedCard, usePressedCard } from './usePressedCard';

interface Props {
  clothingItem: ClothingItem;
  onPress: (card: PressedCard) => unknown;
  /** Shown under the card. */
  children?: ReactNode;
}

/** A small white card, for items of the same style as one that suits the user. */
export function ClothingSmallItemNew({ clothingItem, onPress, children }: Props) {
  const styles = useStyles(cardStyles);
  const card = usePressedCard(clothingItem);
  const sizes = clothingItem.images[0]?.slices_info ?? [];
  const picture = sizes.find(({ width }) => width < limit) ?? sizes.at(-1);
  function press() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.SMResultSameStyle);
    onPress(card);
  }
  return (
    <View style={styles.place}>
      <JitterTouchableOpacity onPress={press} style={styles.card}>
        {picture && <RetryableImage source={{ uri: picture.url }} contentFit="contain" style={styles.picture} />}
        <Text numberOfLines={1} style={styles.kind}>
          {useKindOf(clothingItem)}
        </Text>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.brand}>
            {clothingItem.brand.title}
          </Text>
          <Text numberOfLines={1} style={styles.price}>
            {formatItemLocalCurrencyPrice(clothingItem)}
          </Text>
        </View>
      </JitterTouchableOpacity>
      {children}
    </View>
  );
}

const limit = (PixelRatio.get() * getScreenSize().width) / 1.5;

const cardStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    place: { width: 130, marginRight: 16 },
    card: { height: 200, paddingTop: 8, paddingHorizontal: 8, borderRadius: 12, backgroundColor: colors.white },
    picture: { width: 114, height: 138, marginBottom: 6, borderRadius: 10 },
    kind: { ...text.paragraph2.normal, color: colors.gray2 },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    brand: { ...text.paragraph2.bold, maxWidth: 70 },
    price: text.paragraph2.normal,
  });
