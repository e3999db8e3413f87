import type { JitterTouchableOpacityProps } from '../Touchable';

/** What makes a mark one of several to choose from. Without an action of its own it belongs to the card around it. */
export const radio = (
  isChecked: boolean,
  { onPress, onDebouncedPress, ...label }: JitterTouchableOpacityProps,
): JitterTouchableOpacityProps =>
  onPress || onDebouncedPress ? { ...label, role: 'radio', 'aria-checked': isChecked, onPress, onDebouncedPress } : {};
