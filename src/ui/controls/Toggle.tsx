import { Animated, StyleSheet, View } from 'react-native';
import { useFade } from '../motion/useFade';
import { Touchable } from '../Touchable';
import type { Theme } from '../theme';
import { touchSlop } from '../touchSlop';
import { useStyles } from '../useStyles';

interface Props {
  isOn: boolean;
  /** Without it the row around the switch takes the press. */
  onChange?: (isOn: boolean) => void;
  disabled?: boolean;
  'aria-label'?: string;
}

/** A switch, the same on all phones. */
export function Toggle({ isOn, onChange, disabled = false, ...label }: Props) {
  const styles = useStyles(switchStyles);
  const translateX = Animated.multiply(useFade(isOn), travel);
  const bar = [styles.bar, isOn && styles.on, disabled && styles.disabled];
  const knob = <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />;
  if (!onChange) return <View style={bar}>{knob}</View>;
  return (
    <Touchable
      {...label}
      role="switch"
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={touchSlop(height)}
      onPress={() => onChange(!isOn)}
      style={bar}
    >
      {knob}
    </Touchable>
  );
}

const height = 28;
const travel = 18;

const switchStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    bar: { width: 46, height, padding: 2, borderRadius: borderRadius.round, backgroundColor: colors.gray5 },
    on: { backgroundColor: colors.black2 },
    disabled: { opacity: 0.4 },
    knob: { width: 24, height: 24, borderRadius: borderRadius.round, backgroundColor: colors.white },
  });
