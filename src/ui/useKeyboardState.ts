import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';
import { isIOS } from '@/device/platform';

export type KeyboardState = Pick<KeyboardEvent, 'duration' | 'easing' | 'endCoordinates'> & { isOpen: boolean };

const closed: KeyboardState = {
  isOpen: false,
  duration: 0,
  easing: 'keyboard',
  endCoordinates: { height: 0, screenX: 0, screenY: 0, width: 0 },
};

/** Android tells of its keyboard only once it stands. */
const [shows, hides] = isIOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Where the keyboard stands, or is about to stand. */
export function useKeyboardState(): KeyboardState {
  const [state, setState] = useState(closed);
  useEffect(() => {
    const showing = Keyboard.addListener(shows, (event) => setState({ ...event, isOpen: true }));
    const hiding = Keyboard.addListener(hides, (event) => setState({ ...event, isOpen: false }));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);
  return state;
}
