import { rememberUser } from '@/api/credentials';
import type { WidgetStore } from '@/api/handbooks';
import { afterwards } from '@/general/timers';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { createStorage } from '@/state/keyValue';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ModalType, useModal } from '@/ui/ModalProvider';
import { WebWidgetSource } from './flows';
import { useAIStylistV2Context } from './useAIStylistV2Context';
import { OnlineShoppingModal } from './webshop/OnlineShoppingModal';

type Store = Partial<Pick<WidgetStore, 'name' | 'title' | 'link'>>;

/** Returns a function that opens a shop's own site inside the app, where the stylist judges the items. */
export function useOpenWidgetStore() {
  const { setFlow, sendFlowEvent } = useAIStylistV2Context();
  const { ifPSCompleted } = usePSCompleted();
  const { navigate } = useTypedNavigation();
  const showOnlineShoppingModal = useOnlineShoppingModal();

  return function openStore({ name = '', title = '', link = '' }: Store) {
    const source = WebWidgetSource.webWidget;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogClickShopByStore, { store: name });
    setFlow(source);
    sendFlowEvent(AnalyticsEventsEnum.AIStylistStoreView, { store: title, shopOtherStores: true });
    ifPSCompleted(() => {
      showOnlineShoppingModal();
      navigate(ScreenNames.webWidgetShop, { link, shopTitle: title, switchKey: name, source });
    });
  };
}

const restMs = 500;

/**
 * Returns a function that explains how to shop with the stylist: only the first time that a shop opens or, in one
 * experiment, every time.
 */
export function useOnlineShoppingModal() {
  const { catalogShops } = useExperiments();
  const { setupModal } = useModal();
  const explain = () => setupModal({ element: <OnlineShoppingModal />, modalType: ModalType.onlineShopping });

  async function explainOnce() {
    const wasShown = createStorage('OnlineShoppingModal');
    if (await wasShown.getItem()) return;
    await wasShown.setItem('1');
    explain();
  }
  return function showOnlineShoppingModal() {
    if (catalogShops.value) return explain();
    const isSameUser = rememberUser();
    afterwards(() => {
      if (isSameUser()) explainOnce().catch(() => {}); // after a failure it shows with the next shop
    }, restMs);
  };
}
