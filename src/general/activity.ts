import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Hears every change of the app's state: "active", "background" and what else the phone reports. */
export function useAppState(handler: (state: AppStateStatus) => void) {
  const hear = useEffectEvent(handler);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => hear(state));
    return () => subscription.remove();
  }, []);
}

/** Whether the user came back to the app within the last three seconds. */
export function useCheckIfRecentlyWentFromBackground() {
  const [isRecentlyWentFromBackground, setIsRecent] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useAppState((state) => {
    if (state === 'background') clearTimeout(timer.current);
    if (state !== 'active') return;
    setIsRecent(true);
    timer.current = setTimeout(() => setIsRecent(false), 3000);
  });
  return { isRecentlyWentFromBackground };
}
