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

/** Contains all screens. Its children render only when it is known with which screen the app opens. */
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

/** Goes back one screen. Returns false if there is nothing to go back to. */
function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** Reports to analytics that the app was opened, as soon as the user is known, and again when the user changes. */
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
