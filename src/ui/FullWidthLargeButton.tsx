import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PressableArea } from './PressableArea';
import { Text } from './Text';
import type { TouchableProps } from './Touchable';
import type { Theme } from './theme';
import { useStyles } from './useStyles';
import { useTheme } from './UserThemeProvider';

type Props = Omit<TouchableProps, 'onPress' | 'style'> & {
  text?: string;
  onPress?: () => void;
  /** Drawn in place of the text. */
  children?: ReactNode;
  /** White with a text in the theme's color. */
  secondary?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The call to action in the theme's color, from edge to edge at the screen's foot. */
export const LargeButton = memo(function LargeButton({
  text,
  children,
  secondary,
  disabled = false,
  style,
  textStyle,
  ...touchable
}: Props) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  const backgroundColor = disabled ? colors.disabledButtonColor : secondary ? colors.white : colors.primary;
  const color = disabled ? colors.gray2 : secondary ? colors.primary : colors.white;
  return (
    <SafeAreaView edges={['bottom']} style={[{ backgroundColor }, style]}>
      <PressableArea {...touchable} disabled={disabled} style={styles.row}>
        {children ?? <Text style={[styles.label, { color }, textStyle]}>{text}</Text>}
      </PressableArea>
    </SafeAreaView>
  );
});

const buttonStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 50,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.semiSmall,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    label: { ...text.button, flexShrink: 1, textAlign: 'center' },
  });
