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
  /** Debounced: of two presses within `debounceTime`, only the first counts. */
  onPress?: Press;
  /** Called in place of `onPress`, without debouncing. */
  onDebouncedPress?: Press;
  /** Milliseconds; 1,000 unless given. */
  debounceTime?: number;
};

/** The base of most buttons, cards and rows. Without an action it only shows its content. */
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

/** Phones read a touchable's role only from its older property, `accessibilityRole`. */
const onPhones = (role: TouchableProps['role']) => role as AccessibilityRole;

function ignore() {}
