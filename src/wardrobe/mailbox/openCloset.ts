import { navigateByName } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';

/** Opens the tab of the closet, and closes the screens above the tabs. */
export const openCloset = () => navigateByName(ScreenNames.Root, { screen: TabsEnum.wardobeTab });
