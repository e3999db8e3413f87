import { Keyboard } from 'react-native';

/**
 * Dragging closes the keyboard. `keyboardDismissMode` takes any movement for a drag here, also that which brings a field
 * into sight or follows a search that finds less: what the user typed next was lost.
 */
export const closingKeyboard = { onTouchMoveCapture: () => Keyboard.dismiss() };
