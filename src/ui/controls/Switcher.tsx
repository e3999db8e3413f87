import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFade } from '../motion/useFade';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

interface Props {
  /** The left segment, lit while the switch is off. */
  firstValue: string;
  /** The right segment, lit while it is on. */
  zeroValue: string;
  /** The initial state. Later values are ignored. */
  switcherDefaultState?: boolean;
  onSwitchChange: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /** The onboarding's look: red on grey in place of black on white. */
  newStyles?: boolean;
}

/** Two segments, one of them lit. A press on either flips the switch. */
export function Switcher({ firstValue, zeroValue, switcherDefaultState = false, onSwitchChange, ...look }: Props) {
  const [isOn, setIsOn] = useState(switcherDefaultState);
  const styles = useStyles(switchStyles, look.newStyles ?? false);
  const translateX = Animated.multiply(useFade(isOn), segmentWidth);

  function flip() {
    setIsOn(!isOn);
    onSwitchChange(!isOn);
  }

  return (
    <View role="radiogroup" style={[styles.pill, look.style]}>
      <Animated.View style={[styles.light, { transform: [{ translateX }] }]} />
      {[firstValue, zeroValue].map((label, i) => {
        const isLit = isOn === Boolean(i);
        return (
          <Touchable key={label} role="radio" aria-checked={isLit} onPress={flip} style={styles.segment}>
            <Text style={[styles.label, isLit && styles.litLabel]}>{label}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const segmentWidth = 84;

const switchStyles = ({ colors, text, borderRadius }: Theme, isNew: boolean) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignSelf: 'center',
      padding: 3,
      borderRadius: borderRadius.round,
      backgroundColor: isNew ? colors.concrete : colors.gray16,
    },
    light: {
      position: 'absolute',
      top: 3,
      bottom: 3,
      left: 3,
      width: segmentWidth,
      borderRadius: borderRadius.round,
      backgroundColor: isNew ? colors.Red : colors.black,
    },
    segment: { width: segmentWidth, height: 44, alignItems: 'center', justifyContent: 'center' },
    label: { ...text.paragraph1.bold, color: colors.gray3 },
    litLabel: { color: colors.white },
  });
