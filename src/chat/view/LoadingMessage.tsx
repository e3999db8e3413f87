import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const dots = [0, 200, 400];
const stepMs = 400;
const roundMs = 1400;

/** Shows that the stylist is writing: three dots that fade one after the other and light up together. */
export function LoadingMessage() {
  const styles = useStyles(dotStyles);
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = Animated.timing(clock, { toValue: roundMs, duration: roundMs, useNativeDriver });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [clock]);
  return (
    <View accessible aria-label={strings.loading} style={styles.row}>
      {dots.map((delay) => {
        const dimsAt = 600 + delay;
        const opacity = clock.interpolate({ inputRange: [0, dimsAt, dimsAt + stepMs], outputRange: [1, 1, 0.2] });
        return <Animated.View key={delay} style={[styles.dot, { opacity }]} />;
      })}
    </View>
  );
}

const dotStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      columnGap: 4,
      marginHorizontal: spacing.medium,
      marginBottom: spacing.medium,
      padding: spacing.small,
    },
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.black },
  });
