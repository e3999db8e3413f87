import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, View } from 'react-native';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { useTheme } from '@/ui/UserThemeProvider';

interface Props {
  size: number;
  /** How long it takes to fill. */
  ms: number;
  easing: EasingFunction;
}

/** A ring that fills once and stays full: the user waits. */
export function FillingRing({ size, ms, easing }: Props) {
  const { colors } = useTheme();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // the ring hears of each step in script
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
