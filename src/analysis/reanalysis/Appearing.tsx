import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';

type Props = {
  /** Milliseconds until it begins to appear. */
  delay?: number;
  /** Milliseconds from then until it is fully visible. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Fades its children in, once. */
export function Appearing({ delay = 0, duration, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, delay, duration, easing: Easing.linear, useNativeDriver });
    fade.start();
    return () => fade.stop();
  }, [opacity, delay, duration]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
