import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { retrieveData, storeData } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { getToday } from './time';

/** Hears every change of the app's state: "active", "background" and what else the phone reports. */
export function useAppState(handler: (state: AppStateStatus) => void) {
  const hear = useEffectEvent(handler);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => hear(state));
    return () => subscription.remove();
  }, []);
}

/** Whether the app is in front. What is behind has its timers run out as soon as it comes back. */
export function useIsInFront(): boolean {
  const [isInFront, setIsInFront] = useState(true);
  useAppState((state) => setIsInFront(state === 'active'));
  return isInFront;
}

/** Keeps when the user last left the app, for all that use `useReturn`. */
export function useNoteLeaving() {
  useAppState((state) => {
    if (state !== 'active') void storeData(AsyncStorageKeys.leftAt, getToday());
  });
}

/** Calls when the user comes back to the app, with the local date and time at which they left it. */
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
