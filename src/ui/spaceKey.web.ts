import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, TouchableOpacityProps } from 'react-native';

type Press = TouchableOpacityProps['onPress'];

/** React Native's touchables hear Enter, but Space on buttons alone: check boxes and their kin are pressed with it, too. */
export const spaceKey = (role: string, press: Press) =>
  role === 'button' || !press
    ? undefined
    : {
        onKeyDownCapture(event: KeyboardEvent) {
          if (event.key !== ' ' || event.target !== event.currentTarget) return;
          event.preventDefault(); // or the page scrolls
          if (!event.repeat) press(event as unknown as GestureResponderEvent);
        },
      };
