import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { isAndroid } from '@/device/platform';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';

/** The rounded text field. A `ref` reaches the platform's text field itself. */
export function Input({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const styles = useStyles(inputStyles);
  return (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={styles.placeholder.color}
      {...props}
      style={[styles.field, style]}
    />
  );
}

const inputStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    placeholder: { color: colors.gray2 },
    field: {
      ...text.paragraph1.normal,
      color: colors.gray2,
      height: 48,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.background,
      shadowColor: isAndroid ? colors.gray3 : colors.gray1,
      shadowRadius: 10,
      shadowOpacity: isAndroid ? 0.12 : 1, // only browsers use it: Android phones draw the shadow by `elevation`
      shadowOffset: { width: 4, height: 4 },
      elevation: 4,
      outlineColor: colors.gray5, // the browser's ring around the field that has focus
    },
  });
