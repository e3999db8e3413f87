import type { TextKey } from '@/i18n/strings';
import { ActiveTab } from '@/state/activeTab';
import type { StartIconName } from '@/ui/icons/Icon';
import type { TabName } from '../screenNames';

type Tab = {
  title: TextKey;
  icon: StartIconName;
  /** For users in the experiment with the chat in the middle. */
  newIcon: StartIconName;
  activeTab: ActiveTab;
  /** Renders as soon as the first screen is visible, before the user opens the tab. */
  isDrawnAtOnce?: boolean;
};

export const tabs: Record<TabName, Tab> = {
  servicesTab: { title: 'tab_1', icon: 'home', newIcon: 'outfit', activeTab: ActiveTab.main },
  catalogTab: { title: 'tab_2', icon: 'catalog', newIcon: 'handbag', activeTab: ActiveTab.catalog },
  webWidgetTab: {
    title: 'tab_3',
    icon: 'stylist',
    newIcon: 'stylist',
    activeTab: ActiveTab.chat,
    isDrawnAtOnce: true,
  },
  wardobeTab: {
    title: 'tab_4',
    icon: 'hanger',
    newIcon: 'wardrobe',
    activeTab: ActiveTab.wardrobe,
    isDrawnAtOnce: true,
  },
  profileTab: { title: 'tab_5', icon: 'profile', newIcon: 'face', activeTab: ActiveTab.profile },
};
