import { type ReactNode, useEffect, useState } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Circle, Svg } from '@/ui/svg';
import { Text } from '../Text';
import { fixedTextSize } from '../typography';

type Props = {
  size: number;
  /** Percent. The caller animates this value; another `Animated.Value` passed later is ignored. */
  progress: Animated.Value;
  strokeWidth?: number;
  /** The color of the whole ring. */
  backgroundColor?: string;
  progressColor?: string;
  /** Shown in the middle, in place of the percentage. */
  children?: ReactNode;
  /** What is loading, for screen readers; "Loading" unless given. */
  'aria-label'?: string;
};

/** A ring that fills clockwise from its top. */
export function CircleProgress({
  size,
  progress,
  strokeWidth = 4,
  backgroundColor = '#EEE',
  progressColor = '#000',
  children,
  'aria-label': label = strings.loading,
}: Props) {
  const [percent, setPercent] = useState(0);
  const [followed] = useState(progress);
  useEffect(() => {
    const hear = ({ value }: { value: number }) => setPercent(Math.min(100, Math.max(0, value)));
    const listener = followed.addListener(hear);
    return () => followed.removeListener(listener);
  }, [followed]);

  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuenow={Math.floor(percent)}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.box, { width: size, height: size }]}
    >
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...ring} stroke={backgroundColor} />
        {percent > 0 && (
          <Circle
            {...ring}
            stroke={progressColor}
            strokeLinecap="round"
            strokeDasharray={length}
            strokeDashoffset={length * (1 - percent / 100)}
          />
        )}
      </Svg>
      {children ?? <Text style={fixedTextSize(size / 5)}>{Math.floor(percent)}%</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '270deg' }] },
});
