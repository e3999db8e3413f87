import { useEffect, useId } from 'react';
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
