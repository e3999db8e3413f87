import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LargeButton as KeyboardLargeButton } from '@/ui/KeyboardLargeButton';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { type Run, useFill } from './scan/useFill';

type Props = Run & {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Extends the bar to the window's lower edge, behind the phone's navigation bar. */
  bottomBar?: boolean;
  onPress?: () => void;
};

const { width } = getScreenSize();

/** A progress bar at the bottom of the screen. Its label is white on the filled part and black on the rest. */
export function ProgressBottomButtonNew({ text, style, textStyle, bottomBar, onPress, ...run }: Props) {
  const styles = useStyles(barStyles);
  const fill = useFill(run);
  const { bottom } = useSafeAreaInsets();
  // the filled part moves like a window over a second label, which doesn't move itself
  const shift = Animated.multiply(Animated.subtract(1, fill), width);
  const label = (color: TextStyle) => (
    <View style={[styles.labelFrame, bottomBar && { paddingBottom: bottom }]}>
      <Text style={[styles.label, textStyle, color]}>{text}</Text>
    </View>
  );
  return (
    <KeyboardLargeButton bottomBar={bottomBar} onPress={onPress} style={[styles.bar, style]}>
      <View
        accessible
        role="progressbar"
        aria-label={text}
        aria-valuenow={Math.min(run.progress, 100)}
        style={[StyleSheet.absoluteFill, styles.empty]}
      >
        {label(styles.onEmpty)}
        <Animated.View
          aria-hidden
          style={[
            StyleSheet.absoluteFill,
            styles.filled,
            { transform: [{ translateX: Animated.multiply(shift, -1) }] },
          ]}
        >
          <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: shift }] }]}>
            {label(styles.onFilled)}
          </Animated.View>
        </Animated.View>
      </View>
    </KeyboardLargeButton>
  );
}

const barStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    bar: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
    empty: { backgroundColor: colors.white },
    filled: { backgroundColor: colors.black, overflow: 'hidden' },
    labelFrame: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    label: text.button,
    onEmpty: { color: colors.black },
    onFilled: { color: colors.white },
  });
