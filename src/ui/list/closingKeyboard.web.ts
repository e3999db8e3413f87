import { Keyboard } from 'react-native';

/**
 * Dragging a list closes the keyboard. `keyboardDismissMode` takes any movement for a drag here, also that of a list
 * which gets shorter while somebody types a search: the field lost the rest of the word.
 */
export const closingKeyboard = { onTouchMoveCapture: () => Keyboard.dismiss() };
