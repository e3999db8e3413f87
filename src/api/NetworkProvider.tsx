import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { crashReports } from '@/device/crashReports';
import { useCheckIfRecentlyWentFromBackground } from '@/general/activity';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { networkErrorDebugger } from './api';
import { connectNetworkFlags } from './networkFlags';
import { sendWaiting } from './outbox';

export { setIsPoorNetworkRef, setIsSlowStaticRef } from './networkFlags';

// otherwise it would call a server each minute, for a result that nothing reads
NetInfo.configure({ reachabilityShouldRun: () => false });

type Network = {
  /** True while requests are being repeated. */
  isPoorNetwork: boolean;
  isSlowStaticLoading: boolean;
  setIsPoorNetwork: (isPoor: boolean) => void;
  setSlowStaticLoading: (isSlow: boolean) => void;
  /** True if the app started offline and hasn't been online since. */
  isLaunchedWithoutNetwork: boolean;
  /** Call it with the result of a connection check. True ends `isLaunchedWithoutNetwork`. */
  setIsNetworkAvailable: (isAvailable: boolean) => void;
  /** True if the user came back to the app within the last three seconds. */
  isRecentlyWentFromBackground: boolean;
};

const NetworkProviderContext = createContext<Network>({
  isPoorNetwork: false,
  isSlowStaticLoading: false,
  setIsPoorNetwork() {},
  setSlowStaticLoading() {},
  isLaunchedWithoutNetwork: false,
  setIsNetworkAvailable() {},
  isRecentlyWentFromBackground: false,
});

export const useNetworkProviderContext = () => useContext(NetworkProviderContext);

export function NetworkProvider({ children }: { children: ReactNode }) {
  const [isPoorNetwork, setIsPoorNetwork] = useState(false);
  const [isSlowStaticLoading, setSlowStaticLoading] = useState(false);
  const [isLaunchedWithoutNetwork, setIsLaunchedWithoutNetwork] = useState(false);
  const { isRecentlyWentFromBackground } = useCheckIfRecentlyWentFromBackground();

  const setIsNetworkAvailable = (isAvailable: boolean) => {
    if (isAvailable) setIsLaunchedWithoutNetwork(false);
  };

  const onChange = useEffectEvent(({ isConnected }: NetInfoState) => {
    if (isConnected) {
      setIsLaunchedWithoutNetwork(false);
      void sendWaiting();
    } else if (!isRecentlyWentFromBackground) reportOffline('net_info_listener', isConnected);
  });

  useEffect(() => {
    connectNetworkFlags(setIsPoorNetwork, setSlowStaticLoading);
    let hasBeenOnline = false;
    const stop = NetInfo.addEventListener((state) => {
      if (state.isConnected) hasBeenOnline = true;
      onChange(state);
    });
    NetInfo.fetch().then(
      ({ isConnected }) => {
        if (isConnected || hasBeenOnline) return;
        reportOffline('net_info_refreshed', isConnected);
        setIsLaunchedWithoutNetwork(true);
      },
      () => {}, // the connection is unknown, so the app goes on as if there were one
    );
    return stop;
  }, []);

  useEffect(() => {
    if (!isPoorNetwork && !isSlowStaticLoading) return;
    crashReports.message('slow_network', { slowRequests: isPoorNetwork, slowStaticLoad: isSlowStaticLoading });
  }, [isPoorNetwork, isSlowStaticLoading]);

  const network = {
    isPoorNetwork,
    isSlowStaticLoading,
    setIsPoorNetwork,
    setSlowStaticLoading,
    isLaunchedWithoutNetwork,
    setIsNetworkAvailable,
    isRecentlyWentFromBackground,
  };
  return <NetworkProviderContext value={network}>{children}</NetworkProviderContext>;
}

const reportOffline = (state: 'net_info_refreshed' | 'net_info_listener', isConnected: boolean | null) =>
  networkErrorDebugger.queueReport({ state, timestamp: Date.now(), request_key: Math.random(), data: { isConnected } });

const problemsPopUp = {
  showUnexpectedProblemPopUp: () => showError(strings.somethingWentWrong),
  showNetworkNotAvailablePopUp: () => showError(strings.badConnection),
};

/** Shows a message over any screen, for failures for which the screen has no text of its own. */
export const useShowNetworkProblemsPopUp = () => problemsPopUp;
