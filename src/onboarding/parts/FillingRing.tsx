import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, View } from 'react-native';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { useTheme } from '@/ui/UserThemeProvider';

interface Props {
  size: number;
  /** Milliseconds until the ring is full. */
  ms: number;
  easing: EasingFunction;
}

/** A ring that fills once and stays full, while the user waits. */
export function FillingRing({ size, ms, easing }: Props) {
  const { colors } = useTheme();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // JavaScript draws each step of the ring, so the native driver can't run it
    const run = Animated.timing(progress, { toValue: 100, duration: ms, easing, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [progress, ms, easing]);
  return (
    <CircleProgress
      size={size}
      progress={progress}
      progressColor={colors.carnation}
      backgroundColor={colors.cinderella}
    >
      <View />
    </CircleProgress>
  );
}
