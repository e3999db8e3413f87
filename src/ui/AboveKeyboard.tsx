import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useKeyboardState } from './useKeyboardState';

type Props = ViewProps & {
  /** False while the keyboard belongs to another page. */
  enabled?: boolean;
};

/**
 * A page, or the lower part of one, that ends where the keyboard begins: on both phones the keyboard lies over the
 * window. Use it in place of React Native's KeyboardAvoidingView, which takes its position in its parent for its
 * position in the window and makes too little room. This one asks the phone where it stands.
 */
export function AboveKeyboard({ enabled = true, style, ...props }: Props) {
  const page = useRef<View>(null);
  const [end, setEnd] = useState(0);
  const { isOpen, endCoordinates } = useKeyboardState();
  const measure = useCallback(() => page.current?.measureInWindow((_x, y, _width, height) => setEnd(y + height)), []);
  useEffect(measure, [measure, isOpen, enabled]); // it may have moved since its last layout

  // iPhones that fade the keyboard in and out report `screenY` 0 as it closes
  const covered = enabled && isOpen && endCoordinates.screenY > 0 ? Math.max(0, end - endCoordinates.screenY) : 0;
  return (
    <View
      {...props}
      ref={page}
      onLayout={measure}
      style={[styles.page, style, covered > 0 && { paddingBottom: covered }]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
