import { type ComponentProps, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from './reducedMotion';
import type { Sweep as SweepOnPhones } from './Sweep';

/** The browser moves it by itself, past the script thread: a page of skeletons must not slow down what it waits for. */
export function Sweep({ from, to, duration, vertical = false, style, children }: ComponentProps<typeof SweepOnPhones>) {
  const moving = useMemo(() => sweep(from, to, duration, vertical), [from, to, duration, vertical]);
  return <View style={[style, moving]}>{children}</View>;
}

function sweep(from: number, to: number, duration: number, vertical: boolean) {
  const at = (way: number) => ({ transform: `translate${vertical ? 'Y' : 'X'}(${way}px)` });
  if (prefersReducedMotion()) return at(from);
  const animation = {
    animationKeyframes: { from: at(from), to: at(to) },
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  };
  return StyleSheet.create({ moving: animation as ViewStyle }).moving;
}
