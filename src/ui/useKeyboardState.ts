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

/** Android reports its keyboard only once it is fully open. */
const [shows, hides] = isIOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Returns the current state: no event tells a new page of a keyboard that is already open. */
function now(): KeyboardState {
  const endCoordinates = Keyboard.isVisible() && Keyboard.metrics();
  return endCoordinates ? { ...closed, isOpen: true, endCoordinates } : closed;
}

/** Where the keyboard stands, or is about to stand. What makes room for it moves along with it. */
export function useKeyboardState(): KeyboardState {
  const [state, setState] = useState(now);
  useEffect(() => {
    const follow = (isOpen: boolean) => (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setState({ ...event, isOpen });
    };
    const showing = Keyboard.addListener(shows, follow(true));
    const hiding = Keyboard.addListener(hides, follow(false));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);
  return state;
}
