import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

const empty = { text: '', suggestion: '' };

/** What the user is writing to the stylist. */
export function useMessageField() {
  const inputRef = useRef<TextInput>(null);
  const newest = useRef(empty);
  const [shown, setShown] = useState(empty);
  const goOn = useRef<() => void>(undefined);

  /** `suggestion` is how the text may go on, shown behind it. */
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
     * Leaves the field and returns what it held. An iPhone corrects the last word just as the field is left: before that,
     * the text isn't the one that the user sees, and emptying it is in vain.
     */
    async take() {
      await leave();
      const { text, suggestion } = newest.current;
      setText('');
      return `${text.trim()} ${suggestion}`.trim();
    },
  };
}
