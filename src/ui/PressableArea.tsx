import { useMemo } from 'react';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from './Touchable';

type Props = Omit<JitterTouchableOpacityProps, 'onPress'> & { onPress?: () => void };

/**
 * The part of a button that takes the press. It calls `onPress` without the event, so that in `onPress={save}` the
 * event isn't taken for an argument of `save`.
 */
export function PressableArea({ onPress, ...props }: Props) {
  // changes only with the action: a new function would let a second press through
  const press = useMemo(() => onPress && (() => onPress()), [onPress]);
  return <JitterTouchableOpacity {...props} onPress={press} />;
}
