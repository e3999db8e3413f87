import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';

export type Run = {
  /** Where the bar moves to, in percent. */
  progress: number;
  /** Milliseconds that the bar takes to get there. 500 by default, and for 0. */
  duration?: number;
  /** If `progress` is higher than this, the bar takes one second, whatever `duration` is. */
  secondPartStartsAt?: number;
  /** Stops the bar where it is. Afterwards the rest takes the whole `duration`. */
  animationPaused?: boolean;
  /** Called once the bar is full. */
  setFinishedAnimation?: (isFull: true) => void;
};

/** The filled part of a progress bar, from 0 to 1: an animated value that moves on to each new progress. */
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
