type Props = { keyboardDismissMode?: 'on-drag'; onTouchMoveCapture?: () => void };

/** For a list or a page that scrolls: dragging it closes the keyboard. */
export const closingKeyboard: Props = { keyboardDismissMode: 'on-drag' };
