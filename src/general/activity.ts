import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { retrieveData, storeData } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { getToday } from './time';

/** Calls the handler at each change of the app's state: "active", "background" and whatever else the phone reports. */
export function useAppState(handler: (state: AppStateStatus) => void) {
  const hear = useEffectEvent(handler);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => hear(state));
    return () => subscription.remove();
  }, []);
}

/**
 * Whether the app is in front. Behind other apps timers don't fire; those that are due by then fire when the app comes
 * back.
 */
export function useIsInFront(): boolean {
  const [isInFront, setIsInFront] = useState(true);
  useAppState((state) => setIsInFront(state === 'active'));
  return isInFront;
}

/** Stores when the user leaves the app, for all components that call `useReturn`. */
export function useNoteLeaving() {
  useAppState((state) => {
    if (state !== 'active') void storeData(AsyncStorageKeys.leftAt, getToday());
  });
}

/** Calls the handler when the user comes back to the app, with the local date and time at which they left it. */
export function useReturn(handler: (leftAt: string) => void) {
  useAppState(async (state) => {
    const leftAt = state === 'active' && (await retrieveData(AsyncStorageKeys.leftAt));
    if (leftAt) handler(leftAt);
  });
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
