import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useKeyboardState } from './useKeyboardState';

/** For a scrolling page that ends in its fields: it scrolls there when the keyboard takes its room. */
export function useFieldsInSight(endsInFields = true) {
  const ref = useRef<ScrollView>(null);
  const isTyping = useKeyboardState().isOpen;
  function show() {
    if (isTyping && endsInFields) ref.current?.scrollToEnd();
  }
  return { ref, onLayout: show, onContentSizeChange: show };
}
