import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { mixWidgetStoresAndPartners, type Shop } from '@/onboarding/mixWidgetStoresAndPartners';
import { CatalogType } from '@/state/enums';
import { ShopRow } from '@/stylist/ShopRow';
import { useOpenWidgetStore } from '@/stylist/useOpenWidgetStore';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { sortShops } from './sortShops';

/** All shops: those of the catalog, and those with a site of their own that opens inside the app. */
export default function ShopByStoreVertical() {
  const styles = useStyles(pageStyles);
  const { partnersDynamicIcons: partners, widgetStores } = useHandbooksContext();
  const { settings } = useAccountContext();
  const { navigate } = useTypedNavigation();
  const openStore = useOpenWidgetStore();
  function open(shop: Shop) {
    if (shop.type === 'widgetStore') return openStore(shop);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogClickShopByStore, { store: shop.title });
    navigate(ScreenNames.newCatalogFlatList, {
      title: shop.title,
      catalogType: CatalogType.basic,
      filtersForExactCatalogType: { partner_ids: [shop.id] },
    });
  }
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.shoppingOnline} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {sortShops(mixWidgetStoresAndPartners({ partners, widgetStores }), settings).map((shop) => (
          <ShopRow
            key={shop.type + shop.id}
            title={shop.title}
            icon={shop.icon_url}
            hasStylist={shop.type === 'widgetStore'}
            onPress={() => open(shop)}
          />
        ))}
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { paddingTop: 8, paddingBottom: 50 },
  });
