import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import { prefersReducedMotion } from '@/ui/motion/reducedMotion';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useIsLandscape } from './useIsLandscape';

/** Asks the user to hold the phone upright while it is held sideways. */
export const OrientationNotice = () => useIsLandscape() && <Notice />;

function Notice() {
  const { usePortraitMode: advice } = strings;
  const styles = useStyles(noticeStyles);
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => Animated.timing(shown, { toValue: 1, duration: 500, useNativeDriver }).start(), [shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [50, 0] });
  return (
    <Animated.View
      role="status"
      style={[styles.notice, { opacity: Animated.multiply(shown, 0.8), transform: [{ translateY }] }]}
    >
      <RotateDeviceIcon />
      <Text style={styles.text}>
        <Text style={styles.strong}>{advice}</Text>
        {strings.forTheBestResults}
      </Text>
    </Animated.View>
  );
}

/** A drawing of a phone that turns upright again and again. */
function RotateDeviceIcon() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersReducedMotion()) return;
    const ease = (toValue: number) =>
      Animated.timing(turn, { toValue, duration: 500, easing: Easing.ease, useNativeDriver });
    const settle = (toValue: number) => Animated.spring(turn, { toValue, friction: 4, tension: 100, useNativeDriver });
    const cycle = Animated.loop(
      Animated.sequence([ease(0.9), settle(1), Animated.delay(500), ease(-0.1), settle(0), Animated.delay(500)]),
    );
    cycle.start();
    return () => cycle.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="phone" size={36} color="#FFF" />
    </Animated.View>
  );
}

const noticeStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    notice: {
      position: 'absolute',
      left: spacing.medium,
      right: spacing.medium,
      bottom: '20%',
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.black2,
    },
    text: { ...text.header4.normal, flex: 1, color: colors.white },
    strong: { fontWeight: '700' },
  });
