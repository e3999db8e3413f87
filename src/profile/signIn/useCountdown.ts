import { useRef, useState } from 'react';
import { useInterval } from '@/general/timers';

/**
 * Counts the seconds down to 0, shows the 0 for a second, too, and is finished then. It goes by the clock, because
 * phones stop an app's timers while the user is in another app.
 */
export function useCountdown(total: number) {
  const [seconds, setSeconds] = useState(-1);
  const startedAt = useRef(0);
  const finished = seconds < 0;
  const passed = () => Math.round((Date.now() - startedAt.current) / 1000);
  useInterval(() => setSeconds(total - passed()), finished ? null : 1000);
  function start() {
    startedAt.current = Date.now();
    setSeconds(total);
  }
  return { start, finished, seconds: Math.max(seconds, 0) };
}
