import { Keyboard } from 'react-native';

/**
 * Dragging closes the keyboard. In browsers `keyboardDismissMode` takes any scrolling for a drag, even when a field is
 * scrolled into view or a search finds less: what the user typed next was lost.
 */
export const closingKeyboard = { onTouchMoveCapture: () => Keyboard.dismiss() };
