import { useState } from 'react';
import { useInterval } from '@/general/timers';

/** Counts the seconds down to 0, shows the 0 for a second, too, and is finished then. */
export function useCountdown(total: number) {
  const [seconds, setSeconds] = useState(-1);
  const finished = seconds < 0;
  useInterval(() => setSeconds((left) => left - 1), finished ? null : 1000);
  return { start: () => setSeconds(total), finished, seconds: Math.max(seconds, 0) };
}
