import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { TouchableProps } from './Touchable';

/**
 * Adapts a touchable's properties to browsers: there a button is "pressed", not "selected", and React Native's
 * touchables react to the Space key only on buttons, not on check boxes and the like.
 */
export function forPlatform({ 'aria-selected': isSelected, ...props }: TouchableProps): TouchableProps {
  if (props.role === 'button') return { ...props, ...(isSelected !== undefined && { 'aria-pressed': isSelected }) };
  function onKeyDownCapture(event: KeyboardEvent) {
    if (event.key !== ' ' || event.target !== event.currentTarget || props.disabled) return;
    event.preventDefault(); // or the page scrolls
    if (!event.repeat) props.onPress?.(event as unknown as GestureResponderEvent);
  }
  return { ...props, 'aria-selected': isSelected, ...{ onKeyDownCapture } };
}
