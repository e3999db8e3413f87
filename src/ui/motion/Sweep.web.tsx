import { type ComponentProps, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from './reducedMotion';
import type { Sweep as SweepOnPhones } from './Sweep';

/** The browser animates it itself, off the script thread: a page of skeletons must not slow down what it waits for. */
export function Sweep({ style, children, ...way }: ComponentProps<typeof SweepOnPhones>) {
  const { from, to, duration, vertical = false, backAndForth = false } = way;
  const moving = useMemo(
    () => sweep(from, to, duration, vertical, backAndForth),
    [from, to, duration, vertical, backAndForth],
  );
  return <View style={[style, moving]}>{children}</View>;
}

function sweep(from: number, to: number, duration: number, vertical: boolean, backAndForth: boolean) {
  const at = (way: number) => ({ transform: `translate${vertical ? 'Y' : 'X'}(${way}px)` });
  if (prefersReducedMotion()) return at(from);
  const animation = {
    animationKeyframes: { from: at(from), to: at(to) },
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
    animationDirection: backAndForth ? 'alternate' : 'normal',
  };
  return StyleSheet.create({ moving: animation as ViewStyle }).moving;
}
