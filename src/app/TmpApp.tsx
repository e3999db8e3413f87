import { preventAutoHideAsync } from 'expo-splash-screen';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { AccountProvider } from '@/api/AccountProvider';
import { HandbooksProvider } from '@/api/HandbooksProvider';
import { NetworkProvider } from '@/api/NetworkProvider';
import { DialogHost } from '@/device/dialog';
import { KivNavigationContainer } from '@/navigation/KivNavigationContainer';
import { LinkingOperator } from '@/navigation/LinkingOperator';
import { NavigationRulesProvider } from '@/navigation/NavigationRulesProvider';
import { NavigationParamsProvider } from '@/state/NavigationParamsProvider';
import { StorageProvider } from '@/state/StorageProvider';
import { useCountSessionStart, useInitSmartLook } from '@/telemetry/recording';
import { useSendReportsOnLeaving } from '@/telemetry/useSendReportsOnLeaving';
import { ModalProvider } from '@/ui/ModalProvider';
import { NotificationHost } from '@/ui/NotificationHost';
import { ToastProvider } from '@/ui/ToastProvider';
import { UserThemeProvider } from '@/ui/UserThemeProvider';
import { App } from './App';
import { CrashWatch } from './CrashWatch';
import { InAppErrorComponent } from './InAppErrorComponent';
import { SplashProvider } from './SplashProvider';
import { started, store } from './start';
import { useReloadTasks } from './useReloadTasks';

/** Around all screens, from the outside in: each may read what stands above it. */
const providers: ComponentType<{ children: ReactNode }>[] = [
  NavigationParamsProvider,
  AccountProvider,
  UserThemeProvider,
  StorageProvider,
  HandbooksProvider,
  ToastProvider,
  KivNavigationContainer, // what follows waits for the first screen to be known
  ModalProvider,
  LinkingOperator,
  NavigationRulesProvider,
  NotificationHost,
  InAppErrorComponent,
];

LogBox.ignoreAllLogs();
preventAutoHideAsync().catch(() => {}); // the phone's own launch picture stays until there is something to see

/** The root of the app. */
export function TmpApp() {
  const [isStarted, setIsStarted] = useState(false);
  useEffect(() => void started.then(() => setIsStarted(true)), []);
  useInitSmartLook();
  useSendReportsOnLeaving();
  useReloadTasks(store);
  const countSessionStart = useCountSessionStart();
  useEffect(() => void countSessionStart(), [countSessionStart]);

  return (
    <CrashWatch>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <NetworkProvider>
          <StoreProvider store={store}>
            <SplashProvider>
              {isStarted && providers.reduceRight((inside, Provider) => <Provider>{inside}</Provider>, <App />)}
            </SplashProvider>
          </StoreProvider>
        </NetworkProvider>
        <DialogHost />
      </SafeAreaProvider>
    </CrashWatch>
  );
}
