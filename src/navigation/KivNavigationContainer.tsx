import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { hideAsync } from 'expo-splash-screen';
import { type ReactNode, useEffect, useRef } from 'react';
import { useAppStartCall } from '@/api/appStart';
import { watchBrowserBack } from '@/device/back';
import { productAnalytics } from '@/device/productAnalytics';
import { useAppState } from '@/general/activity';
import { whenUserChanges } from '@/state/sharedState';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { basicColors } from '@/ui/colors';
import { BlackScreen } from './BlackScreen';
import { closeScreens } from './closeScreens';
import { navigationRef } from './navigate';
import { ScreenNames, TabsEnum } from './screenNames';
import { useInitialScreen } from './useInitialScreen';

/** Holds all screens. What is inside exists only once it is known which of them the app opens with. */
export function KivNavigationContainer({ children }: { children: ReactNode }) {
  const { initialRoute } = useInitialScreen();
  const postAppStart = useAppStartCall();
  useAppState((state) => {
    if (state === 'active') void postAppStart(true);
  });
  useReportOpening();
  useEffect(() => watchBrowserBack(goBack), []);
  useEffect(() => whenUserChanges(closeScreens), []);
  useEffect(() => void hideAsync().catch(() => {}), []);

  if (initialRoute === undefined) return <BlackScreen />;
  const home = { name: ScreenNames.Root, params: { screen: TabsEnum.servicesTab } };
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }} // the browser shows the app's name, not the screens' own
      initialState={{ routes: initialRoute ? [home, initialRoute] : [home] }}
    >
      {children}
    </NavigationContainer>
  );
}

/** False when there is nothing to go back to. */
function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** Tells analytics that the app was opened, once it knows by whom, and again when that is someone else. */
function useReportOpening() {
  const told = useRef<string>(undefined);
  useEffect(() => {
    const user = productAnalytics.userId();
    if (!user || user === told.current) return;
    told.current = user;
    KivAnalytics.sendEvent(KivAmplitudeAnalyticsEventsEnum.app_open);
  });
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: basicColors.white } };
