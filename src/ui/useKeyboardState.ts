import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';

export type KeyboardState = Pick<KeyboardEvent, 'duration' | 'easing' | 'endCoordinates'> & { isOpen: boolean };

const closed: KeyboardState = {
  isOpen: false,
  duration: 0,
  easing: 'keyboard',
  endCoordinates: { height: 0, screenX: 0, screenY: 0, width: 0 },
};

/** Where the keyboard stands, or is about to stand. */
export function useKeyboardState(): KeyboardState {
  const [state, setState] = useState(closed);
  useEffect(() => {
    const showing = Keyboard.addListener('keyboardWillShow', (event) => setState({ ...event, isOpen: true }));
    const hiding = Keyboard.addListener('keyboardWillHide', (event) => setState({ ...event, isOpen: false }));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);
  return state;
}
