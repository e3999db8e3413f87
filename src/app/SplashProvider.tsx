import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';

const SplashContext = createContext({ showSplashScreen: false, hideSplashScreen: () => {} });

/** The picture over the first screen. Once hidden, it stays hidden for the whole run. */
export const useSplash = () => useContext(SplashContext);

export function SplashProvider({ children }: { children: ReactNode }) {
  const [showSplashScreen, setShowSplashScreen] = useState(true);
  const hideSplashScreen = () => setShowSplashScreen(false);
  return <SplashContext value={{ showSplashScreen, hideSplashScreen }}>{children}</SplashContext>;
}

/** Hides the splash picture after `ms` milliseconds, or earlier if the component unmounts. */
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
