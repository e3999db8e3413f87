import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import { prefersReducedMotion } from '@/ui/motion/reducedMotion';

interface Motion {
  /** Where the row of cards starts and ends. */
  from: number;
  to: number;
  /** Whether the step before has just been finished: its tick fades in first. */
  hasTick: boolean;
  /** False resets the animation to its beginning. */
  isPlaying: boolean;
  animated: boolean;
}

/** The animation of a slide about the steps: the last tick fades in, then the row moves and the text fades in. */
export function useStepMotion({ from, to, hasTick, isPlaying, animated }: Motion) {
  const [values] = useState(() => ({
    row: new Animated.Value(to),
    tick: new Animated.Value(1),
    footer: new Animated.Value(1),
  }));
  useEffect(() => {
    if (!animated || prefersReducedMotion()) return;
    const { row, tick, footer } = values;
    row.setValue(from);
    tick.setValue(0);
    footer.setValue(0);
    if (!isPlaying) return;
    const goTo = (value: Animated.Value, toValue: number, delay: number) =>
      Animated.timing(value, { toValue, delay, duration: 1000, useNativeDriver });
    const moveOn = Animated.parallel([goTo(row, to, 300), goTo(footer, 1, 300)]);
    const play = hasTick ? Animated.sequence([goTo(tick, 1, 200), moveOn]) : moveOn;
    play.start();
    return () => play.stop();
  }, [values, from, to, hasTick, isPlaying, animated]);
  return values;
}
