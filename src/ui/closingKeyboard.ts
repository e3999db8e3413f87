type Props = {
  keyboardDismissMode?: 'on-drag';
  keyboardShouldPersistTaps?: 'handled';
  onTouchMoveCapture?: () => void;
};

/**
 * For lists and pages that scroll: dragging closes the keyboard, and a tap presses what it hits. By default, phones
 * use up the first tap to close the keyboard.
 */
export const closingKeyboard: Props = { keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'handled' };
