import { createContext, useContext, useEffect, useId } from 'react';
import { useIsUnderPhoneWindow } from '@/device/phoneWindow';
import { sharedState, useShared } from '@/state/sharedState';

/** Sheets lie over the whole app, so banners and toasts are drawn in the newest one. */
const openSheets = sharedState<readonly string[]>([], { outlastsUser: true });

/** For a sheet: whether none covers it. */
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

/** For the app itself. */
export const useIsUncovered = () => useShared(openSheets, (all) => all.length === 0);

/** Tells the sheets inside a sheet where they stand. */
export const InsideSheet = createContext(false);

/** The sheets that want to be seen or are still sliding out, in the order in which they came. */
const waiting = sharedState<readonly string[]>([], { outlastsUser: true });

/**
 * Whether a sheet may open. One comes after the other, and after the phone's own windows: iPhones open none beside another
 * one, nor while it closes, and never try again. Only a sheet inside another one lies over it.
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
