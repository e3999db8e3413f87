import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

const empty = { text: '', suggestion: '' };

/** The text that the user is writing to the stylist. */
export function useMessageField() {
  const inputRef = useRef<TextInput>(null);
  const newest = useRef(empty);
  const [shown, setShown] = useState(empty);
  const goOn = useRef<() => void>(undefined);

  /** `suggestion`: how the text may continue, shown behind it. */
  function setText(text: string, suggestion = '') {
    newest.current = { text, suggestion };
    setShown(newest.current);
  }
  const leave = () =>
    new Promise<void>((left) => {
      if (!inputRef.current?.isFocused()) return left();
      goOn.current = left;
      inputRef.current.blur();
    });
  return {
    ...shown,
    inputRef,
    setText,
    onBlur: () => goOn.current?.(),
    /**
     * Removes the focus from the field, empties it and returns its text. iPhones correct the last word when the field
     * loses the focus. Before that, the text isn't what the user sees, and emptying the field has no effect.
     */
    async take() {
      await leave();
      const { text, suggestion } = newest.current;
      setText('');
      return `${text.trim()} ${suggestion}`.trim();
    },
  };
}
