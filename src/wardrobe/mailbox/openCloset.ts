import { navigateByName } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';

/** Shows the tab of the closet, and closes what lies over the tabs. */
export const openCloset = () => navigateByName(ScreenNames.Root, { screen: TabsEnum.wardobeTab });
