import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  text: string;
  onPress: () => void;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A fully rounded button, white by default. It isn't debounced. */
export function PillButton({ text, onPress, leftIcon, rightIcon, style, textStyle }: Props) {
  const styles = useStyles(pillStyles);
  return (
    <Touchable onPress={onPress} style={[styles.pill, style]}>
      {leftIcon}
      <Text style={[styles.text, textStyle]}>{text}</Text>
      {rightIcon}
    </Touchable>
  );
}

const pillStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      minHeight: 50,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    text: { ...text.header4.normal, marginHorizontal: spacing.extraSmall },
  });
