import { useCallback, useEffect, useRef } from 'react';

/**
 * Returns a ref to the latest render's callback. `useEffectEvent` can't do this: in React 19.2 it keeps the first
 * callback in components wrapped in `memo`.
 */
function useLatestCallback(callback: () => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  return latest;
}

/**
 * Calls the callback once, `ms` milliseconds after the component first rendered or `ms` changed; never if `ms` is
 * null. Stops when the component unmounts.
 */
export function useTimer(callback: () => void, ms: number | null) {
  const latest = useLatestCallback(callback);
  useEffect(() => {
    if (ms === null) return;
    const timer = setTimeout(() => latest.current(), ms);
    return () => clearTimeout(timer);
  }, [ms, latest]);
}

/** Calls the callback every `ms` milliseconds while the component is mounted; never if `ms` is null. */
export function useInterval(callback: () => void, ms: number | null) {
  const latest = useLatestCallback(callback);
  useEffect(() => {
    if (ms === null) return;
    const timer = setInterval(() => latest.current(), ms);
    return () => clearInterval(timer);
  }, [ms, latest]);
}

/**
 * Returns a function that calls the callback `ms` milliseconds later: `const reloadSoon = useDelayed(reload, 5000)`.
 * Each `reloadSoon()` starts the wait anew. The wait ends when the component unmounts.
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

/** Calls the callback after `ms` milliseconds in any case, whatever the user has closed by then. */
export const afterwards = (callback: () => void, ms: number): void => void setTimeout(callback, ms);
