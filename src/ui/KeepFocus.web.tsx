import { View, type ViewProps } from 'react-native';

/**
 * In browsers a press takes the focus from the text field first. What shows only while the field has focus, such as
 * this button, would be gone before its `onPress` runs.
 */
export const KeepFocus = (props: ViewProps) => <View {...props} {...{ onMouseDown: keepFocus }} />;

function keepFocus(event: MouseEvent) {
  if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
}
