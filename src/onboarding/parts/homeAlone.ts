import { CommonActions } from '@react-navigation/native';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';

/** Leaves nothing but the home tab: no way leads back to what was open. */
export const homeAlone = () =>
  CommonActions.reset({ index: 0, routes: [{ name: ScreenNames.Root, params: { screen: TabsEnum.servicesTab } }] });
