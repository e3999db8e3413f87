import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { labels } from '../labels';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

interface Props {
  /** Counts from 0. */
  currentSlide: number;
  slidesLength?: number;
  /** Spreads the slides evenly over this many segments. */
  barsAmount?: number;
  isLightEmptyColor?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows above a pager how far the user has come. */
export function StoriesCounterBar({ currentSlide, slidesLength = 1, barsAmount, isLightEmptyColor, style }: Props) {
  const fills = storiesFills(currentSlide, slidesLength, barsAmount);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={labels.progress}
      aria-valuemin={0}
      aria-valuemax={slidesLength}
      aria-valuenow={Math.min(currentSlide + 1, slidesLength)}
      style={[layout.row, style]}
    >
      {fills.map((filled, i) =>
        isLightEmptyColor && i === currentSlide ? (
          <StoriesCounterHalf key={i} />
        ) : (
          <StoriesCounter key={i} filled={filled} isLightEmptyColor={isLightEmptyColor} />
        ),
      )}
    </View>
  );
}

/** Returns how much of each segment is filled, from 0 to 1. */
export function storiesFills(currentSlide: number, slidesLength: number, barsAmount?: number): number[] {
  if (!barsAmount) return Array.from({ length: slidesLength }, (_, i) => (currentSlide >= i ? 1 : 0));
  const progress = (currentSlide + 1) / (slidesLength / barsAmount);
  return Array.from({ length: barsAmount }, (_, i) => Math.min(Math.max(progress - i, 0), 1));
}

export function StoriesCounter({ filled, isLightEmptyColor }: { filled: number; isLightEmptyColor?: boolean }) {
  const styles = useStyles(segmentStyles);
  const width = `${Math.min(Math.ceil(filled * 100), 100)}%` as const;
  return (
    <View style={[styles.track, isLightEmptyColor && styles.light]}>
      <View style={[styles.bar, { width }]} />
    </View>
  );
}

/** The current segment on a light background: half filled. */
function StoriesCounterHalf() {
  const styles = useStyles(segmentStyles);
  return (
    <View style={layout.halves}>
      <View style={[styles.bar, styles.firstHalf]} />
      <View style={[styles.bar, styles.light, styles.secondHalf]} />
    </View>
  );
}

const layout = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  halves: { flex: 1, flexDirection: 'row' },
});

const segmentStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    track: {
      flex: 1,
      height: 3,
      marginHorizontal: 2,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray4,
    },
    light: { backgroundColor: colors.gray7 },
    bar: { height: 3, borderRadius: borderRadius.large, backgroundColor: colors.black2 },
    firstHalf: { flex: 1.15, left: 2, zIndex: 1 },
    secondHalf: { flex: 1, marginRight: 2 },
  });
