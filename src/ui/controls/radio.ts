import type { JitterTouchableOpacityProps } from '../Touchable';

/**
 * Returns the properties that make a mark a radio button. Without an action there are none: then the card around the
 * mark is the radio button.
 */
export const radio = (
  isChecked: boolean,
  { onPress, onDebouncedPress, ...label }: JitterTouchableOpacityProps,
): JitterTouchableOpacityProps =>
  onPress || onDebouncedPress ? { ...label, role: 'radio', 'aria-checked': isChecked, onPress, onDebouncedPress } : {};
