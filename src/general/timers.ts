import { useCallback, useEffect, useRef } from 'react';

/** The callback of the latest draw. React 19.2 doesn't renew a `useEffectEvent` in components wrapped in `memo`. */
function useLatestCallback(callback: () => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  return latest;
}

/** Calls once, so many milliseconds after the component was first drawn or `ms` changed; null = not at all. Ends with its screen. */
export function useTimer(callback: () => void, ms: number | null) {
  const latest = useLatestCallback(callback);
  useEffect(() => {
    if (ms === null) return;
    const timer = setTimeout(() => latest.current(), ms);
    return () => clearTimeout(timer);
  }, [ms, latest]);
}

/** Calls every so many milliseconds while the component is shown; null = not at all. */
export function useInterval(callback: () => void, ms: number | null) {
  const latest = useLatestCallback(callback);
  useEffect(() => {
    if (ms === null) return;
    const timer = setInterval(() => latest.current(), ms);
    return () => clearInterval(timer);
  }, [ms, latest]);
}

/**
 * For waits that begin when something happens: `const reloadSoon = useDelayed(reload, 5000)`. Each `reloadSoon()` starts
 * the wait anew. Ends with its screen.
 */
export function useDelayed(callback: () => void, ms: number): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatestCallback(callback);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), ms);
  }, [ms, latest]);
}

/** Calls later in any case, whatever the user has closed by then. */
export const afterwards = (callback: () => void, ms: number): void => void setTimeout(callback, ms);
