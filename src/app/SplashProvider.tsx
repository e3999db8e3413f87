import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';

const SplashContext = createContext({ showSplashScreen: false, hideSplashScreen: () => {} });

/** The picture over the first screen. Whoever hides it first does so for the whole run. */
export const useSplash = () => useContext(SplashContext);

export function SplashProvider({ children }: { children: ReactNode }) {
  const [showSplashScreen, setShowSplashScreen] = useState(true);
  const hideSplashScreen = () => setShowSplashScreen(false);
  return <SplashContext value={{ showSplashScreen, hideSplashScreen }}>{children}</SplashContext>;
}

/** The splash goes with the given time at the latest, and with the component that counts it. */
export function useSplashTimer(ms: number) {
  const hide = useEffectEvent(useSplash().hideSplashScreen);
  useEffect(() => {
    const timer = setTimeout(() => hide(), ms);
    return () => {
      clearTimeout(timer);
      hide();
    };
  }, [ms]);
}
