import { createContext, useContext, useEffect, useId } from 'react';
import { useIsUnderPhoneWindow } from '@/device/phoneWindow';
import { sharedState, useShared } from '@/state/sharedState';

/**
 * The ids of all open sheets, newest last. Sheets cover the whole app, so the newest one shows the banners and toasts.
 */
const openSheets = sharedState<readonly string[]>([], { outlastsUser: true });

/** Registers a sheet as open. Returns whether no other sheet covers it. */
export function useIsNewestSheet(): boolean {
  const id = useId();
  useEffect(() => {
    openSheets.set((all) => [...all, id]);
    return () => openSheets.set((all) => all.filter((other) => other !== id));
  }, [id]);
  return useShared(openSheets, (all) => all.at(-1) === id);
}

/** Whether a sheet lies over the app. */
export const isCovered = () => openSheets.get().length > 0;

/** For the app itself: whether no sheet covers it. */
export const useIsUncovered = () => useShared(openSheets, (all) => all.length === 0);

/** True for everything inside a sheet. */
export const InsideSheet = createContext(false);

/** The sheets that want to open, are open or still slide out, in the order in which they came. */
const waiting = sharedState<readonly string[]>([], { outlastsUser: true });

/**
 * Whether a sheet may open now. Sheets wait for one another and for the phone's own windows: an iPhone opens no window
 * next to another one, nor while one closes, and never tries again. Only a sheet inside another sheet may open over
 * it.
 */
export function useTurn(isWanted: boolean): boolean {
  const id = useId();
  const isInside = useContext(InsideSheet);
  useEffect(() => {
    if (!isWanted || isInside) return;
    waiting.set((all) => [...all, id]);
    return () => waiting.set((all) => all.filter((other) => other !== id));
  }, [isWanted, isInside, id]);
  const isFirst = useShared(waiting, (all) => all[0] === id);
  const isUnderPhoneWindow = useIsUnderPhoneWindow();
  return (isFirst || isInside) && !isUnderPhoneWindow;
}
