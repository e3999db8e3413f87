import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from './nativeDriver';
import { prefersReducedMotion } from './reducedMotion';

/** Returns a value that moves to 1 when something appears and to 0 when it goes: for its opacity, for example. */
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
