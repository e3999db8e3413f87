import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const turnMs = 1000;

/** A spinner above a text that says what is loading. */
export function LoadingSpinnerWithText({ text = strings.loading }: { text?: string }) {
  const styles = useStyles(spinnerStyles);
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = Animated.timing(turn, { toValue: 1, duration: turnMs, easing: Easing.linear, useNativeDriver });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['45deg', '405deg'] });
  return (
    <View role="status" style={styles.box}>
      <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const spinnerStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    ring: {
      width: 60,
      height: 60,
      borderRadius: 30,
      borderWidth: 2,
      borderColor: colors.black,
      borderBottomColor: '#00000020',
      borderLeftColor: '#00000020',
    },
    text: { ...text.header3.bold, marginTop: spacing.large },
  });
