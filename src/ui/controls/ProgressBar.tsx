import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { labels } from '../labels';

interface Props {
  percentage: number;
  style?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
}

/** A thin bar that moves to each new percentage. */
export function ProgressBar({ percentage, style, barStyle }: Props) {
  const goal = Math.min(percentage, 100);
  const [share] = useState(() => new Animated.Value(goal));
  useEffect(() => {
    // the native driver can't animate a width
    Animated.timing(share, { toValue: goal, duration: 150, useNativeDriver: false }).start();
  }, [share, goal]);
  const width = share.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={labels.progress}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(goal)}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.bar, barStyle, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 4,
    marginVertical: 6,
    borderRadius: 8,
    backgroundColor: 'rgba(248, 84, 93, 0.2)',
  },
  bar: { height: 4, borderRadius: 8, backgroundColor: 'rgba(248, 84, 93, 1)' },
});
