import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PressableArea } from '../PressableArea';
import { moderateScale } from '../scale';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

interface Props {
  text: string;
  /** Without one the card around it takes the press. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A black pill that says what a card leads to. */
export function BlackButton({ text, onPress, style, textStyles }: Props) {
  const styles = useStyles(buttonStyles);
  return (
    <PressableArea onPress={onPress} style={[styles.pill, style]}>
      <Text style={[styles.text, textStyles]}>{text}</Text>
    </PressableArea>
  );
}

const buttonStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      minHeight: moderateScale(40),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.large,
      borderRadius: borderRadius.round,
      backgroundColor: colors.dark80Color,
    },
    text: { ...text.header4.bold, color: colors.white },
  });
