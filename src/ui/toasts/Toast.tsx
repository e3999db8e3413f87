import { memo, type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/device/platform';
import { useNativeDriver } from '../motion/nativeDriver';
import { draggable, useDrag } from '../motion/useDrag';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

type Props = {
  toastKey: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  onCloseButtonPress: (toastKey: string) => void;
  children: ReactNode;
};

/** Points per second. After a slower fling the toast stays. */
const flingSpeed = 200;

/** A card that the user flings to the side to remove it. A tap does nothing. */
export const Toast = memo(function Toast({ toastKey, backgroundColor, style, onCloseButtonPress, children }: Props) {
  const styles = useStyles(cardStyles);
  const [x] = useState(() => new Animated.Value(0));
  const dragHandlers = useDrag({
    value: x,
    axis: 'x',
    slop: 4,
    onRelease(_, velocity) {
      if (Math.abs(velocity) > flingSpeed) {
        Animated.decay(x, { velocity: velocity / 1000, useNativeDriver }).start();
        onCloseButtonPress(toastKey);
      } else Animated.spring(x, { toValue: 0, velocity, useNativeDriver }).start();
    },
  });
  return (
    <Animated.View style={[style, styles.outer, { transform: [{ translateX: x }] }]} {...dragHandlers}>
      <View style={styles.shade}>
        <View style={[styles.frame, backgroundColor !== undefined && { backgroundColor }]}>
          <View style={styles.body}>{children}</View>
        </View>
      </View>
    </Animated.View>
  );
});

const cardStyles = ({ spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    outer: { marginHorizontal: spacing.medium, ...draggable },
    // keeps the message readable whatever the toast lies over
    shade: {
      borderRadius: borderRadius.medium,
      overflow: 'hidden',
      backgroundColor: isAndroid ? undefined : 'rgba(0, 0, 0, 0.6)',
    },
    frame: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: spacing.extraSmall,
      backgroundColor: isAndroid ? 'rgba(0, 0, 0, 0.8)' : 'rgba(0, 0, 0, 0.4)',
    },
    body: { flex: 1 },
  });
