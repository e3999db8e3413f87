import { useEffect, useState } from 'react';
import { playSound } from '@/device/sound';
import { useInterval } from '@/general/timers';

const seconds = 5;

/** Counts down, ticking, and then calls. Pressed while it counts, it stops. */
export function useSelfTimer(onEnd: () => void) {
  const [left, setLeft] = useState(0);
  const isCounting = left > 0;

  function count() {
    setLeft(left - 1);
    if (left === 1) onEnd();
  }
  useInterval(count, isCounting ? 1000 : null);
  useEffect(() => (isCounting ? playSound(require('assets/sounds/timer.mp3')) : undefined), [isCounting]);

  return { left, press: () => setLeft(isCounting ? 0 : seconds) };
}
