import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimer } from '@/general/timers';
import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The last height of each block. */
const heights = storedState<Record<string, number>>('home.heights');
void heights.read(); // loaded before the first render

/** Milliseconds until a block has its final height. */
const settlingMs = 5000;

interface Props {
  name: string;
  /** The height for users who haven't seen the block yet. */
  usualHeight?: number;
  children: ReactNode;
}

/**
 * Reserves the space of a block that loads late, as high as it was last time: what lies below doesn't move when it
 * loads.
 */
export function KeptRoom({ name, usualHeight = 0, children }: Props) {
  const styles = useStyles(roomStyles);
  const kept = useShared(heights)?.[name] ?? usualHeight;
  const height = useRef(0);
  const [isEmpty, setIsEmpty] = useState(true);
  const [isSettled, setIsSettled] = useState(false);
  const remember = () => {
    if (kept !== height.current) void heights.change((now) => ({ ...now, [name]: height.current }));
  };
  useTimer(() => {
    setIsSettled(true);
    remember();
  }, settlingMs);

  return (
    <View style={!isSettled && { minHeight: kept }}>
      {!isSettled && isEmpty && kept > 0 && <View style={styles.ground} />}
      <View
        onLayout={({ nativeEvent }) => {
          height.current = Math.round(nativeEvent.layout.height);
          setIsEmpty(height.current === 0);
          if (isSettled) remember();
        }}
      >
        {children}
      </View>
    </View>
  );
}

const roomStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    ground: {
      position: 'absolute',
      top: 0,
      bottom: spacing.large,
      left: spacing.medium,
      right: spacing.medium,
      borderRadius: 20,
      backgroundColor: colors.grayish,
    },
  });
