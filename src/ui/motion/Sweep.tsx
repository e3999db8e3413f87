import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from './reducedMotion';

interface Props {
  /** How far it is from its place, in points, at the beginning and at the end of a round. */
  from: number;
  to: number;
  duration: number;
  /** Moves down instead of sideways. */
  vertical?: boolean;
  /** Every other round goes the other way. */
  backAndForth?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves its content sideways at an even speed, again and again. */
export function Sweep({ from, to, duration, vertical = false, backAndForth = false, style, children }: Props) {
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersReducedMotion()) return;
    const go = (toValue: number) =>
      Animated.timing(clock, { toValue, duration, easing: Easing.linear, useNativeDriver: true });
    const loop = Animated.loop(backAndForth ? Animated.sequence([go(1), go(0)]) : go(1));
    loop.start();
    return () => loop.stop();
  }, [clock, duration, backAndForth]);
  const way = clock.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const place = vertical ? { translateY: way } : { translateX: way };
  return <Animated.View style={[style, { transform: [place] }]}>{children}</Animated.View>;
}
