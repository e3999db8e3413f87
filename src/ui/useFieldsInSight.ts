import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useKeyboardState } from './useKeyboardState';

/** For a scrolling page with its fields at the end: scrolls down to them when the keyboard makes the page smaller. */
export function useFieldsInSight(endsInFields = true) {
  const ref = useRef<ScrollView>(null);
  const isTyping = useKeyboardState().isOpen;
  function show() {
    if (isTyping && endsInFields) ref.current?.scrollToEnd();
  }
  return { ref, onLayout: show, onContentSizeChange: show };
}
