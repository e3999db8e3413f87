import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { brightMs, type Dot, swellMs, waveMs } from './dots';

/** A point of light that keeps growing and fading. */
export function AnimatedLandmark({ x, y, delay }: Dot) {
  const styles = useStyles(dotStyles);
  const [light] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = Animated.loop(
      Animated.sequence([
        Animated.delay(delay),
        Animated.timing(light, { toValue: 1, duration: swellMs, useNativeDriver }),
        Animated.delay(brightMs),
        Animated.timing(light, { toValue: 0, duration: swellMs, useNativeDriver }),
        Animated.delay(waveMs - delay),
      ]),
    );
    pulse.start();
    return () => pulse.stop();
  }, [light, delay]);
  const opacity = light.interpolate({ inputRange: [0, 1], outputRange: [0.2, 0.9] });
  const scale = light.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  return <Animated.View style={[styles.dot, { left: x - 3, top: y - 3, opacity, transform: [{ scale }] }]} />;
}

const dotStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    dot: {
      position: 'absolute',
      width: 4,
      height: 4,
      borderRadius: 2,
      backgroundColor: colors.white,
      shadowColor: colors.gray3,
      shadowOpacity: 1,
      shadowRadius: 2,
      shadowOffset: { width: 0, height: 1 },
    },
  });
