import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { planFill } from './fillPlan';

interface Props {
  title: string;
  /** The bar begins to fill when this turns true. */
  start: boolean;
  /** Called once, when the bar is full. */
  onFinish: () => void;
}

/** A titled bar that fills by itself. */
export function ProgressBlock({ title, start, onFinish }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(blockStyles);
  const { progress, percent } = useFill(start, onFinish);
  const width = progress.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  const text = [styles.text, start && percent < 100 && styles.runningText];
  return (
    <View
      accessible
      role="progressbar"
      aria-label={title}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
    >
      <View style={styles.line}>
        <Text style={[text, styles.title]}>{title}</Text>
        <Text style={text}>{percent}%</Text>
      </View>
      <View style={styles.track}>
        <Animated.View style={{ width }}>
          <LinearGradient colors={[colors.orange, colors.Red]} start={left} end={right} style={styles.fill} />
        </Animated.View>
      </View>
    </View>
  );
}

const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

function useFill(start: boolean, onFinish: () => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const [plan] = useState(planFill);
  const [percent, setPercent] = useState(0);
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    const listener = progress.addListener(({ value }) => setPercent(Math.floor(value)));
    return () => progress.removeListener(listener);
  }, [progress]);

  useEffect(() => {
    if (!start) return;
    // the native driver can't animate a width
    const fill = Animated.sequence(
      plan.map((stretch) => Animated.timing(progress, { ...stretch, useNativeDriver: false })),
    );
    fill.start(({ finished }) => finished && finish());
    return () => fill.stop();
  }, [progress, plan, start]);

  return { progress, percent };
}

const blockStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: spacing.small,
      minHeight: 24,
      marginBottom: spacing.extraSmall,
    },
    title: { flex: 1 },
    text: { ...text.paragraph1.normal, color: colors.darkGray },
    runningText: { ...text.header4.bold, color: colors.black1 },
    track: { height: 8, overflow: 'hidden', borderRadius: borderRadius.round, backgroundColor: colors.concrete },
    fill: { height: 8, borderRadius: borderRadius.round },
  });
