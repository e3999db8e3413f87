import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { LikeButton } from '@/looks/LikeButton';
import { useIsFavorite } from '@/looks/useFavoritesContext';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Frost } from '@/ui/Frost';
import { Icon } from '@/ui/icons/Icon';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { GenerateOutfitsButton } from './GenerateOutfitsButton';
import { ClothingSmallItemBarPriceRow, ClothingSmallItemDescription } from './ItemTexts';
import { pictureFor } from './parts/itemPicture';
import { type PressedCard, usePressedCard } from './parts/usePressedCard';

interface Props {
  clothingItem: ClothingItem;
  /** The kind of the list that the card is in. */
  catalogType?: CatalogType;
  /** By default, half of the window's width. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  /** By default, opens the item's page. */
  onPress?: (card: PressedCard) => void;
  /** Precedes the name of the event that a press sends. */
  eventPrefix?: string;
  /** The card can't be pressed. */
  disablePress?: boolean;
  /** Shows the badge of items in trend. */
  isTrendyItem?: boolean;
}

const halfWidth = getScreenSize().width / 2;

/** An item of a shop: its picture with the heart and a button for outfits, what it is, and its price. */
export function SmallClothingCard({ clothingItem, catalogType, width = halfWidth, style, ...props }: Props) {
  const styles = useStyles(cardStyles);
  const { trends } = useExperiments();
  const isLiked = useIsFavorite('clothes', clothingItem.clothing_item_id);
  const press = usePress({ clothingItem, catalogType, ...props });

  const address = pictureFor(clothingItem.images);
  const picture = { width, height: (width * 4) / 3 }; // the shops' pictures have this shape
  return (
    <View style={[{ width }, style]}>
      <JitterTouchableOpacity onPress={props.disablePress ? undefined : press}>
        <View style={[styles.picture, picture]}>
          {address ? <RetryableImage source={{ uri: address }} contentFit="contain" style={styles.whole} /> : null}
          <View style={[styles.whole, styles.veil]} />
        </View>
        <ClothingSmallItemDescription clothingItem={clothingItem} />
        <ClothingSmallItemBarPriceRow clothingItem={clothingItem} />
      </JitterTouchableOpacity>
      <View style={[styles.layers, picture]}>
        {catalogType !== CatalogType.addToWardrobe && (
          <LikeButton itemId={clothingItem.clothing_item_id} isLiked={isLiked} isBlurred style={styles.heart} />
        )}
        {trends.value && props.isTrendyItem && <Trendy />}
        {!props.disablePress && <GenerateOutfitsButton clothingItem={clothingItem} />}
      </View>
    </View>
  );
}

function usePress({ clothingItem, catalogType, onPress, eventPrefix = '' }: Props) {
  const card = usePressedCard(clothingItem);
  const { trends } = useExperiments();
  const navigation = useTypedNavigation();
  return () => {
    const source = getCurrentRoute(navigation)?.name;
    KivAnalytics.sendEvent(eventPrefix + AnalyticsEventsEnum.clickSmallClothingCard, {
      source,
      subCategoryId: clothingItem.clothing_subcategory_id,
      ...(trends.value && clothingItem.is_in_trend && { trendy: true }),
    });
    if (onPress) onPress(card);
    else navigation.push(ScreenNames.clothingCard, { ...card, fromScreen: source, catalogType, eventPrefix });
  };
}

/** The badge of items in trend. */
export function Trendy({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(cardStyles);
  return (
    <View style={[styles.badge, style]}>
      <Frost intensity={12} color="#FFFFFFCC" borderRadius={100} />
      <Icon name="trend" size={15} />
      <Text style={styles.badgeText}>{strings.inTrend}</Text>
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    picture: { marginBottom: 8, borderRadius: borderRadius.small, overflow: 'hidden' },
    whole: StyleSheet.absoluteFill,
    veil: { backgroundColor: colors.semiTransparent },
    layers: { position: 'absolute', pointerEvents: 'box-none' },
    heart: { position: 'absolute', top: 8, right: 8 },
    badge: {
      position: 'absolute',
      bottom: 8,
      left: 12,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.ultraSmall,
      paddingVertical: spacing.ultraSmall,
      paddingHorizontal: spacing.extraSmall,
    },
    badgeText: { ...text.paragraph1.bold, color: colors.black1 },
  });
