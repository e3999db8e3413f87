import type { ComponentType } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ButtonIcon, type ButtonIcons } from './ButtonIcon';
import type { LargeButtonProps } from './largeButtonProps';
import { PressableArea } from './PressableArea';
import { Text } from './Text';
import type { TouchableProps } from './Touchable';
import type { Theme } from './theme';
import { useTheme } from './UserThemeProvider';
import { useStyles } from './useStyles';

type Props = LargeButtonProps &
  ButtonIcons & {
    textWeight?: TextStyle['fontWeight'];
    /** Capitals, unless false. */
    uppercase?: boolean;
    activeButtonColor?: string;
    activeTextColor?: string;
    disabledButtonColor?: string;
    disabledTextColor?: string;
    iconBeforeTitle?: boolean;
    /** Shows a small spinner beside the text. */
    isLoading?: boolean;
    /** The text's color unless given. */
    loaderColor?: string;
    loaderStyles?: StyleProp<ViewStyle>;
    /** A touchable to use in place of the debounced one; it takes presses even when the button is disabled. */
    WrapComponent?: ComponentType<TouchableProps>;
  };

/** The app's standard call to action. */
export function LargeButton({
  text,
  onPress,
  children,
  secondary = false,
  disabled = false,
  style,
  textStyle,
  textWeight = '500',
  uppercase = true,
  activeButtonColor,
  activeTextColor,
  disabledButtonColor,
  disabledTextColor,
  iconBeforeTitle = false,
  isLoading = false,
  loaderColor,
  loaderStyles,
  WrapComponent,
  CustomIcon,
  withArrow,
  arrowColor,
  withCheckmark,
  withPlus,
  withChevron,
  withReload,
  withReloadWhite,
  ...touchable
}: Props) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  const background = disabled
    ? (disabledButtonColor ?? colors.disabledButtonColor)
    : (activeButtonColor ?? (secondary ? colors.white : colors.black));
  const color = disabled
    ? (disabledTextColor ?? colors.gray2)
    : (activeTextColor ?? (secondary ? colors.black : colors.white));
  const borderColor = secondary ? (disabled ? colors.gray3 : colors.black) : background;

  const icon = (
    <ButtonIcon
      {...{ CustomIcon, withArrow, withCheckmark, withPlus, withChevron, withReload, withReloadWhite }}
      arrowColor={arrowColor ?? color}
      secondary={secondary}
    />
  );
  const content = (
    <>
      {iconBeforeTitle && icon}
      {children ?? (
        <Text
          style={[
            styles.label,
            { color, fontWeight: textWeight },
            !uppercase && styles.asWritten,
            isLoading && styles.besideLoader,
            textStyle,
          ]}
        >
          {text}
        </Text>
      )}
      {isLoading && (
        <ActivityIndicator size="small" color={loaderColor ?? color} style={[styles.loader, loaderStyles]} />
      )}
      {!iconBeforeTitle && icon}
    </>
  );
  return (
    <View
      style={[
        styles.frame,
        { backgroundColor: background, borderColor },
        style,
        // the caller's height wins, even if it is lower
        StyleSheet.flatten(style)?.height !== undefined && { minHeight: 0 },
      ]}
    >
      {WrapComponent ? (
        <WrapComponent {...touchable} onPress={onPress && (() => onPress())} style={styles.touchable}>
          <View style={styles.row}>{content}</View>
        </WrapComponent>
      ) : (
        <PressableArea aria-busy={isLoading} {...touchable} disabled={disabled} onPress={onPress} style={styles.row}>
          {content}
        </PressableArea>
      )}
    </View>
  );
}

const loaderLeft = 60;

const buttonStyles = ({ text, borderRadius, spacing }: Theme) =>
  StyleSheet.create({
    frame: { minHeight: 56, borderRadius: borderRadius.medium, borderWidth: 2 },
    touchable: { flexGrow: 1 },
    row: {
      flexGrow: 1,
      borderRadius: borderRadius.medium - 2,
      paddingHorizontal: spacing.extraSmall,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    label: { ...text.header4.uppercase, flexShrink: 1, textAlign: 'center' },
    asWritten: { textTransform: 'none' },
    loader: { position: 'absolute', left: loaderLeft },
    besideLoader: { marginHorizontal: loaderLeft + 20 },
  });
