import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { WebWidgetSource } from './flows';
import { HangerCircle } from './HangerCircle';
import { useAIStylistV2Context } from './useAIStylistV2Context';
import { useOpenWidgetStore } from './useOpenWidgetStore';

/** The shops whose own sites open inside the app, with the stylist at hand. */
export function ShopWithYou() {
  const styles = useStyles(rowStyles);
  const { fetchWidgetStores } = useHandbooksContext();
  const { setFlow, sendFlowEvent } = useAIStylistV2Context();
  const { navigate } = useTypedNavigation();
  useEffect(() => void fetchWidgetStores(), [fetchWidgetStores]);

  function viewAll() {
    const source = WebWidgetSource.webWidget;
    setFlow(source);
    sendFlowEvent(AnalyticsEventsEnum.AIStylistShoppingAdviceView, { shopOtherStores: true });
    navigate(ScreenNames.webWidgetOnlineShops, { source });
  }
  return (
    <View style={styles.block}>
      <CarouselWrapper
        headerText={strings.browseMatchesOnline}
        headerTextStyle={styles.title}
        onActionButtonPress={viewAll}
      >
        <ShoppingAssistantList />
      </CarouselWrapper>
    </View>
  );
}

export function ShoppingAssistantList() {
  const styles = useStyles(rowStyles);
  const { widgetStores } = useHandbooksContext();
  const openStore = useOpenWidgetStore();
  if (widgetStores.length === 0) return <LoaderShoppingAssistantList />;
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {widgetStores.map((store) => (
        <JitterTouchableOpacity key={store.store_id} onPress={() => openStore(store)} style={styles.store}>
          <View style={styles.circle}>
            <RetryableImage source={{ uri: store.icon_url }} style={styles.icon} />
            <HangerCircle style={styles.corner} iconStyle={styles.badge} iconSize={14} />
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {store.title}
          </Text>
        </JitterTouchableOpacity>
      ))}
    </ScrollView>
  );
}

export function LoaderShoppingAssistantList() {
  const styles = useStyles(rowStyles);
  return (
    <View accessible role="progressbar" aria-label={strings.loading} style={[styles.row, styles.cut]}>
      {[1, 2, 3, 4, 5].map((each) => (
        <View key={each} style={styles.store}>
          <View style={[styles.circle, styles.waiting]} />
          <View style={[styles.bar, styles.waiting]} />
        </View>
      ))}
    </View>
  );
}

const rowStyles = ({ colors, text, spacing, elevation }: Theme) =>
  StyleSheet.create({
    block: { backgroundColor: colors.white },
    title: textSize(24, 29),
    row: { flexDirection: 'row', gap: spacing.medium, paddingHorizontal: spacing.medium, paddingVertical: 4 },
    cut: { overflow: 'hidden' },
    store: { width: 80, alignItems: 'center', gap: spacing.extraSmall },
    circle: { ...elevation[2], width: 80, height: 80, borderRadius: 40, backgroundColor: colors.white },
    icon: { width: 80, height: 80, borderRadius: 40 },
    corner: { position: 'absolute', top: -4, right: -4 },
    badge: { width: 28, height: 28 },
    name: { ...text.paragraph1.normal, textAlign: 'center' },
    waiting: { backgroundColor: colors.gray7 },
    bar: { width: 70, height: 21, borderRadius: 6 },
  });
