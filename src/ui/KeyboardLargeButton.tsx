import { memo, useMemo } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { LargeButtonProps } from './largeButtonProps';
import { PressableArea } from './PressableArea';
import { Text } from './Text';
import type { Theme } from './theme';
import { useTheme } from './UserThemeProvider';
import { useKeyboardState } from './useKeyboardState';
import { useStyles } from './useStyles';

type Props = LargeButtonProps & {
  /** Extends down to the window's lower edge, behind the phone's own bar. */
  bottomBar?: boolean;
};

/** The button on the bottom edge of forms: it rides on top of the keyboard and closes it when pressed. */
export const LargeButton = memo(function LargeButton({
  text,
  onPress,
  children,
  secondary,
  disabled = false,
  bottomBar,
  style,
  textStyle,
  ...touchable
}: Props) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  const { isOpen, endCoordinates } = useKeyboardState();
  const { bottom } = useSafeAreaInsets();
  const barHeight = bottomBar && !isOpen ? bottom : 0;
  const backgroundColor = disabled ? colors.disabledButtonColor : secondary ? colors.white : colors.black;
  const color = disabled ? colors.gray2 : secondary ? colors.primary : colors.white;
  const press = useMemo(
    () =>
      onPress &&
      (() => {
        Keyboard.dismiss();
        onPress();
      }),
    [onPress],
  );
  return (
    <PressableArea
      {...touchable}
      disabled={disabled}
      onPress={press}
      style={[
        styles.button,
        {
          backgroundColor,
          minHeight: styles.button.minHeight + barHeight,
          paddingBottom: styles.button.paddingVertical + barHeight,
          marginBottom: isOpen ? endCoordinates.height : 0,
        },
        style,
        // the caller's height wins, even if it is lower
        StyleSheet.flatten(style)?.height !== undefined && { minHeight: 0 },
      ]}
    >
      {children ?? <Text style={[styles.label, { color }, textStyle]}>{text}</Text>}
    </PressableArea>
  );
});

const buttonStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    button: {
      width: '100%',
      minHeight: 50,
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.semiSmall,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    label: { ...text.button, flexShrink: 1, textAlign: 'center' },
  });
