import { StyleSheet } from 'react-native';
import { anyone } from '@/api/api';
import { postArbitraryData } from '@/api/feedbackAPI';
import { useOpenInAppBrowser } from '@/device/useOpenInAppBrowser';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDay } from '@/telemetry/pushTags';
import { LargeButton } from '@/ui/LargeButton';
import type { ClothingCardParams } from '../screens';

const ofCatalog: (CatalogType | undefined)[] = [
  undefined,
  CatalogType.basic,
  CatalogType.basicHorizontal,
  CatalogType.search,
];

/** Opens the item's page in its shop. */
export function BuyInStoreButton({ clothingItem, catalogType, eventPrefix = '', fromScreen }: ClothingCardParams) {
  const openInBrowser = useOpenInAppBrowser();
  const sendTag = useSendTagOncePerDay(OneSignalTags.lastPressBuyInStore);
  const page = clothingItem.partner_side_url || clothingItem.partner_side_info?.url;
  if (!page) return null;
  function buy() {
    KivAnalytics.sendEvent(eventPrefix + AnalyticsEventsEnum.itemBuyInStore, { fromScreen });
    sendTag();
    const place = ofCatalog.includes(catalogType) ? 'buy_in_store_from_catalog' : 'buy_in_store_from_looks';
    void postArbitraryData({ [place]: clothingItem.clothing_item_id }, anyone);
    void openInBrowser(page);
  }
  return <LargeButton text={strings.visitStore} textWeight="600" onPress={buy} style={styles.button} />;
}

const styles = StyleSheet.create({ button: { width: '95%', alignSelf: 'center', marginVertical: 12 } });
