import type { Ref } from 'react';
import { type GestureResponderEvent, TouchableHighlight, type TouchableHighlightProps, type View } from 'react-native';
import { useDebouncedPress } from './useDebouncedPress';

type Press = (event: GestureResponderEvent) => void;
type HighlightProps = TouchableHighlightProps & { onPress?: Press; onDebouncedPress?: Press; ref?: Ref<View> };

/** Like `JitterTouchableOpacity`, with a color that shows through while pressed. */
export function JitterTouchableHighlight({ onPress, onDebouncedPress, ...props }: HighlightProps) {
  const action = useDebouncedPress(onDebouncedPress ?? onPress ?? ignore);
  return <TouchableHighlight role="button" accessibilityRole="button" {...props} onPress={action} />;
}

function ignore() {}
