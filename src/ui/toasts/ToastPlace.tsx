import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '../motion/nativeDriver';
import { prefersReducedMotion } from '../motion/reducedMotion';

type Props = {
  /** Points from the window's top. Undefined until the toast has been measured, and again while it leaves. */
  top: number | undefined;
  isLeaving?: boolean;
  onMeasure: (height: number) => void;
  onGone: () => void;
  children: ReactNode;
};

/** How far a new toast rises while it fades in. */
const rise = 24;
const glide = { stiffness: 260, damping: 30, mass: 1, useNativeDriver };
const fade = { duration: 180, useNativeDriver };

/** Makes a toast appear, glide to its place in the stack, and fade out. */
export function ToastPlace({ top, isLeaving, onMeasure, onGone, children }: Props) {
  const [y] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  const isPlaced = useRef(false);
  const gone = useEffectEvent(onGone);

  useEffect(() => {
    if (top === undefined) return;
    if (!isPlaced.current) {
      isPlaced.current = true;
      y.setValue(top + rise);
      Animated.timing(opacity, { ...fade, toValue: 1 }).start();
    }
    if (prefersReducedMotion()) y.setValue(top);
    else Animated.spring(y, { ...glide, toValue: top }).start();
  }, [top, y, opacity]);

  useEffect(() => {
    if (isLeaving) Animated.timing(opacity, { ...fade, toValue: 0 }).start(() => gone());
  }, [isLeaving, opacity]);

  return (
    <Animated.View
      style={[styles.place, isLeaving && styles.leaving, { opacity, transform: [{ translateY: y }] }]}
      onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
});
