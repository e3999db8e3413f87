import { memo, type ReactNode, type Ref } from 'react';
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { forPlatform } from './forPlatform';
import { HitArea } from './HitArea';
import { useDebouncedPress } from './useDebouncedPress';

type Press = (event: GestureResponderEvent) => void;

export type TouchableProps = TouchableOpacityProps & { ref?: Ref<View>; children?: ReactNode };

/** Dims while pressed and acts on every press. A button for screen readers, unless its `role` says otherwise. */
export function Touchable({ children, role = 'button', ...props }: TouchableProps) {
  return (
    <TouchableOpacity accessibilityRole={onPhones(role)} activeOpacity={0.6} {...forPlatform({ role, ...props })}>
      <HitArea slop={props.hitSlop} />
      {children}
    </TouchableOpacity>
  );
}

export type JitterTouchableOpacityProps = TouchableProps & {
  /** Debounced: the first press counts, a second one within the window doesn't. */
  onPress?: Press;
  /** Used in place of `onPress`, as it is. */
  onDebouncedPress?: Press;
  /** The window, 1,000 ms unless given. */
  debounceTime?: number;
};

/** What most buttons, cards and rows are built on. Without an action it only shows its content. */
export const JitterTouchableOpacity = memo(function JitterTouchableOpacity({
  onPress,
  onDebouncedPress,
  debounceTime,
  ...props
}: JitterTouchableOpacityProps) {
  const debounced = useDebouncedPress(onPress ?? ignore, debounceTime);
  const action = onDebouncedPress ?? (onPress && debounced);
  if (action) return <Touchable {...props} onPress={action} />;
  return <View {...props} aria-label={props.role && props['aria-label']} />; // only what has a role may have a name
});

/** Phones hear of a touchable's role only by its older name. */
const onPhones = (role: TouchableProps['role']) => role as AccessibilityRole;

function ignore() {}
