import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { Icon } from '../icons/Icon';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

type Props = Omit<TextInputProps, 'style'> & {
  /** Shows a camera at the end. */
  camera?: boolean;
  /** Called when a finger touches the field. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The field in which users look for something: a white pill with a magnifying glass. */
export function SearchInput({ camera, style, onPress, autoFocus, placeholder = strings.search, ...field }: Props) {
  const styles = useStyles(inputStyles);
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // waits until the screen has slid in: the keyboard would make it stutter
  useTimer(() => input.current?.focus(), autoFocus ? 500 : null);
  return (
    <View style={[styles.row, isFocused && styles.focused, style]}>
      <Icon name="search" size={20} color={styles.icon.color} />
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={placeholder}
        allowFontScaling={false}
        autoCorrect={false}
        returnKeyType="search"
        placeholder={placeholder}
        placeholderTextColor={styles.placeholder.color}
        onPressIn={onPress}
        {...field}
        onFocus={(event) => {
          setIsFocused(true);
          field.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          field.onBlur?.(event);
        }}
        style={styles.field}
      />
      {camera && <Icon name="camera" size={20} color={styles.icon.color} />}
    </View>
  );
}

const inputStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    row: {
      ...elevation[2],
      height: 48,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.large,
      borderWidth: 1,
      borderColor: colors.gray29,
      backgroundColor: colors.white,
    },
    focused: { borderColor: colors.black2 },
    icon: { color: colors.black2 },
    placeholder: { color: colors.darkGray },
    field: {
      ...text.header4.normal,
      lineHeight: undefined,
      flex: 1,
      height: '100%',
      outlineStyle: 'solid',
      outlineColor: 'transparent',
    },
  });
