import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { WebWidgetSource } from '../flows';
import { ShopRow } from '../ShopRow';
import type { OnlineShopsParams } from '../screens';
import { useAIStylistV2Context } from '../useAIStylistV2Context';
import { useOpenWidgetStore } from '../useOpenWidgetStore';
import { ShopWithStylistTip } from './ShopWithStylistTip';

/** All shops whose own sites open inside the app. */
export default function OnlineShopsScreen({ route }: ScreenProps<OnlineShopsParams | undefined>) {
  const { title = strings.onlineShopScreen_title2, hideStylistTip } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { widgetStores, fetchWidgetStores } = useHandbooksContext();
  const { setFlow, sendFlowEvent } = useAIStylistV2Context();
  const openStore = useOpenWidgetStore();
  const begin = useEffectEvent(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIWebWidgetAllView);
    sendFlowEvent(AnalyticsEventsEnum.AIV2StoreView); // reports where the user came from, so it goes before `setFlow`
    setFlow(WebWidgetSource.webWidget);
    void fetchWidgetStores();
  });
  useEffect(() => begin(), []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {!hideStylistTip && <ShopWithStylistTip />}
        {widgetStores.map((store) => (
          <ShopRow key={store.store_id} title={store.title} icon={store.icon_url} onPress={() => openStore(store)} />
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
