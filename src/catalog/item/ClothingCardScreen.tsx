import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { fetchClothingItem } from '@/api/catalogAPI';
import { useLatest } from '@/api/latest';
import type { ClothingItem } from '@/api/records';
import { capitalize } from '@/general/capitalize';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { LikeButton } from '@/looks/LikeButton';
import { useIsFavorite } from '@/looks/useFavoritesContext';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { useExperiments } from '@/state/experiments';
import { MatchCard } from '@/stylist/MatchCard';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClothingCardCarousel } from '@/wardrobe/ClothingCardCarousel';
import { ClothingCardDescription } from '@/wardrobe/ClothingCardDescription';
import { HorizontalCatalogItems } from '../HorizontalCatalogItems';
import { useKindOf } from '../ItemTexts';
import { pictureFor } from '../parts/itemPicture';
import type { ClothingCardParams } from '../screens';
import { ViewOutfitsButton } from '../ViewOutfitsButton';
import { BuyInStoreButton } from './BuyInStoreButton';

/** An item of a shop: its pictures, whether it suits the user, other items, and a button that leads to the shop. */
export default function ClothingCardScreen({ route }: ScreenProps<ClothingCardParams>) {
  const { clothingItem, catalogType, eventPrefix = '', fromScreen } = route.params;
  const { clothing_item_id, images } = clothingItem;
  const styles = useStyles(pageStyles);
  const { push } = useTypedNavigation();
  const kind = useKindOf(clothingItem);
  const isLiked = useIsFavorite('clothes', clothing_item_id);
  const fullItem = useFullItem(clothing_item_id);
  useReportView(route.params);
  useSendTagOncePerDayOnFocus(OneSignalTags.lastOpenItemView);

  const openMatches = () =>
    push(ScreenNames.matchFromWardrobeHorizontal, { clothing_item_id, imageUrl: pictures[0]?.url ?? '' });
  const pictures = images.flatMap(({ slices_info }) => slices_info?.[0] ?? []);
  return (
    <SafeAreaView style={styles.page}>
      <NavBar>
        <LikeButton itemId={clothing_item_id} isLiked={isLiked} style={styles.heart} />
      </NavBar>
      <ScrollView showsVerticalScrollIndicator={false}>
        {pictures.length > 0 && <ClothingCardCarousel slices={pictures} preview={pictureFor(images)} />}
        <View style={styles.content}>
          <View style={styles.row}>
            <Text style={styles.kind}>{capitalize(kind)}</Text>
            {clothingItem.look_gen_available && (
              <ViewOutfitsButton item={clothingItem} eventPrefix={eventPrefix} fromScreen={fromScreen} />
            )}
          </View>
          <ClothingCardDescription clothingItem={clothingItem} />
          {fullItem && catalogType !== CatalogType.cosmeticsByColortype && (
            <>
              <MatchCard clothingItem={fullItem} onPressOnWardrobeBlock={openMatches} />
              <OtherItems item={fullItem} />
            </>
          )}
        </View>
      </ScrollView>
      <BuyInStoreButton {...route.params} />
    </SafeAreaView>
  );
}

/**
 * Loads what lists don't know of the item, as how well it suits the user, and again when the user's types change.
 * After a failure the page does without it, while the request is repeated a few times.
 */
function useFullItem(id: number) {
  const { archetype_id, color_type_id } = useAccountContext();
  const [item, setItem] = useState<ClothingItem | null>(null);
  const [failures, setFailures] = useState(0);
  const requests = useLatest();
  function ask() {
    const turn = requests.start();
    void fetchClothingItem({ id, signal: turn.signal }).then((found) => {
      if (!turn.isCurrent()) return;
      if (found) setItem(found);
      setFailures((count) => (found ? 0 : count + 1));
    });
  }
  const begin = useEffectEvent(ask);
  useEffect(() => begin(), [id, archetype_id, color_type_id]);
  useTimer(ask, failures > 0 && failures < 5 ? failures * 2000 : null);
  return item?.clothing_item_id === id ? item : null;
}

function useReportView({ clothingItem, eventPrefix = '', fromScreen }: ClothingCardParams) {
  const { trends } = useExperiments();
  const report = useEffectEvent(() =>
    KivAnalytics.sendEvent(AnalyticsEventsEnum.clothingCardView, {
      catalog_type: eventPrefix,
      from: fromScreen,
      ...(trends.value && clothingItem.is_in_trend && { trendy: true }),
    }),
  );
  useEffect(() => report(), []);
}

/**
 * More items in the same style if this one suits the user or their types are unknown. Otherwise items that suit them
 * better.
 */
function OtherItems({ item: { clothing_item_id, ml_category, compatibility } }: { item: ClothingItem }) {
  const { archetype_id, color_type_id } = useAccountContext();
  const { isPSCompleted } = usePSCompleted();
  return !isPSCompleted || compatibility?.score_compatibility_v2?.match ? (
    <HorizontalCatalogItems
      title={strings.sameStyle}
      catalogType={CatalogType.similarItem}
      catalogFilters={{ similar_item_id: clothing_item_id }}
    />
  ) : (
    <HorizontalCatalogItems
      title={strings.betterChoice}
      catalogType={CatalogType.betterChoice}
      catalogFilters={{ archetype_id, color_type_id, ml_category }}
    />
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    heart: { marginRight: spacing.medium },
    content: { padding: spacing.medium, gap: spacing.small },
    row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    kind: { ...text.header4.normal, flexShrink: 1, fontWeight: '400', color: colors.darkGray },
  });
