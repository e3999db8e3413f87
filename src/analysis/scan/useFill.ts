import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';

export type Run = {
  /** Where the bar is to go, in percent. */
  progress: number;
  /** The milliseconds that it takes to get there; 500 when 0 or not given. */
  duration?: number;
  /** Beyond this progress it takes a second, whatever `duration` says. */
  secondPartStartsAt?: number;
  /** Holds the bar where it stands. Afterwards the rest of the way takes the whole time. */
  animationPaused?: boolean;
  /** Called once the bar has come to its end. */
  setFinishedAnimation?: (isFull: true) => void;
};

/** How much of a bar is filled, from 0 to 1: an animated value that runs from where it stands to each new progress. */
export function useFill({ progress, duration, secondPartStartsAt, animationPaused = false, ...run }: Run) {
  const toValue = Math.min(progress, 100) / 100;
  const [fill] = useState(() => new Animated.Value(toValue));
  const ms = secondPartStartsAt !== undefined && progress > secondPartStartsAt ? 1000 : duration || 500;
  const finish = useEffectEvent(() => run.setFinishedAnimation?.(true));
  useEffect(() => {
    if (animationPaused) return;
    const way = Animated.timing(fill, { toValue, duration: ms, easing: Easing.linear, useNativeDriver });
    way.start(({ finished }) => finished && toValue === 1 && finish());
    return () => way.stop();
  }, [fill, toValue, ms, animationPaused]);
  return fill;
}
