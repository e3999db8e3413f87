import { View, type ViewProps } from 'react-native';

/** In the browser a press takes the focus from a text field before the button hears of it, and what shows with the focus is gone. */
export const KeepFocus = (props: ViewProps) => <View {...props} {...{ onMouseDown: keepFocus }} />;

function keepFocus(event: MouseEvent) {
  if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
}
