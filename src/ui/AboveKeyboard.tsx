import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useKeyboardState } from './useKeyboardState';

type Props = ViewProps & {
  /** False where another page has the keyboard. */
  enabled?: boolean;
};

/**
 * A page, or the rest of one, that ends where the keyboard begins: on both phones the keyboard lies over the window.
 * React Native's own KeyboardAvoidingView takes its place in its parent for that in the window, and stays too low; this
 * one asks the phone.
 */
export function AboveKeyboard({ enabled = true, style, ...props }: Props) {
  const page = useRef<View>(null);
  const [end, setEnd] = useState(0);
  const { isOpen, endCoordinates } = useKeyboardState();
  const measure = useCallback(() => page.current?.measureInWindow((_x, y, _width, height) => setEnd(y + height)), []);
  useEffect(measure, [measure, isOpen, enabled]); // it may have been moved since it was laid out

  // iPhones that fade the keyboard in and out tell of one at 0 as it closes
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
