type Props = {
  keyboardDismissMode?: 'on-drag';
  keyboardShouldPersistTaps?: 'handled';
  onTouchMoveCapture?: () => void;
};

/**
 * For a list or a page that scrolls: dragging it closes the keyboard. A tap presses what it meets; by default phones take
 * the first one for the keyboard alone.
 */
export const closingKeyboard: Props = { keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'handled' };
