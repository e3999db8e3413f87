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

/** The phone doesn't tell a page that comes later of a keyboard that stands already. */
function now(): KeyboardState {
  const endCoordinates = Keyboard.isVisible() && Keyboard.metrics();
  return endCoordinates ? { ...closed, isOpen: true, endCoordinates } : closed;
}

/** Where the keyboard stands, or is about to stand. What makes room for it moves as it does. */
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
