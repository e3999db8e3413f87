import { useMemo } from 'react';
import { View } from 'react-native';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from './Touchable';

type Props = Omit<JitterTouchableOpacityProps, 'onPress'> & { onPress?: () => void };

/** The part of a button that takes the press. Without an action, or disabled, it is a plain view that reacts to nothing. */
export function PressableArea({ onPress, disabled, ...props }: Props) {
  // keeps its identity with the action's: another identity would let a second press through
  const press = useMemo(() => onPress && (() => onPress()), [onPress]);
  if (disabled) return <View role="button" aria-disabled accessible {...props} />;
  return <JitterTouchableOpacity {...props} onPress={press} />;
}
