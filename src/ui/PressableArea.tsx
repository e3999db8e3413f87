import { useMemo } from 'react';
import { JitterTouchableOpacity, type JitterTouchableOpacityProps } from './Touchable';

type Props = Omit<JitterTouchableOpacityProps, 'onPress'> & { onPress?: () => void };

/** The part of a button that takes the press. The action gets no event: `onPress={save}` can't take one for its own. */
export function PressableArea({ onPress, ...props }: Props) {
  // keeps its identity with the action's: another identity would let a second press through
  const press = useMemo(() => onPress && (() => onPress()), [onPress]);
  return <JitterTouchableOpacity {...props} onPress={press} />;
}
