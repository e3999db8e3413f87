import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WebPage } from '@/device/WebPage';
import type { Place } from '@/device/webPageProps';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { useFade } from '@/ui/motion/useFade';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useBackCloses } from '@/ui/useBackCloses';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import type { WebShopParams } from '../screens';
import { useAIStylistV2Context } from '../useAIStylistV2Context';
import { ShopNotReached } from './ShopNotReached';
import { ShopWithStylistTip } from './ShopWithStylistTip';
import { isOfShop } from './shopSite';
import { useBadges } from './useBadges';
import { useShyHeader } from './useShyHeader';
import { WebViewNavigationBottomBar } from './WebViewNavigationBottomBar';

/** A shop's own site, where the stylist judges the items. */
export default function WebWidgetShopScreen({ route }: ScreenProps<WebShopParams>) {
  const { link, shopTitle } = route.params;
  const styles = useStyles(pageStyles);
  const [place, setPlace] = useState<Place>({ url: link, canGoBack: false, canGoForward: false });
  const [hasFailed, setHasFailed] = useState(false);
  const { isHidden, onScroll } = useShyHeader();
  const opacity = useFade(!isHidden, 300);
  const goBack = useGoBack();
  const { page, hear, greet } = useBadges(route.params);
  const { sendFlowEvent } = useAIStylistV2Context();
  const reportView = useEffectEvent(() =>
    sendFlowEvent(AnalyticsEventsEnum.AIWebWidgetStoreView, { store: shopTitle }),
  );
  useEffect(() => reportView(), []);

  function arrive(next: Place) {
    setPlace(next);
    onScroll(0); // a new page begins at its top, and may be too short to scroll
    greet(next.url);
  }
  useBackCloses(place.canGoBack, () => page.current?.goBack()); // goes back one page of the shop at a time
  return (
    <SafeAreaView style={styles.page}>
      <Animated.View style={{ opacity }}>
        <NavBar title={shopTitle} hideBackButton isMinSize={isHidden}>
          <DarkCloseButton onPress={() => !isHidden && goBack()} style={styles.close} />
        </NavBar>
      </Animated.View>
      <ShopWithStylistTip shopName={shopTitle} />
      <View style={styles.site}>
        <WebPage
          ref={page}
          uri={link}
          mayLoad={(url) => isOfShop(link, url)}
          onPlace={arrive}
          onLoad={() => setHasFailed(false)} // the user may have gone back to a page that had loaded
          onFail={() => {
            setHasFailed(true);
            onScroll(0);
          }}
          onMessage={hear}
          onScroll={onScroll}
        />
        {hasFailed && (
          <ShopNotReached
            onRetry={() => {
              setHasFailed(false);
              page.current?.reload();
            }}
          />
        )}
        <WebViewNavigationBottomBar
          canGoBack={place.canGoBack}
          canGoForward={place.canGoForward}
          onBack={() => page.current?.goBack()}
          onForward={() => page.current?.goForward()}
        />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    close: { marginRight: spacing.extraSmall },
    site: { flex: 1 },
  });
