import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { ForwardArrow } from './ForwardArrow';
import { Icon } from './icons/Icon';
import { PressableArea } from './PressableArea';
import { Text } from './Text';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps, Touchable, type TouchableProps } from './Touchable';
import type { Theme } from './theme';
import { touchSlop } from './touchSlop';
import { useTheme } from './UserThemeProvider';
import { useGoBack } from './useGoBack';
import { useStyles } from './useStyles';

interface LightButtonProps {
  text?: string;
  onPress?: JitterTouchableOpacityProps['onPress'];
  /** The pill's color. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  arrow?: boolean;
  arrowColor?: string;
}

/** A pale pill over the full width. */
export function LightButton({ text, onPress, color, style, textStyle, children, arrow, arrowColor }: LightButtonProps) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  return (
    <JitterTouchableOpacity
      onPress={onPress}
      style={[styles.pill, { backgroundColor: color ?? colors.grayish }, style]}
    >
      <Text style={[styles.pillText, textStyle]}>{text}</Text>
      {arrow && <ForwardArrow color={arrowColor ?? colors.black2} />}
      {children}
    </JitterTouchableOpacity>
  );
}

type TransparentButtonProps = Omit<JitterTouchableOpacityProps, 'onPress'> & {
  text?: string;
  onPress?: () => void;
  textStyles?: StyleProp<TextStyle>;
};

/** A button that is nothing but its text. */
export function TransparentButton({ text, textStyles, ...touchable }: TransparentButtonProps) {
  const styles = useStyles(buttonStyles);
  return (
    <PressableArea hitSlop={{ top: 13, bottom: 13, left: 8, right: 8 }} {...touchable}>
      <Text style={[styles.bareText, touchable.disabled && styles.disabledText, textStyles]}>{text}</Text>
    </PressableArea>
  );
}

interface OptionButtonProps {
  onPress?: TouchableProps['onPress'];
  text?: string;
  textColor?: string;
  backGroundColor?: string;
  rootStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The theme's gradient in place of color and border. */
  isGradient?: boolean;
  /** Grey, but still pressable. */
  isDisabled?: boolean;
}

/** One of several choices below one another. Acts on every press. */
export function OptionButton({ onPress, text, isGradient, isDisabled, ...looks }: OptionButtonProps) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  const backgroundColor = isDisabled ? colors.gray1 : looks.backGroundColor;
  const color = isDisabled ? colors.gray2 : (looks.textColor ?? colors.white);
  const label = text ? <Text style={[styles.optionText, { color }, looks.textStyle]}>{text}</Text> : null;
  return (
    <Touchable onPress={onPress} style={[styles.option, looks.rootStyle]}>
      {isGradient && !isDisabled ? (
        <LinearGradient
          colors={colors.gradient}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.optionFrame, looks.buttonStyle]}
        >
          {label}
        </LinearGradient>
      ) : (
        <View style={[styles.optionFrame, styles.optionBorder, { backgroundColor }, looks.buttonStyle]}>{label}</View>
      )}
    </Touchable>
  );
}

interface CloseButtonProps {
  /** Goes back one screen unless given. */
  onPress?: TouchableProps['onPress'];
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Extends the touch area by 20 points on every side. */
  hitSlop?: boolean;
}

/** A cross. Acts on every press. */
export function CloseButton({ onPress, size, color, style, hitSlop }: CloseButtonProps) {
  const { colors, spacing } = useTheme();
  const styles = useStyles(buttonStyles);
  const goBack = useGoBack();
  const drawn = size ?? spacing.large;
  return (
    <Touchable
      aria-label={strings.close}
      hitSlop={hitSlop ? 20 : touchSlop(drawn + 2 * crossPadding)}
      onPress={onPress ?? goBack}
      style={[styles.close, style]}
    >
      <Icon name="close" size={drawn} color={color ?? colors.white} />
    </Touchable>
  );
}

const crossPadding = 7;

const buttonStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      minHeight: 44,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.extraLarge,
    },
    pillText: { ...text.paragraph1.normal, fontWeight: '500', flexShrink: 1, marginRight: spacing.semiSmall },
    bareText: { ...text.button, fontWeight: '400', textAlign: 'center', color: colors.primary },
    disabledText: { color: colors.gray2 },
    option: { marginHorizontal: spacing.medium },
    optionFrame: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.extraSmall,
      borderRadius: borderRadius.medium,
    },
    optionBorder: { borderWidth: 1, borderColor: colors.gray1 },
    optionText: { ...text.button, textAlign: 'center' },
    close: { alignItems: 'center', justifyContent: 'center', padding: crossPadding, margin: -crossPadding },
  });
