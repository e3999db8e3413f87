import { preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';
import { Dimensions, LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { NetworkProvider } from '@/api/NetworkProvider';
import { DialogHost } from '@/device/dialog';
import { noticeTouch } from '@/device/phoneWindow';
import { textsAreReady } from '@/i18n/localized';
import { useCountSessionStart, useInitSmartLook } from '@/telemetry/recording';
import { useSendReportsOnLeaving } from '@/telemetry/useSendReportsOnLeaving';
import { latePart } from '@/ui/latePart';
import { CrashWatch } from './CrashWatch';
import { SplashProvider } from './SplashProvider';
import { answered, started, store } from './start';
import { useReloadTasks } from './useReloadTasks';

LogBox.ignoreAllLogs();
preventAutoHideAsync().catch(() => {}); // keeps the phone's own launch picture until there is something to see

/** The larger part of the code. It is read while the backend answers the first requests. */
export const Providers = latePart(async () => {
  await started;
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- import() would make a file of its own, to be fetched
  const read = require('./Providers') as typeof import('./Providers');
  await Promise.all([answered(), textsAreReady()]);
  return read.Providers;
});

/** Browsers report their safe area only after the first render. Until then the whole window counts as safe. */
const wholeWindow = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/** The root of the app. */
export function TmpApp() {
  useInitSmartLook();
  useSendReportsOnLeaving();
  useReloadTasks(store);
  const countSessionStart = useCountSessionStart();
  useEffect(() => void countSessionStart(), [countSessionStart]);

  return (
    <CrashWatch>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow} onTouchStart={noticeTouch}>
        <NetworkProvider>
          <StoreProvider store={store}>
            <SplashProvider>
              <Providers />
            </SplashProvider>
          </StoreProvider>
        </NetworkProvider>
        <DialogHost />
      </SafeAreaProvider>
    </CrashWatch>
  );
}
