import { type TouchableOpacityProps, View } from 'react-native';

/** Browsers ignore `hitSlop`: an empty view around the touchable takes the presses instead. */
export function HitArea({ slop }: { slop: TouchableOpacityProps['hitSlop'] }) {
  if (!slop) return null;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
