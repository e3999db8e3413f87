import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import { prefersReducedMotion } from '@/ui/motion/reducedMotion';
import { Sheet, Wedge } from './ColoredWheel';
import { wedgeStarts } from './wedges';

const openingMs = 1100;

/**
 * The same wheel, opening like a fan of fabric samples: all colors begin under the first one and turn to their places.
 */
export function OpeningWheel({ colors }: { colors: readonly string[] }) {
  const [openness] = useState(() => new Animated.Value(Number(prefersReducedMotion())));
  useEffect(() => {
    const easing = Easing.bezier(0.22, 0.8, 0.24, 1);
    const opening = Animated.timing(openness, { toValue: 1, duration: openingMs, easing, useNativeDriver });
    opening.start();
    return () => opening.stop();
  }, [openness]);

  return (
    <View style={[StyleSheet.absoluteFill, styles.keepsOrder]}>
      {wedgeStarts.map((start, i) => {
        const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${start}deg`] });
        return (
          <Animated.View key={start} style={[StyleSheet.absoluteFill, { zIndex: -start, transform: [{ rotate }] }]}>
            <Sheet>
              <Wedge color={colors[i]} />
            </Sheet>
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // on phones a negative zIndex puts a child behind its parent, unless the parent has a zIndex itself
  keepsOrder: { zIndex: 0 },
});
