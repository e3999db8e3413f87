import { memo, type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/device/platform';
import { Palette } from '../Palette';
import { textSize } from '../typography';

export type StyledInputProps = Omit<TextInputProps, 'onBlur'> & {
  ref?: Ref<TextInput>;
  containerStyle?: StyleProp<ViewStyle>;
  onBlur?: () => void;
};

/** A text field over a line that darkens while the field has focus. */
export const StyledInput = memo(function StyledInput({ style, containerStyle, onBlur, ...props }: StyledInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={containerStyle}>
      <TextInput
        allowFontScaling={false}
        onFocus={() => setIsFocused(true)}
        {...props}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
        style={[styles.field, !props.multiline && styles.oneLine, style, !isIOS && styles.withoutPadding]}
      />
      <View style={[styles.line, isFocused && styles.darkLine]} />
    </View>
  );
});

const styles = StyleSheet.create({
  field: {
    fontFamily: 'PT Sans',
    fontWeight: '400',
    ...textSize(14, 24),
    color: Palette.emperor,
    outlineStyle: 'solid', // the browser's own ring shows even without a color
    outlineColor: 'transparent',
  },
  oneLine: { height: 32 },
  withoutPadding: { paddingVertical: 0 },
  line: { alignSelf: 'stretch', height: 1, marginTop: 8, backgroundColor: Palette.emperor },
  darkLine: { backgroundColor: Palette.black },
});
