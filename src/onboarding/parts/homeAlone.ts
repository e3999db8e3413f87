import { CommonActions } from '@react-navigation/native';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';

/** Resets the navigation to the home tab, so that nothing opened before can be reached by going back. */
export const homeAlone = () =>
  CommonActions.reset({ index: 0, routes: [{ name: ScreenNames.Root, params: { screen: TabsEnum.servicesTab } }] });
