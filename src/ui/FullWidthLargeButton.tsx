import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { LargeButtonProps } from './largeButtonProps';
import { PressableArea } from './PressableArea';
import { Text } from './Text';
import type { Theme } from './theme';
import { useTheme } from './UserThemeProvider';
import { useStyles } from './useStyles';

type Props = LargeButtonProps & {
  /** Extends down behind the phone's own bar, unless false. */
  isAtFoot?: boolean;
};

/** The call to action in the theme's color, from edge to edge at the screen's foot. */
export const LargeButton = memo(function LargeButton({
  text,
  children,
  secondary,
  disabled = false,
  style,
  textStyle,
  isAtFoot = true,
  ...touchable
}: Props) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  const backgroundColor = disabled ? colors.disabledButtonColor : secondary ? colors.white : colors.primary;
  const color = disabled ? colors.gray2 : secondary ? colors.primary : colors.white;
  return (
    <SafeAreaView edges={isAtFoot ? ['bottom'] : []} style={[{ backgroundColor }, style]}>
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
