import { Animated, StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { useFade } from '@/ui/motion/useFade';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  icon: IconName;
  label: string;
  isOn: boolean;
  /** Draws the icon pale, because there is nothing that the switch could apply. */
  isPale?: boolean;
  disabled?: boolean;
  onChange: (isOn: boolean) => void;
}

/** A switch whose knob shows an icon of what it is for. */
export function IconSwitch({ icon, label, isOn, isPale = false, disabled, onChange }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(switchStyles);
  const translateX = Animated.multiply(useFade(isOn), travel);
  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={label}
      activeOpacity={1}
      disabled={disabled}
      hitSlop={touchSlop(height)}
      onPress={() => onChange(!isOn)}
      style={[styles.bar, isOn && styles.on]}
    >
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]}>
        <Icon name={icon} size={18} color={isPale ? colors.alto2 : colors.black2} />
      </Animated.View>
    </Touchable>
  );
}

const height = 32;
const travel = 22;

const switchStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    bar: { width: 54, height, padding: 2, borderRadius: 16, backgroundColor: colors.alto2 },
    on: { backgroundColor: colors.black2 },
    knob: {
      width: 28,
      height: 28,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 14,
      backgroundColor: colors.white,
    },
  });
