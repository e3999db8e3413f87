import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from './nativeDriver';
import { prefersReducedMotion } from './reducedMotion';

/** Moves between 0 and 1 as something goes and comes: for its opacity, or for more. */
export function useFade(isShown: boolean, duration = 160) {
  const goal = Number(isShown);
  const [shown] = useState(() => new Animated.Value(goal));
  const last = useRef(goal);
  useEffect(() => {
    if (last.current === goal) return;
    last.current = goal;
    if (prefersReducedMotion()) shown.setValue(goal);
    else Animated.timing(shown, { toValue: goal, duration, useNativeDriver }).start();
  }, [shown, goal, duration]);
  return shown;
}
