import type { ReactNode } from 'react';
import type { TouchableOpacityProps } from 'react-native';

/** Phones widen the touch area by `hitSlop` themselves. */
export function HitArea(_: { slop: TouchableOpacityProps['hitSlop'] }): ReactNode {
  return null;
}
