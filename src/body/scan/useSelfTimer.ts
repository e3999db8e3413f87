import { useEffect, useState } from 'react';
import { playSound } from '@/device/sound';
import { useInterval } from '@/general/timers';

const seconds = 5;

/** A countdown of five seconds with a ticking sound, then `onEnd` is called. A press during the countdown stops it. */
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
