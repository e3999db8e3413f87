/** For a list or a page that scrolls: dragging it closes the keyboard. */
export const closingKeyboard = { keyboardDismissMode: 'on-drag' } as const;
