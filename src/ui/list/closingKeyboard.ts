/** Dragging a list closes the keyboard. */
export const closingKeyboard = { keyboardDismissMode: 'on-drag' } as const;
